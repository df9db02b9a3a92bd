import { placeholder } from '@/components/ComingSoon';

export const NewsCommentList = placeholder<{
  itemId: string;
  type: 'news' | 'post';
  /** Gets the number of comments after every page. */
  onTotal?: (total: number) => void;
}>('Comments', 'app_str_comments');
