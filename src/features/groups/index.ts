import { lazyScreen } from '@/navigation/lazyScreen';

export const GroupListTabs = lazyScreen(() => import('./GroupListTabs'), 'GroupListTabs');
export const SearchResultGroupList = lazyScreen(() => import('./SearchResultGroupList'), 'SearchResultGroupList');
/** Stands in a page of another feature, too: it has neither a bar nor a scroller of its own. */
export const MyGroupList = lazyScreen(() => import('./MyGroupList'), 'MyGroupList');

export const CreateGroup = lazyScreen(() => import('./create/CreateGroup'), 'CreateGroup');
export const EditGroupDetails = lazyScreen(() => import('./settings/EditGroupDetails'), 'EditGroupDetails');
