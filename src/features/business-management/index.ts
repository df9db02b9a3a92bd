import type { BusinessDataList, Category_hierarchy, Owners } from '@/api/businesses';
import { placeholder } from '@/components/ComingSoon';

export const FreeBusinessListingScreen = placeholder('Register your business');

/** Closes with "save" once the business has been saved; `onChange` gets the fields that were saved before that. */
export const EditBusinessProfileScreen = placeholder<{
  businessData: BusinessDataList;
  onChange: (changed: Partial<BusinessDataList>) => void;
}>('Edit business');

/** Closes with "success" once the categories have been saved. */
export const EditCategoryPage = placeholder<{ categoryHierarchy: Category_hierarchy[] }>('Categories');

/** Closes with the saved owner (`OwnerData`), or with null where the reply brought none. */
export const AddOwnerInfoScreen = placeholder<{ businessId: string; owner?: Owners }>('Owner');

/** Closes with the saved record (`ProductData` or `ServiceData`), or with null where the reply brought none. */
export const AddEditProductOrServiceScreen = placeholder<{
  businessId: string;
  isProduct: boolean;
  /** Empty for a new one. */
  itemId: string;
}>('Product');
