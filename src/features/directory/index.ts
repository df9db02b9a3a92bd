/*
 * Offers the feature's screens through `lazyScreen`, each with a dynamic import, so their modules
 * aren't loaded along with this one.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

/**
 * The string has to equal the name of the module's export.
 */
export const CategoriesAtozScreen = lazyScreen(() => import('./CategoriesAtozScreen'), 'CategoriesAtozScreen');
export const SubcategoriesScreen = lazyScreen(() => import('./SubcategoriesScreen'), 'SubcategoriesScreen');
export const CommonBusinessListingScreen = lazyScreen(
  () => import('./CommonBusinessListingScreen'),
  'CommonBusinessListingScreen',
);

export const DiscoverList = lazyScreen(() => import('./search/DiscoverList'), 'DiscoverList');
