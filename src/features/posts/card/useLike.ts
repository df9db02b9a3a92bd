import { useSyncExternalStore } from 'react';
import { ask } from '@/api/ask';
import { isLikedNow, likePost, type Post } from '@/api/posts';
import { doubtRefresh } from '@/api/settled';
import { isLost } from '@/api/transport';
import { GivenUp } from '@/core/GivenUp';
import { MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';

/** What the member's taps have come to, by post. A post stands in several lists, whose records may be older. */
const tapped = memberValue<ReadonlyMap<string, boolean>>(new Map());
const keep = (id: string, isLiked: boolean) => tapped.set(new Map(tapped.value).set(id, isLiked));
const isShownAsLiked = ({ id, is_like_by_user }: Post) => tapped.value.get(id) ?? is_like_by_user;

/** The posts whose likes are on their way. */
const inFlight = new Set<string>();

/** Likes a post, or takes the like back. That shows at once; where it fails, it is undone. */
export async function toggleLike(post: Post): Promise<void> {
  const { id } = post;
  let isKept = isShownAsLiked(post);
  keep(id, !isKept);
  // The back end only turns a like round: two at a time could each undo the other.
  if (inFlight.has(id)) return;
  inFlight.add(id);
  try {
    while (isShownAsLiked(post) !== isKept) {
      await ask(likePost, { post_id: id, isLiked: !isKept });
      isKept = !isKept;
    }
  } catch (error) {
    // Another member signs in with no taps; one whose session had ended finds their own again.
    if (!tapped.value.has(id)) return;
    keep(id, isKept);
    if (isLost(error) || error instanceof GivenUp) askLater(id);
    MyApp.showFailure(error);
  } finally {
    inFlight.delete(id);
  }
}

/** Whether a like has arrived can only be seen once the connection is back. */
function askLater(id: string): void {
  const end = doubtRefresh.subscribe(async () => {
    end();
    const isLiked = await isLikedNow(id).catch(() => null);
    if (isLiked !== null && !inFlight.has(id)) keep(id, isLiked);
  });
}

export function useLike(post: Post): { isLiked: boolean; likes: number } {
  const isLiked = useSyncExternalStore(tapped.subscribe, () => isShownAsLiked(post));
  return { isLiked, likes: post.likes_count + Number(isLiked) - Number(post.is_like_by_user) };
}
