import { lazyScreen } from '@/navigation/lazyScreen';

export const PostsPage = lazyScreen(() => import('./PostsPage'), 'PostsPage');

export const PinnedPostsPage = lazyScreen(() => import('./pinned/PinnedPostsPage'), 'PinnedPostsPage');
export const PostsPageInBusinessProfile = lazyScreen(
  () => import('./PostsPageInBusinessProfile'),
  'PostsPageInBusinessProfile',
);
export const SinglePostDetailsScreen = lazyScreen(
  () => import('./single/SinglePostDetailsScreen'),
  'SinglePostDetailsScreen',
);
export const LikedUserList = lazyScreen(() => import('./likes/LikedUserList'), 'LikedUserList');

export const AddNewPostPage = lazyScreen(() => import('./composer/AddNewPostPage'), 'AddNewPostPage');
