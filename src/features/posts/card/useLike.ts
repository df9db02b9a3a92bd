import { useSyncExternalStore } from 'react';
import { ask } from '@/api/ask';
import { confirmed } from '@/api/confirmed';
import { likePost, type Post, postDetails } from '@/api/posts';
import { MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';

/** What the member's taps have come to, by post. A post stands in several lists, whose records may be older. */
const tapped = memberValue<ReadonlyMap<string, boolean>>(new Map());

const isLikedNow = ({ id, is_like_by_user }: Post) => tapped.value.get(id) ?? is_like_by_user;
const turn = (post: Post) => tapped.set(new Map(tapped.value).set(post.id, !isLikedNow(post)));

/** Whether the back end has what the member sees. Another tap would do the opposite otherwise. */
async function isKept(post: Post): Promise<boolean> {
  const { data } = await ask(postDetails, { post_id: post.id });
  return data.is_like_by_user === isLikedNow(post);
}

/** Likes a post, or takes the like back. That shows at once; where it fails, it is undone. */
export async function toggleLike(post: Post): Promise<void> {
  turn(post);
  try {
    await confirmed(ask(likePost, { post_id: post.id }), () => isKept(post));
  } catch (error) {
    turn(post);
    MyApp.showFailure(error);
  }
}

export function useLike(post: Post): { isLiked: boolean; likes: number } {
  const isLiked = useSyncExternalStore(tapped.subscribe, () => isLikedNow(post));
  return { isLiked, likes: post.likes_count + Number(isLiked) - Number(post.is_like_by_user) };
}
