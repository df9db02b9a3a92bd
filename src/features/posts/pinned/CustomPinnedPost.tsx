import { Globe, Share2, ThumbsUp } from 'lucide-react';
import { useRef } from 'react';
import { ask } from '@/api/ask';
import { deletePost, type Post } from '@/api/posts';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { showDialog } from '@/navigation/RouteGenerator';
import { Action } from '../card/Action';
import { Counts, sharesText, viewsText } from '../card/Counts';
import { PostBody } from '../card/PostBody';
import { PostHeader } from '../card/PostHeader';
import { openPostMenu } from '../card/postMenu';
import { toggleLike } from '../card/toggleLike';
import { usePostActions } from '../card/usePostActions';
import { usePostText } from '../card/usePostText';
import { removePost, usePost } from '../store';
import styles from './CustomPinnedPost.module.css';

interface CustomPinnedPostProps {
  post: Post;
  onReport: (postId: string) => void;
}

/** A post that the club has pinned, as a card. All members may like it, verified or not. */
export function CustomPinnedPost({ post: listed, onReport }: CustomPinnedPostProps) {
  const post = usePost(listed);
  const card = useRef<HTMLElement>(null);
  const text = usePostText(post.content, card);
  const actions = usePostActions(post);
  const { share_count, views_count, external_link } = post;
  const counts = [share_count !== '' && sharesText(share_count), viewsText(views_count)];
  const openMenu = () =>
    openPostMenu(post, { mayChange: true, onDelete: () => remove(post), onReport: () => onReport(post.id) });
  return (
    <article ref={card} className={styles.post}>
      <PostHeader post={post} name={post.user.name} actions={actions} opens="business" onMenu={openMenu} />
      <PostBody post={post} text={text} actions={actions} />
      <Counts actions={actions}>
        <span>{counts.filter(Boolean).join(' · ')}</span>
      </Counts>
      <div className={styles.actions}>
        <Action
          Icon={ThumbsUp}
          text={label('app_str_like', 'Like')}
          isPressed={actions.isLiked}
          onClick={() => toggleLike(post)}
        />
        {external_link !== '' && (
          <Action Icon={Globe} text={label('app_str_edit_business_website', 'Website')} onClick={actions.openLink} />
        )}
        <Action Icon={Share2} text={label('app_str_shares', 'Share')} onClick={() => actions.share(text.shown)} />
      </div>
    </article>
  );
}

function remove({ id }: Post): void {
  const goOn = () => {
    close();
    void act(async () => {
      await ask(deletePost, { post_id: id });
      MyApp.showSuccess(label('app_str_delete_post_success', 'Post deleted successfully'));
      removePost(id);
    });
  };
  const close = showDialog(
    <AlertDialog
      title={label('app_str_confirm', 'Confirm')}
      actions={[
        { text: label('app_str_continue', 'Continue'), run: goOn, deletes: true },
        { text: label('app_str_dialog_logout_negative_button_label', 'Cancel'), run: () => close(), destructive: true },
      ]}
    >
      {label('app_str_delete_the_post', 'Are you sure you want to delete the post?')}
    </AlertDialog>,
  );
}
