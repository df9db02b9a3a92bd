import { startTransition, useCallback, useState } from 'react';
import { inGroups } from '@/components/inGroups';
import { PartEnd } from '@/components/ListEnd';
import { MOST_ROWS_AT_ONCE } from '@/components/usePagedList';
import { memberName } from '@/core/memberName';
import { CustomChat } from './CustomChat';
import styles from './Messages.module.css';
import { messageRows } from './messageRows';
import type { ListedThread, Written } from './outbox';

const GROUP = 20;

interface MessagesProps {
  thread: ListedThread;
  sending: readonly Written[];
}

/** The messages of a thread. The newest are drawn first, and older ones as the member scrolls up to them. */
export function Messages({ thread, sending }: MessagesProps) {
  const { messages, image_url } = thread;
  /**
   * How many of the oldest messages aren't drawn. It counts whole groups, and new messages don't change it: each
   * message stays in its group.
   */
  const [hidden, setHidden] = useState(() => firstOfLast(messages.length));
  // A thread may also lose messages.
  const start = Math.min(hidden, firstOfLast(messages.length));
  const showOlder = useCallback(
    () => startTransition(() => setHidden(Math.max(0, start - MOST_ROWS_AT_ONCE))),
    [start],
  );
  const groups = inGroups(messageRows(messages, sending, messages.length - start), GROUP);
  return (
    <>
      <div className={styles.messages}>
        {groups.map((rows, index) => (
          <ul
            // biome-ignore lint/suspicious/noArrayIndexKey: see below
            key={start / GROUP + index}
            className={styles.group}
            // Screen readers say what is added at the end, but not the older messages that appear above.
            aria-live={index < groups.length - 2 ? 'off' : undefined}
          >
            {rows.map((row, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: messages have no ids, and new ones come last
              <CustomChat key={place} {...row} name={partnerOf(thread)} portrait={image_url} />
            ))}
          </ul>
        ))}
      </div>
      {start > 0 && <PartEnd next={showOlder} />}
    </>
  );
}

/** Returns the name by which the member knows the partner. */
export const partnerOf = ({ name, customer_business_name }: Pick<ListedThread, 'name' | 'customer_business_name'>) =>
  memberName(name || customer_business_name);

/** Returns how many of `count` messages aren't drawn at first. */
const firstOfLast = (count: number): number => Math.max(0, Math.ceil((count - MOST_ROWS_AT_ONCE) / GROUP) * GROUP);
