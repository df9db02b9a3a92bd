/*
 * Puts a post's header, body, counts and buttons together into one card. The present state of the
 * post comes from the shared store, and the text and actions hooks build on it, so a change made
 * on one page shows on the others. What the card offers depends on where it stands: a waiting post
 * has accept and reject in place of the menu and the usual buttons. Deleting asks first, then
 * tells the backend, then takes the post out of the store.
 */
import { ChevronRight, MessageSquare, Share2, ThumbsUp } from 'lucide-react';
import { useRef } from 'react';
import { ask } from '@/api/ask';
import { deletePost, type Post } from '@/api/posts';
import { askToDelete } from '@/components/dialogs/askFirst';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { memberName } from '@/core/memberName';
import { Strings } from '@/core/Strings';
import { mediumHaptic } from '@/platform/device';
import { removePost, usePost } from '../store';
import { Action } from './Action';
import { Counts, viewsText } from './Counts';
import styles from './CustomPost.module.css';
import { Decision } from './Decision';
import { PostBody } from './PostBody';
import { PostHeader } from './PostHeader';
import { openPostMenu } from './postMenu';
import { TaggedMembers } from './TaggedMembers';
import { usePostActions } from './usePostActions';
import { usePostText } from './usePostText';

/**
 * The flags are independent and off if left out, so a plain card can be commented on only if it
 * has a business name.
 */
export interface CustomPostProps {
  post: Post;
  groupId?: string;
  /** Whether the post waits for the group's administrator, who can accept or reject it here. */
  isPending?: boolean;
  /** Whether the post has a page to itself. All of its text shows there. */
  isAlone?: boolean;
  /**
   * Whether the post is shown among those of a village. All posts can be commented on there, and tagged members aren't
   * named.
   */
  isInVillage?: boolean;
  /** Whether its author can change and delete the post here. */
  mayChange?: boolean;
}

/** A post as a card of a list, with all that can be done with it. */
export function CustomPost(props: CustomPostProps) {
  const { groupId = '', isPending = false, isAlone = false, isInVillage = false, mayChange = false } = props;
  // From here on use this post and not the one in the props, which may be older than an edit or a
  // like made elsewhere.
  const post = usePost(props.post);
  const card = useRef<HTMLElement>(null);
  // The hook gets the card's element as well as the text, so the ref must stay on the article
  // below.
  const text = usePostText(post.content, card);
  const actions = usePostActions(post);
  const { comments_count: comments } = post;
  const name = Strings.toCapitalize(post.user.name);
  // Made at each render, so the menu works on the post as it is now. Whether changing is offered
  // goes along as mayChange.
  const openMenu = () =>
    openPostMenu(post, { groupId, mayChange, onDelete: () => askToDeletePost(post), onReport: actions.report });
  // Neither promise is awaited, so the link doesn't wait for the vibration.
  function openLink(): void {
    void mediumHaptic();
    void actions.openLink();
  }
  // Without a business name and outside a village, an empty span takes the place of the comment
  // button, so the bar still has three children. Existing comments can be opened from the counts
  // even then. Sharing passes the text as it is shown at that moment, which may be the
  // translation.
  return (
    <article
      ref={card}
      data-post={post.id}
      className={isAlone ? styles.alone : styles.post}
      aria-label={memberName(name)}
    >
      <PostHeader
        post={post}
        name={name}
        actions={actions}
        opens="author"
        tagged={!isInVillage && <TaggedMembers tag={post.tag} />}
        onMenu={isPending ? undefined : openMenu}
      />
      <PostBody post={post} text={text} actions={actions} isWhole={isAlone} />
      {post.external_link !== '' && (
        <button type="button" className={styles.link} onClick={openLink}>
          {label('app_str_visit_link', 'Visit Website')}
          <ChevronRight size={20} />
        </button>
      )}
      <Counts actions={actions}>
        {comments > 0 && (
          <button type="button" onClick={actions.openComments}>
            {comments} {comments === 1 ? label('app_str_comment', 'Comment') : label('app_str_comments', 'Comments')}
          </button>
        )}
        <span>{viewsText(post.views_count)}</span>
      </Counts>
      <div className={styles.actions}>
        {isPending ? (
          <Decision post={post} groupId={groupId} />
        ) : (
          <>
            <Action
              Icon={ThumbsUp}
              text={label('app_str_like', 'Like')}
              isPressed={actions.isLiked}
              onClick={actions.like}
            />
            {post.business_name === '' && !isInVillage ? (
              <span />
            ) : (
              <Action Icon={MessageSquare} text={label('app_str_comment', 'Comment')} onClick={actions.openComments} />
            )}
            <Action Icon={Share2} text={label('app_str_shares', 'Share')} onClick={() => actions.share(text.shown)} />
          </>
        )}
      </div>
    </article>
  );
}

function askToDeletePost({ id }: Post): void {
  // Nothing is sent until the member confirms. The inner function is handed over, not called here.
  askToDelete(label('app_str_dialog_post_delete', 'Are you sure you want to delete post?'), () =>
    act(async () => {
      const { message } = await ask(deletePost, { post_id: id });
      MyApp.showSuccess(message, 'toast');
      // Comes last on purpose of order: if the request fails, this line isn't reached and the post
      // stays on its lists. Once removed from the store it goes from the other open lists too,
      // without loading them again.
      removePost(id);
    }),
  );
}
