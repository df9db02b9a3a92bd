import { ask } from '@/api/ask';
import { likePost, type Post } from '@/api/posts';
import { MyApp } from '@/core/MyApp';
import { onForgetMember } from '@/core/memberValue';
import { changePost } from '../store';

/** What the member wants of the posts whose likes are on their way, by id. */
let wanted = new Map<string, boolean>();
onForgetMember(() => {
  wanted = new Map();
});

/** Likes a post that stands there as it is now, or takes the like back. That shows at once; where it fails, it is undone. */
export async function toggleLike({ id, is_like_by_user: before, likes_count }: Post): Promise<void> {
  const show = (isLiked: boolean) =>
    changePost(id, { is_like_by_user: isLiked, likes_count: likes_count + Number(isLiked) - Number(before) });
  show(!before);
  const own = wanted;
  const isOnItsWay = own.has(id);
  own.set(id, !before);
  // The back end only turns a like round: two at a time could each undo the other.
  if (isOnItsWay) return;
  let isKept = before;
  try {
    while (own.get(id) !== isKept) {
      await ask(likePost, { post_id: id, isLiked: !isKept });
      isKept = !isKept;
    }
  } catch (error) {
    // The next member has nothing to do with it.
    if (own !== wanted) return;
    MyApp.showFailure(error);
  }
  own.delete(id);
  // A list that came meanwhile may have told the post as it was before.
  show(isKept);
}
