import { Apis } from '@/api/Apis';
import {
  getBusinessListing,
  getMainCategory,
  getNearByBusinesses,
  getPremiumBusinesses,
  getRecentlyAddedBusinessListing,
  getSubCategory,
} from '@/api/directory';
import { type Arguments, succeeded, wholeReply } from '@/api/operation';
import { Cubit } from '@/core/Cubit';
import { Failure, failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { Pref } from '@/core/Pref';
import { type Loose, parse, type Reader, textOf } from '@/core/record';
import { ErrorState, InitState, LoadingState } from '@/core/states';
import {
  type GetMainCategoryResponse,
  type GetNearbyBusinessesRepsponse,
  type GetRecentlyJoinedBusinessRes,
  type GetSubCategoriesResponse,
  getMainCategoryResponse,
  getNearbyBusinessesRepsponse,
  getRecentlyJoinedBusinessRes,
  getSubCategoriesResponse,
} from './replies';

export class GetMainCategoriesSuccessState {
  readonly name = 'GetMainCategoriesSuccessState';
  constructor(readonly model: GetMainCategoryResponse) {}
}
export class GetSubCategoriesSuccessState {
  readonly name = 'GetSubCategoriesSuccessState';
  constructor(readonly model: GetSubCategoriesResponse) {}
}
/** The businesses of a category, as the back end sent them. */
export class GetSearchBusinessesState {
  readonly name = 'GetSearchBusinessesState';
  constructor(readonly reply: Record<string, unknown>) {}
}
export class GetRecentlyJoinedBusinessesState {
  readonly name = 'GetRecentlyJoinedBusinessesState';
  constructor(readonly model: GetRecentlyJoinedBusinessRes) {}
}
/** Nearby or premium businesses; who asked knows which. */
export class GetNearbyBusinessesState {
  readonly name = 'GetNearbyBusinessesState';
  constructor(readonly model: GetNearbyBusinessesRepsponse) {}
}
export type HomeState =
  | InitState
  | LoadingState
  | ErrorState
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
  isFromFilter: boolean;
}

export const emptyStateMessage = () =>
  label('app_str_empty_state_message', 'Nothing to show at the moment. Please try again later.');

/** What a successful reply holds; a refusal fails with its own message. */
function accepted<T>(reply: Record<string, unknown>, reader: Reader<T>): T {
  if (!succeeded({ status: reply.status as Loose })) throw new Failure(textOf(reply.message) || emptyStateMessage());
  return reader(reply);
}

/** The categories and lists of businesses. Each operation emits its outcome and also settles with it. */
export class HomeCubit extends Cubit<HomeState> {
  constructor() {
    super(new InitState());
  }

  getMainCategory(isSubCategory: boolean) {
    return this.#settle(async () => {
      const reply = await Apis.getApiClient().send({ ...getMainCategory, reply: wholeReply }, { isSubCategory });
      return new GetMainCategoriesSuccessState(accepted(reply, getMainCategoryResponse));
    }, failureText);
  }

  getSubCategory(category_slug: string) {
    return this.#settle(async () => {
      const reply = await Apis.getApiClient().send({ ...getSubCategory, reply: wholeReply }, { category_slug });
      return new GetSubCategoriesSuccessState(accepted(reply, getSubCategoriesResponse));
    });
  }

  /** `all` is "1" for the category with everything below it. The back end knows the position from the headers. */
  getBusinessListing(category_id: string, page: string, sortBy: SortBy, all: string) {
    return this.#settle(async () => {
      const question = { category_id, page, sortBy, all };
      const reply = await Apis.getApiClient().send({ ...getBusinessListing, reply: wholeReply }, question);
      if (reply.status === 0) throw new Failure(textOf(reply.message) || emptyStateMessage());
      return new GetSearchBusinessesState(reply);
    });
  }

  getRecentlyJoinedBusinesses(page: string) {
    return this.#settle(async () => {
      const reply = await Apis.getApiClient().send({ ...getRecentlyAddedBusinessListing, reply: wholeReply }, { page });
      return new GetRecentlyJoinedBusinessesState(accepted(reply, getRecentlyJoinedBusinessRes));
    });
  }

  /** The premium businesses. Without a state filter, page 1 is asked for once in a run of the app. */
  getVerifiedBusinesses(page: number, stateFilter?: string) {
    const state = stateFilter ?? '';
    return this.#settle(async () => {
      const isPlain = page === 1 && state === '';
      const cached = isPlain ? await readCache(Pref.verifiedBusinessData) : null;
      if (cached && stateFilter === undefined) return new GetNearbyBusinessesState(cached);
      const reply = await Apis.getApiClient().send(
        { ...getPremiumBusinesses, reply: wholeReply },
        { page: String(page), filterbystate: state, city: '', state },
      );
      const model = accepted(reply, getNearbyBusinessesRepsponse);
      if (isPlain && !cached && model.data.length > 0) await writeCache(Pref.verifiedBusinessData, model);
      return new GetNearbyBusinessesState(model);
    });
  }

  /** The businesses around a position. Without group and filter, page 1 is asked for once in a run of the app. */
  getNearByBusinesses({ isFromGroup, isFromFilter, ...question }: NearbyQuestion) {
    const isPlain = question.page === 1 && !isFromGroup && !isFromFilter;
    return this.#settle(async () => {
      const cached = isPlain ? await readCache(Pref.nearByBusinessData) : null;
      if (cached) return new GetNearbyBusinessesState(cached);
      const reply = await Apis.getApiClient().send({ ...getNearByBusinesses, reply: wholeReply }, question);
      const model = accepted(reply, getNearbyBusinessesRepsponse);
      if (isPlain) await writeCache(Pref.nearByBusinessData, model);
      return new GetNearbyBusinessesState(model);
    });
  }

  async #settle<S extends HomeState>(
    work: () => Promise<S>,
    describe: (error: unknown) => string = emptyStateMessage,
  ): Promise<S | ErrorState> {
    const outcome = await work().catch(
      (error: unknown) => new ErrorState(error instanceof Failure ? error.message : describe(error)),
    );
    this.emit(new LoadingState(false));
    this.emit(outcome);
    return outcome;
  }
}

const readCache = async (key: string) => parse(await Pref.getString(key), getNearbyBusinessesRepsponse);
const writeCache = (key: string, page: GetNearbyBusinessesRepsponse) => Pref.setString(key, JSON.stringify(page));

/** For paged lists, which take a failure as one. */
export function orFail<S extends HomeState>(outcome: S | ErrorState): S {
  if (outcome instanceof ErrorState) throw new Failure(outcome.errorMsg);
  return outcome as S;
}
