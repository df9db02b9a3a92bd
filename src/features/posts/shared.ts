export { CustomPost } from './card/CustomPost';
export { CustomTopButtons } from './header/CustomTopButtons';
export { TopShareButton } from './header/TopShareButton';
export { NoPosts } from './NoPosts';
export { usePostCards } from './usePostCards';
