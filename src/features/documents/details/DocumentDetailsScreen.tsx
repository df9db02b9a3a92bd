import { placeholder } from '@/components/ComingSoon';

export const DocumentDetailsScreen = placeholder<{ documentId: string }>('Document');
