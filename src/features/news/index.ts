import { placeholder } from '@/components/ComingSoon';

export const NewsDetailsScreen = placeholder<{
  newsId: string;
  previousId?: string;
  nextId?: string;
  previousHeadline?: string;
  nextHeadline?: string;
  isFromDraft?: boolean;
}>('News');

export const NewsTabs = placeholder('News');

export const NewsCommentList = placeholder<{
  itemId: string;
  type: string;
  onTotal?: (total: number) => void;
}>('Comments', 'app_str_comments');
