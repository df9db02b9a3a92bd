import { ask, orRenew } from '@/api/ask';
import { likePost, type Post } from '@/api/posts';
import { MyApp } from '@/core/MyApp';
import { onForgetMember } from '@/core/memberValue';
import { changePost, loadPost } from '../store';

/** Whether the member wants to like a post, by its id, while a request for that is on its way. */
let wanted = new Map<string, boolean>();
onForgetMember(() => {
  wanted = new Map();
});

/**
 * Likes a post, or takes the like back. That shows at once, and is undone if it fails. The post has to have its newest
 * values.
 */
export async function toggleLike(post: Post): Promise<void> {
  const { id } = post;
  let kept: Pick<Post, 'is_like_by_user' | 'likes_count'> = post;
  const show = (isLiked: boolean) => {
    const likes_count = kept.likes_count + Number(isLiked) - Number(kept.is_like_by_user);
    changePost(id, { is_like_by_user: isLiked, likes_count });
    return { is_like_by_user: isLiked, likes_count };
  };
  show(!post.is_like_by_user);
  const own = wanted;
  const isOnItsWay = own.has(id);
  own.set(id, !post.is_like_by_user);
  // A request only changes a like to its opposite, so two at a time could undo each other. The loop below goes on with
  // this tap.
  if (isOnItsWay) return;
  try {
    // For the same reason, one that was made on another device since then must not be undone.
    kept = await orRenew(loadPost(id));
    while (own.get(id) !== kept.is_like_by_user) {
      const isLiked = own.get(id)!;
      show(isLiked);
      await ask(likePost, { post_id: id, isLiked });
      kept = show(isLiked);
    }
  } catch (error) {
    // Another member has signed in since, whom this doesn't concern.
    if (own !== wanted) return;
    MyApp.showFailure(error);
  }
  own.delete(id);
  // A list that has come since may have brought the post as it was before.
  show(kept.is_like_by_user);
}
