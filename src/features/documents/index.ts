import { door } from '@/navigation/door';

export const ViewBusinessGrpDocuments = door(
  () => import('./list/ViewBusinessGrpDocuments'),
  'ViewBusinessGrpDocuments',
);
export const DocumentDetailsScreen = door(() => import('./details/DocumentDetailsScreen'), 'DocumentDetailsScreen');
export const ViewDocumentsPageUI = door(() => import('./details/ViewDocumentsPageUI'), 'ViewDocumentsPageUI');
export const GroupIDCard = door(() => import('./cards/GroupIDCard'), 'GroupIDCard');
export const UploadGroupJoiningTemplate = door(
  () => import('./cards/UploadGroupJoiningTemplate'),
  'UploadGroupJoiningTemplate',
);
export const JoinedGroupDialog = door(() => import('./cards/JoinedGroupDialog'), 'JoinedGroupDialog');
