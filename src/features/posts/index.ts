import { partPlaceholder, placeholder } from '@/components/ComingSoon';
import { door } from '@/navigation/door';

export const PostsPage = door(() => import('./PostsPage'), 'PostsPage');

export const PinnedPostsPage = placeholder('Pinned posts');
export const PostsPageInBusinessProfile = partPlaceholder<{ userId: string }>();
export const SinglePostDetailsScreen = placeholder<{ postId: string; siteId: string }>('Post');
export const LikedUserList = placeholder<{ postId: string; likes: number }>('Liked by');

export const AddNewPostPage = door(() => import('./composer/AddNewPostPage'), 'AddNewPostPage');
