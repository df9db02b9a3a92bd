import { list, looseFields, type Read, type Reader, record } from '@/core/record';

const category = record(looseFields('id', 'name', 'category_slug', 'category_logo'));
const business = record(looseFields('id', 'name', 'description', 'business_logo_url', 'avg_rating'));
const advertisement = record(
  looseFields('id', 'name', 'descriptions', 'address', 'advertisement_images', 'ads_type_text'),
);
export type HomeCategory = Read<typeof category>;
export type HomeBusiness = Read<typeof business>;
export type HomeAdvertisement = Read<typeof advertisement>;

/** One damaged strip leaves the others as they are. */
const strip =
  <T>(item: Reader<T>): Reader<T[]> =>
  (value) => {
    try {
      return list(item)(value);
    } catch {
      return [];
    }
  };

/** The strips that the home page's reply brings. */
export const homeData = record({
  category: strip(category),
  getRecommandedBusiness: strip(business),
  marketPlaceAds: strip(advertisement),
});
export type HomeData = Read<typeof homeData>;
