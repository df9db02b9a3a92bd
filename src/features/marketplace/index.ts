import { lazyScreen } from '@/navigation/lazyScreen';

export const MarketPlacePage = lazyScreen(() => import('./lists/MarketPlacePage'), 'MarketPlacePage');
export const MarketPlaceUserAds = lazyScreen(() => import('./lists/MarketPlaceUserAds'), 'MarketPlaceUserAds');
export const MarketPlaceMyInterestPage = lazyScreen(
  () => import('./lists/MarketPlaceMyInterestPage'),
  'MarketPlaceMyInterestPage',
);
export const MarketPlaceAddDetailsPage = lazyScreen(
  () => import('./page/MarketPlaceAddDetailsPage'),
  'MarketPlaceAddDetailsPage',
);

export const CreateNewAdd = lazyScreen(() => import('./form/CreateNewAdd'), 'CreateNewAdd');
export const EditExistingAdd = lazyScreen(() => import('./form/EditExistingAdd'), 'EditExistingAdd');
export const CitySearch = lazyScreen(() => import('./CitySearch'), 'CitySearch');
