import { placeholder } from '../../components/ComingSoon';

export const MarketPlacePage = placeholder<{ noBack?: boolean }>('Market place');
export const MarketPlaceAddDetailsPage = placeholder<{ advertisementId: number; isOwnAd: boolean; isClosed: boolean }>(
  'Advertisement',
);
/** Closes with the chosen city's name and location id. */
export const CitySearch = placeholder('City');
