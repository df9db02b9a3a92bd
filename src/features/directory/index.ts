import { door } from '@/navigation/door';

export const CategoriesAtozScreen = door(() => import('./CategoriesAtozScreen'), 'CategoriesAtozScreen');
export const SubcategoriesScreen = door(() => import('./SubcategoriesScreen'), 'SubcategoriesScreen');
export const CommonBusinessListingScreen = door(
  () => import('./CommonBusinessListingScreen'),
  'CommonBusinessListingScreen',
);

export const DiscoverList = door(() => import('./search/DiscoverList'), 'DiscoverList');
