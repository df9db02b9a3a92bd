import { partPlaceholder, placeholder } from '@/components/ComingSoon';
import { door } from '@/navigation/door';

export const MarketPlacePage = placeholder<{ noBack?: boolean }>('Market place', 'app_str_market_place');
export const MarketPlaceAddDetailsPage = placeholder<{ advertisementId: string }>('Advertisement');
export const CitySearch = door(() => import('./CitySearch'), 'CitySearch');

export const MarketPlaceUserAds = partPlaceholder<{ userId: string }>();
export const MarketPlaceMyInterestPage = partPlaceholder();
