import { placeholder } from '@/components/ComingSoon';
import { door } from '@/navigation/door';

export const PostsPage = door(() => import('./PostsPage'), 'PostsPage');

export const SinglePostDetailsScreen = placeholder<{
  postId: string;
  siteId: string;
  isFromLink: boolean;
}>('Post');

export const AddNewPostPage = placeholder<{
  isFromGrouping: boolean;
  isFromQuote: boolean;
  post_id: number;
  isActive: boolean;
  contentType: 'text' | 'image';
  contents: string;
  files: File[];
}>('New post');
