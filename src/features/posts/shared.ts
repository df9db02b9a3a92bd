import { partPlaceholder } from '@/components/ComingSoon';

export { CustomPost } from './card/CustomPost';

/** The header above a list of posts, with the way to write one. */
export const TopShareButton = partPlaceholder<{
  group?: { id: string; creatorId: string; postModerate: boolean; isJoined: boolean };
  onPosted: () => void;
}>();
