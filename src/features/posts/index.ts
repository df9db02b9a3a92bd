import { door } from '@/navigation/door';

export const PostsPage = door(() => import('./PostsPage'), 'PostsPage');

export const PinnedPostsPage = door(() => import('./pinned/PinnedPostsPage'), 'PinnedPostsPage');
export const PostsPageInBusinessProfile = door(
  () => import('./PostsPageInBusinessProfile'),
  'PostsPageInBusinessProfile',
);
export const SinglePostDetailsScreen = door(
  () => import('./single/SinglePostDetailsScreen'),
  'SinglePostDetailsScreen',
);
export const LikedUserList = door(() => import('./likes/LikedUserList'), 'LikedUserList');

export const AddNewPostPage = door(() => import('./composer/AddNewPostPage'), 'AddNewPostPage');
