/*
 * Composes a comment or an answer and sends it. The text lives in state, and whether it is blank
 * decides both if it can be posted and if leaving would lose something. After a successful post
 * the screen closes with a result, which useWriteComment turns into a call of onPosted for whoever
 * opened it.
 */
import { useState } from 'react';
import { ask } from '@/api/ask';
import { commentPostWithoutFile, type NewsComment } from '@/api/news';
import { BorderlessStringTextField } from '@/components/fields';
import { Screen } from '@/components/Screen';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { memberName } from '@/core/memberName';
import { useClose } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { commentsRefresh } from '../refreshes';
import styles from './CommentScreen.module.css';
import { PostButton } from './PostButton';
import type { Commented } from './useWriteComment';

interface CommentScreenProps {
  item: Commented;
  /** The comment that is answered, if any. */
  answered?: NewsComment;
}

/** Writes a comment. Closes with "posted" once it is. */
export function CommentScreen({ item, answered }: CommentScreenProps) {
  const [text, setText] = useState('');
  const close = useClose<'posted'>();
  // Trimming serves the test only. Three spaces count as blank, while ' hi ' is sent with its
  // spaces.
  const isBlank = text.trim() === '';
  useUnsavedChanges(!isBlank);

  async function post(): Promise<void> {
    void lightHaptic();
    // An empty public_post_comment_id goes with a new comment. Answering comment '7', which has
    // the replies '8' and '9', sends '7' and the list ['8', '9'], that is, the replies known when
    // the composer was opened.
    const comment = {
      post_id: item.id,
      comment: text,
      public_post_comment_id: answered?.id ?? '',
      type: item.type,
      before: answered?.replies.map(({ id }) => id) ?? [],
    };
    // The order matters: everything after the request runs only if it succeeds. A failure throws
    // before close, so the screen stays open and keeps the text.
    await act(async () => {
      const { message } = await ask(commentPostWithoutFile, comment);
      MyApp.showSuccess(message, 'toast');
      // Only the page of an article listens to this signal. For a post, the result passed to close
      // is all that tells the opener.
      if (item.type === 'news') commentsRefresh.raise();
      close('posted');
    });
  }

  return (
    <Screen
      title={label('app_str_comment', 'Comment')}
      actions={<PostButton isReady={!isBlank} disabled={isBlank} onClick={post} />}
    >
      <div className={styles.text}>
        {answered && (
          <p className={styles.answered}>
            {label('app_str_reply_to', 'Reply to:')} <b>{memberName(answered.user.name)}</b>
          </p>
        )}
        <BorderlessStringTextField
          autoFocus
          autoCapitalize="sentences"
          hint={label('app_str_write_comment_here', 'Write your comment here')}
          value={text}
          onChange={setText}
          minLines={3}
          maxLines={30}
        />
      </div>
    </Screen>
  );
}
