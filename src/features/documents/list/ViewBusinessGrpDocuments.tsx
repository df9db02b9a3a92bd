import { placeholder } from '@/components/ComingSoon';

export const ViewBusinessGrpDocuments = placeholder<{
  businessId: string;
  type: string;
  isCreator: boolean;
  isTab?: boolean;
}>('Documents');
