import type { Post } from '@/api/posts';
import { partPlaceholder } from '@/components/ComingSoon';

/** One post in a list, with all that can be done with it. Its list reloads in place after a change. */
export const CustomPost = partPlaceholder<{
  post: Post;
  groupId?: string;
  /** It waits for the group's administrator. */
  isPending?: boolean;
  onChange?: (change: 'edited' | 'deleted' | 'moderated') => void;
}>();

/** The header above a list of posts, with the way to write one. */
export const TopShareButton = partPlaceholder<{
  group?: { id: string; creatorId: string; postModerate: boolean; isJoined: boolean };
  onPosted: () => void;
}>();
