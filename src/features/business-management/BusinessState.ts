/*
 * Defines the outcomes that `BusinessCubit` emits, one class for each kind of success, each
 * wrapping the reply it came with. A screen tells them apart by `name`, whose literal type lets
 * TypeScript narrow the union at the end to a single class. The objects are read-only, so a
 * listener takes from them what it needs and keeps its own copy of whatever it changes.
 */
import type { GetBusinessDetails } from '@/api/businesses';
import type {
  AddBusiness,
  GetOnlineStores,
  GetProductResponse,
  GetServiceResponse,
  SaveBusinessRes,
  SaveOnlineStore,
  SaveProduct,
  SaveService,
} from '@/api/businessManagement';
import type { CommonResponse } from '@/api/operation';
import type { TimezoneData } from '@/api/timezones';

/**
 * Emitted alike for a copy kept on the device and for a fresh reply; nothing in the state tells
 * which it was.
 */
export class BusinessDetailsSuccessState {
  /**
   * Written out as a string, so that it doesn't depend on the class's name at run time. `readonly`
   * keeps the type to this one value, which narrowing relies on.
   */
  readonly name = 'BusinessDetailsSuccessState';
  constructor(readonly model: GetBusinessDetails) {}
}
export class AddBusinessSuccessState {
  readonly name = 'AddBusinessSuccessState';
  constructor(readonly model: AddBusiness) {}
}
export class SaveBusinessResponseSuccessState {
  readonly name = 'SaveBusinessResponseSuccessState';
  constructor(readonly model: SaveBusinessRes) {}
}
/** The logo or the pictures have been saved; `model` holds the whole business. */
export class SaveBusinessImagesSuccessState {
  readonly name = 'SaveBusinessImagesSuccessState';
  constructor(readonly model: GetBusinessDetails) {}
}

/** Something has been deleted. `index` was its place in the screen's list. */
abstract class Deleted {
  /**
   * Holds the constructor for the subclasses, which add just their `name`. Without that field they
   * would have the same shape, and TypeScript would treat them as interchangeable.
   */
  constructor(
    readonly model: CommonResponse,
    readonly index: number,
  ) {}
}
/**
 * `index` is a position from when the request was made, so it fits only a list whose order hasn't
 * changed since.
 */
export class DeleteBusinessImagesSuccessState extends Deleted {
  readonly name = 'DeleteBusinessImagesSuccessState';
}
export class RemoveProductImagesSuccessState extends Deleted {
  readonly name = 'RemoveProductImagesSuccessState';
}
export class RemoveServiceImagesSuccessState extends Deleted {
  readonly name = 'RemoveServiceImagesSuccessState';
}
export class DeletedOwnerSuccessState extends Deleted {
  readonly name = 'DeletedOwnerSuccessState';
}

export class GetOnlineStoresSuccessState {
  readonly name = 'GetOnlineStoresSuccessState';
  constructor(readonly model: GetOnlineStores) {}
}
export class SaveOnlineStoresSuccessState {
  readonly name = 'SaveOnlineStoresSuccessState';
  constructor(readonly model: SaveOnlineStore) {}
}
/**
 * The one state whose payload isn't called `model`. That works with `#tell`, which passes the
 * reply by position and not by name.
 */
export class TimezoneSuccessState {
  readonly name = 'TimezoneSuccessState';
  constructor(readonly timezones: TimezoneData[]) {}
}

/**
 * Stands for a product saved with or without a picture, and for a new one as well as a changed
 * one.
 */
export class AddProductSuccessState {
  readonly name = 'AddProductSuccessState';
  constructor(readonly model: SaveProduct) {}
}
export class AddServiceSuccessState {
  readonly name = 'AddServiceSuccessState';
  constructor(readonly model: SaveService) {}
}
export class GetProductDetailsSuccessState {
  readonly name = 'GetProductDetailsSuccessState';
  constructor(readonly model: GetProductResponse) {}
}
export class GetServiceDetailsSuccessState {
  readonly name = 'GetServiceDetailsSuccessState';
  constructor(readonly model: GetServiceResponse) {}
}

/**
 * The cubit accepts only members of this union, so a new state class has to be listed here before
 * `#tell` can emit it. `Deleted` itself is left out, as only its subclasses are ever created.
 */
export type BusinessState =
  | BusinessDetailsSuccessState
  | AddBusinessSuccessState
  | SaveBusinessResponseSuccessState
  | SaveBusinessImagesSuccessState
  | DeleteBusinessImagesSuccessState
  | RemoveProductImagesSuccessState
  | RemoveServiceImagesSuccessState
  | DeletedOwnerSuccessState
  | GetOnlineStoresSuccessState
  | SaveOnlineStoresSuccessState
  | TimezoneSuccessState
  | AddProductSuccessState
  | AddServiceSuccessState
  | GetProductDetailsSuccessState
  | GetServiceDetailsSuccessState;
