import { useSyncExternalStore } from 'react';
import { ask } from '@/api/ask';
import { likePost, type Post } from '@/api/posts';
import { MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';

/** What the member's taps have come to, by post. A post stands in several lists, whose records may be older. */
const tapped = memberValue<ReadonlyMap<string, boolean>>(new Map());

const isLikedNow = ({ id, is_like_by_user }: Post) => tapped.value.get(id) ?? is_like_by_user;
const turn = (post: Post) => tapped.set(new Map(tapped.value).set(post.id, !isLikedNow(post)));

/** Likes a post, or takes the like back. That shows at once; where it fails, it is undone. */
export async function toggleLike(post: Post): Promise<void> {
  turn(post);
  try {
    await ask(likePost, { post_id: post.id });
  } catch (error) {
    turn(post);
    MyApp.showFailure(error);
  }
}

export function useLike(post: Post): { isLiked: boolean; likes: number } {
  const isLiked = useSyncExternalStore(tapped.subscribe, () => isLikedNow(post));
  return { isLiked, likes: post.likes_count + Number(isLiked) - Number(post.is_like_by_user) };
}
