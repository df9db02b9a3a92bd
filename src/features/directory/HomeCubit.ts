import { ask } from '@/api/ask';
import {
  type BusinessListing,
  type GetMainCategoryResponse,
  type GetNearbyBusinessesRepsponse,
  type GetSubCategoriesResponse,
  getBusinessListing,
  getMainCategory,
  getNearByBusinesses,
  getPremiumBusinesses,
  getRecentlyAddedBusinessListing,
  getSubCategory,
} from '@/api/directory';
import type { Arguments } from '@/api/operation';
import { RequestCubit } from '@/core/Cubit';
import { Pref } from '@/core/Pref';
import { keepPage, keptPage } from './keptPages';

export class GetMainCategoriesSuccessState {
  readonly name = 'GetMainCategoriesSuccessState';
  constructor(readonly model: GetMainCategoryResponse) {}
}
export class GetSubCategoriesSuccessState {
  readonly name = 'GetSubCategoriesSuccessState';
  constructor(readonly model: GetSubCategoriesResponse) {}
}
/** The businesses of a category. */
export class GetSearchBusinessesState {
  readonly name = 'GetSearchBusinessesState';
  constructor(readonly reply: BusinessListing) {}
}
export class GetRecentlyJoinedBusinessesState {
  readonly name = 'GetRecentlyJoinedBusinessesState';
  constructor(readonly model: GetNearbyBusinessesRepsponse) {}
}
/** Nearby or premium businesses, depending on the request. */
export class GetNearbyBusinessesState {
  readonly name = 'GetNearbyBusinessesState';
  constructor(readonly model: GetNearbyBusinessesRepsponse) {}
}
type HomeSuccess =
  | GetMainCategoriesSuccessState
  | GetSubCategoriesSuccessState
  | GetSearchBusinessesState
  | GetRecentlyJoinedBusinessesState
  | GetNearbyBusinessesState;

export type SortBy = Arguments<typeof getBusinessListing.keys>['sortBy'];

interface NearbyQuestion {
  page: number;
  latitude: string;
  longitude: string;
  groupId: string;
  isFromGroup: boolean;
  city: string;
  state: string;
  /** Whether the back end is asked even if the first page is stored, as after a filter or a refresh. */
  isFromFilter: boolean;
}

/** Loads categories and lists of businesses. */
export class HomeCubit extends RequestCubit<HomeSuccess> {
  getMainCategory(isSubCategory: boolean) {
    return this.emitOutcome(
      async () => new GetMainCategoriesSuccessState(await ask(getMainCategory, { isSubCategory })),
    );
  }

  getSubCategory(category_slug: string) {
    return this.emitOutcome(async () => new GetSubCategoriesSuccessState(await ask(getSubCategory, { category_slug })));
  }

  /** `all` is "1" for the category with everything below it. The request's headers carry the position. */
  getBusinessListing(category_id: string, page: string, sortBy: SortBy, all: string) {
    const question = { category_id, page, sortBy, all };
    return this.emitOutcome(async () => new GetSearchBusinessesState(await ask(getBusinessListing, question)));
  }

  getRecentlyJoinedBusinesses(page: string) {
    return this.emitOutcome(
      async () => new GetRecentlyJoinedBusinessesState(await ask(getRecentlyAddedBusinessListing, { page })),
    );
  }

  /** Loads the premium businesses. Without a state filter, page 1 is asked for once in a run of the app. */
  getVerifiedBusinesses(page: number, stateFilter?: string) {
    const state = stateFilter ?? '';
    return this.emitOutcome(async () => {
      const isPlain = page === 1 && state === '';
      const kept = isPlain ? await keptPage(Pref.verifiedBusinessData) : null;
      if (kept && stateFilter === undefined) return new GetNearbyBusinessesState(kept);
      const model = await ask(getPremiumBusinesses, { page: String(page), filterbystate: state, city: '', state });
      if (isPlain && !kept && model.data.length > 0) await keepPage(Pref.verifiedBusinessData, model);
      return new GetNearbyBusinessesState(model);
    });
  }

  /** Loads the businesses around a position. Without group and filter, page 1 is asked for once in a run of the app. */
  getNearByBusinesses({ isFromGroup, isFromFilter, ...question }: NearbyQuestion) {
    const isPlain = question.page === 1 && !isFromGroup && question.city === '' && question.state === '';
    return this.emitOutcome(async () => {
      const kept = isPlain && !isFromFilter ? await keptPage(Pref.nearByBusinessData) : null;
      if (kept) return new GetNearbyBusinessesState(kept);
      const model = await ask(getNearByBusinesses, question);
      if (isPlain) await keepPage(Pref.nearByBusinessData, model);
      return new GetNearbyBusinessesState(model);
    });
  }
}
