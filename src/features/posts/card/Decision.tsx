/*
 * Lets an administrator settle a waiting post. Accepting sends the decision at once, while
 * rejecting first opens a dialog for the reason. Both end in the same request, after which the
 * post leaves the store, and only an accepted one raises the refresh for accepted posts.
 */
import { ask, closeIfRefused } from '@/api/ask';
import { updatePost } from '@/api/groupPosts';
import type { Post } from '@/api/posts';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { showDialog } from '@/navigation/RouteGenerator';
import { acceptedRefresh, removePost } from '../store';
import { Action } from './Action';
import styles from './CustomPost.module.css';

interface Waiting {
  post: Post;
  groupId: string;
}

/**
 * The result of act is passed on, because the dialog reads it as success. Accepting has no dialog,
 * so close does nothing there.
 */
function decide({ post, groupId }: Waiting, status: 'active' | 'inactive', reason = '', close = () => {}) {
  return act(async () => {
    const { id: post_id, category } = post;
    const request = { post_id, category, site_id: groupId, status, reason };
    // The dialog's close goes along for the case of a refusal. If this throws, the post stays
    // where it is.
    const { message } = await closeIfRefused(ask(updatePost, request), close);
    MyApp.showSuccess(message);
    removePost(post_id);
    if (status === 'active') acceptedRefresh.raise();
  });
}

/** The buttons with which a group's administrator accepts or rejects a waiting post. */
export function Decision(waiting: Waiting) {
  return (
    <>
      <Action text={label('app_str_accept', 'Accept')} onClick={() => decide(waiting, 'active')} />
      <span className={styles.divider} />
      <Action text={label('app_str_reject', 'Reject')} onClick={() => reject(waiting)} />
    </>
  );
}

/**
 * Asks for a reason, and rejects the post with it; its author gets to read it. The dialog stays open until that is
 * sent.
 */
function reject(waiting: Waiting): void {
  // A reason of mere spaces is trimmed to nothing and gets the message; otherwise the validator
  // returns false. The dialog is closed here only if decide gives a truthy result, so after
  // another failure the typed reason is still there.
  const close = showDialog(
    <DialogWithTextfield
      title={label('app_str_select_a_reason', 'Please select a reason')}
      fieldLabel={label('app_str_write_something', 'Write something')}
      buttonLabel={label('app_str_submit', 'Submit')}
      customValidator={(text) => text.trim() === '' && label('app_str_select_reason', 'Select a reason')}
      onSubmit={async (reason) => (await decide(waiting, 'inactive', reason, close)) && close()}
    />,
  );
}
