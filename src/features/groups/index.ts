import { door } from '@/navigation/door';

export const GroupListTabs = door(() => import('./GroupListTabs'), 'GroupListTabs');
export const SearchResultGroupList = door(() => import('./SearchResultGroupList'), 'SearchResultGroupList');
/** Stands in a page of another room, too: it has neither a bar nor a scroller of its own. */
export const MyGroupList = door(() => import('./MyGroupList'), 'MyGroupList');

export const CreateGroup = door(() => import('./create/CreateGroup'), 'CreateGroup');
export const EditGroupDetails = door(() => import('./settings/EditGroupDetails'), 'EditGroupDetails');
