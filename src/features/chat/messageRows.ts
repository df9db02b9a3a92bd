import type { ThreadMessage } from '@/api/chat';
import { dayOf } from '@/core/dates';
import { globals } from '@/core/globals';
import type { Written } from './outbox';

export interface MessageRow {
  date: string;
  time: string;
  message: string;
  image_url: string;
  /** The member's own text is "sending" until the back end lists it. */
  sender: 'partner' | 'member' | 'sending';
  /** Whether the message is the first of its day. */
  isNewDay: boolean;
  /** Whether a run begins with the message: what one of the two has written in a row on one day. */
  startsRun: boolean;
  endsRun: boolean;
}

type Told = Omit<MessageRow, 'isNewDay' | 'startsRun' | 'endsRun'>;

function toldBy({ timestamp, message, image_file_fullurl, posted_by }: ThreadMessage): Told {
  const written = new Date(timestamp);
  return {
    date: timestamp > 0 ? dayOf(written) : '',
    time: timestamp > 0 ? written.toTimeString().slice(0, 8) : '',
    message,
    image_url: image_file_fullurl,
    sender: posted_by === globals.userID ? 'member' : 'partner',
  };
}

/** Returns the last `most` messages from the oldest to the newest, and after them those being sent. */
export function messageRows(
  messages: readonly ThreadMessage[],
  sending: readonly Pick<Written, 'text'>[],
  most = messages.length,
): MessageRow[] {
  // Takes one message more, which tells whether the first one begins a day or a run.
  const listed = messages
    .slice(0, most + 1)
    .map(toldBy)
    .reverse();
  const date = listed.at(-1)?.date ?? '';
  const added = sending.map(
    ({ text }): Told => ({ date, time: '--:--', message: text, image_url: '', sender: 'sending' }),
  );
  const rows = [...listed, ...added];
  const isApart = (row: Told, other?: Told) => row.date !== other?.date || row.sender !== other.sender;
  const marked = rows.map((row, index) => ({
    ...row,
    isNewDay: row.date !== (rows[index - 1]?.date ?? ''),
    startsRun: isApart(row, rows[index - 1]),
    endsRun: isApart(row, rows[index + 1]),
  }));
  return marked.slice(listed.length > most ? 1 : 0);
}
