import { partPlaceholder } from '@/components/ComingSoon';

export const UploadGroupJoiningTemplate = partPlaceholder<{ businessId: string }>();
