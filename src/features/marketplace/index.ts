import { door } from '@/navigation/door';

export const MarketPlacePage = door(() => import('./lists/MarketPlacePage'), 'MarketPlacePage');
export const MarketPlaceUserAds = door(() => import('./lists/MarketPlaceUserAds'), 'MarketPlaceUserAds');
export const MarketPlaceMyInterestPage = door(
  () => import('./lists/MarketPlaceMyInterestPage'),
  'MarketPlaceMyInterestPage',
);
export const MarketPlaceAddDetailsPage = door(
  () => import('./page/MarketPlaceAddDetailsPage'),
  'MarketPlaceAddDetailsPage',
);

export const CreateNewAdd = door(() => import('./form/CreateNewAdd'), 'CreateNewAdd');
export const EditExistingAdd = door(() => import('./form/EditExistingAdd'), 'EditExistingAdd');
export const CitySearch = door(() => import('./CitySearch'), 'CitySearch');
