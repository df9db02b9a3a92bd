/*
 * Saves, shows and removes the products and services of a business. Both kinds share the same
 * code, which differs only in the record it returns and in how pictures are kept. Changes pass
 * through `own`, so they reach only the member's own business, while details are looked up among
 * all businesses.
 */
import { type Handlers, ok, type Received, refuse, said } from '../call';
import { directorySeed } from '../data/directory';
import type { Entity, Offer } from '../data/entities';
import { fileUrl } from '../pictures';
import { same, text } from '../values';
import { kept, newId, own } from './ownBusiness';

/**
 * These are also the names of the lists on a business, as in `business[kind]`, so they can't be
 * renamed alone.
 */
type OfferKind = 'products' | 'services';

/**
 * `pictures` is taken out so that the stored paths don't slip into the reply with the other
 * fields.
 */
function offerRecord(kind: OfferKind, { origin }: Received, business: Entity, { pictures, ...offer }: Offer) {
  const record = {
    ...offer,
    business_id: business.id,
    business_name: business.name,
    metatags: '',
    default_image: null,
  };
  // The first picture serves as the logo; without pictures the path is null.
  const logo = fileUrl(origin, pictures[0]?.path ?? null);
  if (kind === 'services') return { ...record, thumb_logo: logo, original_logo: logo, service_images: [] };
  return {
    ...record,
    logo_thumbnail: logo,
    logo_original: logo,
    product_images: pictures.map(({ id, path }) => ({
      id,
      image_thumbnail: fileUrl(origin, path),
      image_original: fileUrl(origin, path),
    })),
  };
}

const saveOffer = (kind: OfferKind) =>
  own((business, received) => {
    const { values, files } = received;
    const offers = business[kind];
    // An empty id becomes 0 and finds nothing, which means a new offer. Any other id that isn't
    // found is refused, so an edit of a removed offer doesn't bring it back.
    const stored = offers.find(({ id }) => id === Number(values.id));
    if (values.id && !stored) return refuse('This is no longer there.');
    // The stored offer is skipped, or it couldn't be saved under its own name. Names need to
    // differ only within one kind of one business.
    if (offers.some((offer) => offer !== stored && same(offer.name, values.name))) {
      return refuse('You already have one with this name.');
    }
    // New pictures of a product are added to the old ones. A service has just one, which is replaced.
    const added = kept(received, files.logo ?? files['product_images[]']);
    // A product with two pictures that gets one more ends up with three. A new `logo` drops the
    // old pictures, and a request without files keeps them.
    const before = (!files.logo && stored?.pictures) || [];
    const offer: Offer = {
      id: stored?.id ?? newId(received),
      name: text(values.name),
      descriptions: text(values.description),
      cost: text(values.cost),
      pictures: [...before, ...added],
    };
    // An edited offer keeps its place in the list, and a new one goes last.
    business[kind] = stored ? offers.map((one) => (one === stored ? offer : one)) : [...offers, offer];
    const record = offerRecord(kind, received, business, offer);
    // A saved service has its id as text, unlike a product.
    return said(`“${offer.name}” has been saved.`, kind === 'services' ? { ...record, id: String(offer.id) } : record);
  });

const removeOffer = (kind: OfferKind, key: string) =>
  own((business, { values }) => {
    const others = business[kind].filter(({ id }) => id !== Number(values[key]));
    // Equal lengths mean that no offer had this id.
    if (others.length === business[kind].length) return refuse('This is no longer there.');
    business[kind] = others;
    return said(kind === 'products' ? 'The product has been removed.' : 'The service has been removed.');
  });

const offerDetails = (kind: OfferKind, key: string) => (received: Received) => {
  const isWanted = ({ id }: Offer) => id === Number(received.values[key]);
  // The request names no business, so the first one with such an offer is taken. This relies on
  // ids that no two businesses share, which is why `newId` draws them from the directory.
  const business = received.store.of(directorySeed).businesses.find((one) => one[kind].some(isWanted));
  return business
    ? ok(offerRecord(kind, received, business, business[kind].find(isWanted)!))
    : refuse('This is no longer there.');
};

export const handlers: Handlers = {
  saveProduct: saveOffer('products'),
  saveProductWithoutImage: saveOffer('products'),
  getProductDetails: offerDetails('products', 'product_id'),
  removeProduct: removeOffer('products', 'product_id'),
  saveService: saveOffer('services'),
  addServiceWithoutImage: saveOffer('services'),
  getServiceDetails: offerDetails('services', 'service_id'),
  removeService: removeOffer('services', 'service_id'),
};
