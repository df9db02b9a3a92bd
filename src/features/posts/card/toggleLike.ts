import { ask } from '@/api/ask';
import { likePost, type Post } from '@/api/posts';
import { MyApp } from '@/core/MyApp';
import { onForgetMember } from '@/core/memberValue';
import { changePost } from '../store';

/** Whether the member wants to like a post, by its id, while a request for that is on its way. */
let wanted = new Map<string, boolean>();
onForgetMember(() => {
  wanted = new Map();
});

/**
 * Likes a post, or takes the like back. That shows at once, and is undone if it fails. The post has to have its newest
 * values.
 */
export async function toggleLike({ id, is_like_by_user: before, likes_count }: Post): Promise<void> {
  const show = (isLiked: boolean) =>
    changePost(id, { is_like_by_user: isLiked, likes_count: likes_count + Number(isLiked) - Number(before) });
  show(!before);
  const own = wanted;
  const isOnItsWay = own.has(id);
  own.set(id, !before);
  // A request only changes a like to its opposite, so two at a time could undo each other. The loop below goes on with
  // this tap.
  if (isOnItsWay) return;
  let isKept = before;
  try {
    while (own.get(id) !== isKept) {
      await ask(likePost, { post_id: id, isLiked: !isKept });
      isKept = !isKept;
    }
  } catch (error) {
    // Another member has signed in since, whom this doesn't concern.
    if (own !== wanted) return;
    MyApp.showFailure(error);
  }
  own.delete(id);
  // A list that has come since may have brought the post as it was before.
  show(isKept);
}
