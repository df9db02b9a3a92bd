import { partPlaceholder, placeholder } from '@/components/ComingSoon';

export const ViewDocumentsPageUI = placeholder<{
  documentUrl: string;
  documentType: string;
  fileName: string;
}>('Document');

export const DocumentDetailsScreen = placeholder<{ documentId: string; isFromDeepLinkng?: boolean }>('Document');

export const ViewBusinessGrpDocuments = placeholder<{
  businessId: string;
  type: string;
  isCreator: boolean;
  isTab?: boolean;
}>('Documents');
export const GroupIDCard = placeholder<{ siteId: string; isAdmin: boolean; isTab?: boolean }>('ID card');
export const UploadGroupJoiningTemplate = partPlaceholder<{ businessId: string }>();
export const JoinedGroupDialog = partPlaceholder<{
  templateUrl: string;
  logo: string;
  groupName: string;
  groupId: string;
  memberId: string;
  photo: string;
  name: string;
  bloodGroup: string;
  onShare: (file: File, text: string) => unknown;
}>();
