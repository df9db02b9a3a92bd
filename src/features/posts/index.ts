import type { Post } from '@/api/posts';
import { partPlaceholder, placeholder } from '@/components/ComingSoon';
import { door } from '@/navigation/door';

export const PostsPage = door(() => import('./PostsPage'), 'PostsPage');

export const PinnedPostsPage = placeholder('Pinned posts');
export const PostsPageInBusinessProfile = partPlaceholder<{ userId: string }>();
export const SinglePostDetailsScreen = placeholder<{ postId: string; siteId: string }>('Post');
export const LikedUserList = placeholder<{ postId: string; likes: number }>('Liked by');

export const AddNewPostPage = placeholder<{
  /** Called after the post has been saved. */
  callback?: () => void;
  /** The post to change. */
  existingData?: Post;
  isFromEditPost?: boolean;
  /** Posts into the group with the id `post_id`, or into all of `groupIds`. */
  isFromGrouping?: boolean;
  post_id?: number;
  groupIds?: readonly string[];
  isActive?: boolean;
  /** What was made or shared elsewhere. */
  isFromQuote?: boolean;
  contentType?: 'text' | 'image';
  contents?: string;
  files?: File[];
}>('New post');
