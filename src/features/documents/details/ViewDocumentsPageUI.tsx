import { placeholder } from '@/components/ComingSoon';

export const ViewDocumentsPageUI = placeholder<{
  documentUrl: string;
  documentType: string;
  fileName: string;
}>('Document');
