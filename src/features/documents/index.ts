import { lazyScreen } from '@/navigation/lazyScreen';

export const ViewBusinessGrpDocuments = lazyScreen(
  () => import('./list/ViewBusinessGrpDocuments'),
  'ViewBusinessGrpDocuments',
);
export const DocumentDetailsScreen = lazyScreen(
  () => import('./details/DocumentDetailsScreen'),
  'DocumentDetailsScreen',
);
export const ViewDocumentsPageUI = lazyScreen(() => import('./details/ViewDocumentsPageUI'), 'ViewDocumentsPageUI');
export const GroupIDCard = lazyScreen(() => import('./cards/GroupIDCard'), 'GroupIDCard');
export const UploadGroupJoiningTemplate = lazyScreen(
  () => import('./cards/UploadGroupJoiningTemplate'),
  'UploadGroupJoiningTemplate',
);
export const JoinedGroupDialog = lazyScreen(() => import('./cards/JoinedGroupDialog'), 'JoinedGroupDialog');
