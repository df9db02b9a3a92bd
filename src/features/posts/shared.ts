export { CustomPost } from './card/CustomPost';
export { CreatePost } from './header/CreatePost';
export { CustomTopButtons } from './header/CustomTopButtons';
export { TopShareButton } from './header/TopShareButton';
export { NoPosts } from './NoPosts';
export { useRemovedPosts } from './store';
export { usePostCards } from './usePostCards';
