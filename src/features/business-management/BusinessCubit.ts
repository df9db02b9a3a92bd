/*
 * Turns requests about the member's business into states that screens listen for. Nearly every
 * method starts a request and passes it to `#tell`, which waits for the reply and wraps it in the
 * matching state class. Reads go through `ask` and writes through `change`. Only loading the
 * business itself differs, as it looks for a copy on the device before it asks the back end.
 */
import { ask } from '@/api/ask';
import { type BusinessDataList, businessDetails, getBusinessDetails } from '@/api/businesses';
import {
  addBusiness,
  addServiceWithoutImage,
  deleteBusinessImages,
  deleteOwner,
  getOnlineStores,
  getProductDetails,
  getServiceDetails,
  type OnlineStoreReq,
  removeProduct,
  removeService,
  type SaveBusinessReq,
  saveBusiness,
  saveBusinessImages,
  saveBusinessLogo,
  saveBusinessOnlineStores,
  saveProduct,
  saveProductWithoutImage,
  saveService,
} from '@/api/businessManagement';
import type { Arguments } from '@/api/operation';
import { fetchTimezones } from '@/api/timezones';
import { RequestCubit } from '@/core/Cubit';
import { Pref } from '@/core/Pref';
import { type Loose, parse, textOf } from '@/core/record';
import * as states from './BusinessState';
import { change } from './change';

/** Loads and changes the member's own business. Each change is a request of its own. */
export class BusinessCubit extends RequestCubit<states.BusinessState> {
  /** Runs a request, and emits a `State` with its reply. */
  #tell<Model, More extends unknown[], S extends states.BusinessState>(
    request: Promise<Model>,
    State: new (model: Model, ...more: More) => S,
    ...more: More
  ) {
    // The request is already running when it arrives here; awaiting it inside the callback lets
    // `emitOutcome` handle its failure as well as its reply. Values in `more` follow the model
    // into the constructor, and the types make callers pass just what that `State` takes.
    return this.emitOutcome(async () => new State(await request, ...more));
  }

  /**
   * Loads the business from the device, or else from the back end. The copy on the device stays until something
   * changes.
   */
  getBusinessDetails(business_id: string) {
    // Doesn't use `#tell`, because there may be no request at all, and the reply has to be stored
    // before the state is made.
    return this.emitOutcome(async () => {
      const kept = parse(await Pref.getString(Pref.myBusinessData), businessDetails);
      // There is one slot on the device for whichever business was loaded last, so the id must
      // match. With business 7 kept and 9 asked for, the copy is passed over, and the reply for 9
      // then replaces it. The kept id is turned into text first, since `business_id` is a string
      // and the comparison is strict.
      if (kept && textOf(kept.data.id) === business_id) return new states.BusinessDetailsSuccessState(kept);
      const model = await ask(getBusinessDetails, { business_id });
      // Reached only after a successful reply, so a failed request leaves the former copy in
      // place. The raw model is stored as JSON and checked against `businessDetails` when it is
      // read back.
      await Pref.setString(Pref.myBusinessData, JSON.stringify(model));
      return new states.BusinessDetailsSuccessState(model);
    });
  }

  /**
   * The argument type is taken from the operation's own keys, so a field added there is asked of
   * callers here, too.
   */
  addBusiness(business: Arguments<typeof addBusiness.keys>) {
    return this.#tell(change(addBusiness, business), states.AddBusinessSuccessState);
  }

  saveBusiness(business: SaveBusinessReq) {
    return this.#tell(change(saveBusiness, business), states.SaveBusinessResponseSuccessState);
  }

  // Pictures
  saveBusinessLogo(business_logo: File, business_id: Loose) {
    const request = change(saveBusinessLogo, { business_logo, business_id });
    return this.#tell(request, states.SaveBusinessImagesSuccessState);
  }

  /** Adds pictures to those that the business has already, which are in `before`. */
  saveBusinessImages(business_images: File[], business_id: Loose, before: BusinessDataList['business_images']) {
    // `before` travels with the request, so callers must pass the pictures as they stand now, not
    // just the new files.
    const request = change(saveBusinessImages, { business_images, business_id, before });
    return this.#tell(request, states.SaveBusinessImagesSuccessState);
  }

  /**
   * `index` isn't sent. It comes back in the state so that the screen knows which entry to drop:
   * deleting the third picture passes 2, and the state carries 2 once the reply is in.
   */
  deleteBusinessImages(index: number, id: Loose, business_id: Loose) {
    const request = change(deleteBusinessImages, { id, business_id });
    return this.#tell(request, states.DeleteBusinessImagesSuccessState, index);
  }

  // Links to online stores
  getOnlineStores() {
    return this.#tell(ask(getOnlineStores), states.GetOnlineStoresSuccessState);
  }

  /** Saves these links in place of all that the business had. */
  saveOnlineStores(business_id: Loose, online_stores: OnlineStoreReq[]) {
    // As the list replaces the old one, callers must include the links that are to stay; one left
    // out is gone after saving.
    const request = change(saveBusinessOnlineStores, { business_id, online_stores });
    return this.#tell(request, states.SaveOnlineStoresSuccessState);
  }

  // Products and services; a new one has an empty id
  addProduct(product: Arguments<typeof saveProduct.keys>) {
    return this.#tell(change(saveProduct, product), states.AddProductSuccessState);
  }

  /**
   * Ends in the same state as `addProduct`, so a listener needn't care which of the two requests
   * was sent. The services below are paired in the same way.
   */
  addProductWithoutImage(product: Arguments<typeof saveProductWithoutImage.keys>) {
    return this.#tell(change(saveProductWithoutImage, product), states.AddProductSuccessState);
  }

  addService(service: Arguments<typeof saveService.keys>) {
    return this.#tell(change(saveService, service), states.AddServiceSuccessState);
  }

  addServiceWithoutImage(service: Arguments<typeof addServiceWithoutImage.keys>) {
    return this.#tell(change(addServiceWithoutImage, service), states.AddServiceSuccessState);
  }

  /**
   * As with pictures, the id tells the back end what to remove and `index` tells the screen. The
   * same holds for `removeService` and `deleteOwner`.
   */
  removeProduct(index: number, product_id: Loose) {
    return this.#tell(change(removeProduct, { product_id }), states.RemoveProductImagesSuccessState, index);
  }

  removeService(index: number, service_id: Loose) {
    return this.#tell(change(removeService, { service_id }), states.RemoveServiceImagesSuccessState, index);
  }

  /**
   * Asks the back end each time; only the business as a whole is looked up on the device.
   */
  getProductDetails(product_id: Loose) {
    return this.#tell(ask(getProductDetails, { product_id }), states.GetProductDetailsSuccessState);
  }

  getServiceDetails(service_id: Loose) {
    return this.#tell(ask(getServiceDetails, { service_id }), states.GetServiceDetailsSuccessState);
  }

  deleteOwner(owner_id: Loose, index: number) {
    return this.#tell(change(deleteOwner, { owner_id }), states.DeletedOwnerSuccessState, index);
  }

  getTimeZones() {
    return this.#tell(fetchTimezones(), states.TimezoneSuccessState);
  }
}
