import { placeholder } from '../../components/ComingSoon';
import { door } from '../../navigation/door';

export const CategoriesAtozScreen = door(() => import('./CategoriesAtozScreen'), 'CategoriesAtozScreen');
export const SubcategoriesScreen = door(() => import('./SubcategoriesScreen'), 'SubcategoriesScreen');
export const BusinessListingScreen = door(() => import('./BusinessListingScreen'), 'BusinessListingScreen');
export const CommonBusinessListingScreen = door(
  () => import('./CommonBusinessListingScreen'),
  'CommonBusinessListingScreen',
);

export const DiscoverList = placeholder('Search');
export const SearchBusinessesScreen = placeholder('Search');
