import { lazyScreen } from '@/navigation/lazyScreen';

export const FreeBusinessListingScreen = lazyScreen(
  () => import('./registration/FreeBusinessListingScreen'),
  'FreeBusinessListingScreen',
);

/** Closes with "save" once the business has been saved; `onChange` gets the fields that were saved before that. */
export const EditBusinessProfileScreen = lazyScreen(
  () => import('./editor/EditBusinessProfileScreen'),
  'EditBusinessProfileScreen',
);

/** Closes with "success" once the categories have been saved. */
export const EditCategoryPage = lazyScreen(() => import('./categories/EditCategoryPage'), 'EditCategoryPage');

/** Closes with the saved owner (`OwnerData`), or with null where the reply brought none. */
export const AddOwnerInfoScreen = lazyScreen(() => import('./owner/AddOwnerInfoScreen'), 'AddOwnerInfoScreen');

/** Closes with the saved record (`ProductData` or `ServiceData`), or with null where the reply brought none. */
export const AddEditProductOrServiceScreen = lazyScreen(
  () => import('./item/AddEditProductOrServiceScreen'),
  'AddEditProductOrServiceScreen',
);
