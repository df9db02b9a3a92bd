/*
 * Draws a comment with its replies beneath it. Words serves for both, and Writer shows the person
 * above the text. Only the comment itself is given a way to answer, so a thread is never more than
 * one level deep. Answers go through useWriteComment, and the owner of the list hears of them by
 * onPosted.
 */
import type { NewsComment, NewsReply } from '@/api/news';
import { Parts } from '@/components/Parts';
import { Portrait } from '@/components/Portrait';
import { PictureButton } from '@/components/pictures/PictureButton';
import { agoText } from '@/core/ages';
import { label } from '@/core/LanguageLabels';
import { memberName } from '@/core/memberName';
import { UserProfileTab } from '@/features/profile';
import { useOpenPage } from '@/navigation/hooks';
import { mediumHaptic } from '@/platform/device';
import styles from './CommentUI.module.css';
import { type Commented, useWriteComment } from './useWriteComment';

interface CommentUIProps {
  /**
   * The article or post that the comment belongs to. The composer needs it to send an answer.
   */
  item: Commented;
  comment: NewsComment;
  /**
   * Called after an answer has been posted. The new reply isn't added here, so the owner has to
   * load the comments again for it to appear.
   */
  onPosted?: () => unknown;
}

/** A comment with its replies. */
export function CommentUI({ item, comment, onPosted }: CommentUIProps) {
  // Bound to the item once. The comment to answer is given later, when the button is pressed.
  const write = useWriteComment(item, onPosted);
  return (
    <article className={styles.comment} aria-label={memberName(comment.user.name)}>
      <Words comment={comment} onReply={() => write(comment)} />
      {comment.replies.length > 0 && (
        <Parts items={comment.replies}>
          {(shown) => (
            <ul className={styles.replies}>
              {shown.map((reply) => (
                <li key={reply.id}>
                  <Words comment={reply} />
                </li>
              ))}
            </ul>
          )}
        </Parts>
      )}
    </article>
  );
}

/**
 * Takes the type of a reply, which has all that is drawn here, so a full comment can be passed
 * too. Without onReply there is no button, which is how replies are drawn.
 */
function Words({ comment, onReply }: { comment: NewsReply; onReply?: () => void }) {
  // The text is renamed because the prop is already called comment. Whether there is a picture is
  // judged by file, but the address to draw comes from file_url.
  const { comment: text, file, file_url, created_at_diff } = comment;
  return (
    <>
      <Writer user={comment.user} />
      <div className={styles.words}>
        <p>{text}</p>
        {file !== '' && <PictureButton picture={file_url} className={styles.picture} />}
      </div>
      <p className={styles.foot}>
        {agoText(created_at_diff)}
        {onReply && (
          <button type="button" onClick={onReply}>
            {label('app_str_reply', 'Reply')}
          </button>
        )}
      </p>
    </>
  );
}

/** Who has written a comment, and the way to their profile. Those who have left the club have none. */
function Writer({ user: { id, name, profile_url } }: Pick<NewsReply, 'user'>) {
  const openPage = useOpenPage();
  // An empty id marks a writer without a profile. The name and picture that came with it are
  // ignored, and a plain div is drawn so that nothing can be pressed. This return has to stay
  // below useOpenPage, since hooks must run on every render.
  if (id === '') {
    return (
      <div className={styles.writer}>
        <Portrait src="" size={36} />
        {label('app_str_former_member', 'Former member')}
      </div>
    );
  }
  function openProfile(): void {
    void mediumHaptic();
    openPage(<UserProfileTab userId={id} />);
  }
  return (
    <button type="button" className={styles.writer} onClick={openProfile}>
      <Portrait src={profile_url} size={36} />
      {name}
    </button>
  );
}
