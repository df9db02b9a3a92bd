import { placeholder } from '@/components/ComingSoon';

export const NewsDetailsScreen = placeholder<{
  newsId: string;
  previousId?: string;
  nextId?: string;
  previousHeadline?: string;
  nextHeadline?: string;
  isFromDraft?: boolean;
}>('News');
