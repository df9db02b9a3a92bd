// The parts of a post's card, for those who lay it out anew
export { Action } from './card/Action';
export { Counts, viewsText } from './card/Counts';
export { askToDeletePost, CustomPost } from './card/CustomPost';
export { PostBody } from './card/PostBody';
export { PostHeader } from './card/PostHeader';
export { openPostMenu } from './card/postMenu';
export { usePostActions } from './card/usePostActions';
export { usePostText } from './card/usePostText';

export { CustomTopButtons } from './header/CustomTopButtons';
export { startPost } from './header/startPost';
export { TopShareButton } from './header/TopShareButton';
export { NoPosts } from './NoPosts';
export { followPost, usePostCards } from './usePostCards';
