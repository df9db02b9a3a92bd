import { ask } from '@/api/ask';
import {
  type AddOwnerInfoModel,
  addOwnerInfo,
  editOwnerInfo,
  type GetOwnerInfoModel,
  getOwnerInfo,
} from '@/api/businessManagement';
import { loadCountries } from '@/api/countries';
import type { Arguments } from '@/api/operation';
import { RequestCubit } from '@/core/Cubit';
import type { CountryData } from '@/core/countries';
import type { Loose } from '@/core/record';
import { change } from './change';

export class GetOwnerInfoSuccessState {
  readonly name = 'GetOwnerInfoSuccessState';
  constructor(readonly model: GetOwnerInfoModel) {}
}
/** An owner has been added or changed. */
export class AddedOwnerSuccessState {
  readonly name = 'AddedOwnerSuccessState';
  constructor(readonly model: AddOwnerInfoModel) {}
}
export class CountryCodeSuccessState {
  readonly name = 'CountryCodeSuccessState';
  constructor(readonly countries: CountryData[]) {}
}
export type OwnerInfoState = GetOwnerInfoSuccessState | AddedOwnerSuccessState | CountryCodeSuccessState;

/** Loads, adds and changes the owners of a business. */
export class OwnerInfoCubit extends RequestCubit<OwnerInfoState> {
  getOwnerInfo(owner_id: Loose) {
    return this.emitOutcome(async () => new GetOwnerInfoSuccessState(await ask(getOwnerInfo, { owner_id })));
  }

  addOwner(owner: Arguments<typeof addOwnerInfo.keys>) {
    return this.emitOutcome(async () => new AddedOwnerSuccessState(await change(addOwnerInfo, owner)));
  }

  /** Without a `photo` the stored one stays. */
  editOwner(owner: Arguments<typeof editOwnerInfo.keys>) {
    return this.emitOutcome(async () => new AddedOwnerSuccessState(await change(editOwnerInfo, owner)));
  }

  /** Loads the countries that the owner's phone can belong to. */
  getCountryCode() {
    return this.emitOutcome(async () => new CountryCodeSuccessState(await loadCountries()));
  }
}
