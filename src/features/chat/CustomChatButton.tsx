/*
 * Draws a thread as one button, which opens its chat when tapped. What has no value takes no room:
 * an empty title, a timestamp of 0 and an unread count of 0 are left out. Counts above 99 are cut
 * short, so 99 stays 99 and 100 becomes 99+.
 */
import type { Thread } from '@/api/chat';
import { Portrait } from '@/components/Portrait';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { ChatPage } from '.';
import styles from './CustomChatButton.module.css';
import { partnerOf } from './Messages';
import { timeAgo } from './timeAgo';

/** A thread in the list, with its last message and how many are still to be read. */
export function CustomChatButton({ thread }: { thread: Thread }) {
  const openPage = useOpenPage();
  const { id, title, image_url, unread_count, last_message } = thread;
  const name = partnerOf(thread);
  const isUnread = unread_count > 0;
  // The name goes along so that the bar can show it before the messages have loaded.
  const open = () => openPage(<ChatPage threadId={id} name={name} />);
  return (
    <button type="button" className={styles.thread} onClick={open}>
      <Portrait src={image_url} />
      <span className={styles.texts}>
        <b>{name}</b>
        {title !== '' && <span className={styles.title}>{title}</span>}
        <span className={isUnread ? styles.unread : styles.read}>{last_message.message}</span>
      </span>
      <span className={styles.end}>
        {last_message.timestamp > 0 && <span>{timeAgo(last_message.timestamp)}</span>}
        {isUnread && (
          <span className={styles.badge}>
            {unread_count > 99 ? '99+' : unread_count}
            <span className="visually-hidden"> {label('app_str_unread_messages', 'unread')}</span>
          </span>
        )}
      </span>
    </button>
  );
}
