import { drawn } from '../pictures';

interface Message {
  /** The id of the member who wrote the message. */
  from: number;
  text: string | null;
  /** The path of a picture. */
  picture?: string;
  /** Milliseconds since 1970. An automatic answer has a time in the future: it arrives only then. */
  time: number;
  isRead: boolean;
}

/** The messages between two members. */
export interface Conversation {
  members: [number, number];
  /** The subject with which the conversation began. */
  title: string | null;
  messages: Message[];
  isClosed: boolean;
}

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** A message of the sample data: who wrote it, and how many milliseconds ago. */
type Line = [from: number, ago: number, text: string | null, picture?: string];

/** Returns a conversation. The last `unread` lines haven't been read yet. */
function conversation(
  members: [number, number],
  title: string | null,
  lines: Line[],
  { unread = 0, isClosed = false } = {},
): Conversation {
  const now = Date.now();
  const messages = lines.map(([from, ago, text, picture], index) => ({
    from,
    text,
    picture,
    time: now - ago,
    isRead: index < lines.length - unread,
  }));
  return { members, title, messages, isClosed };
}

const [ASHA, ROHAN, IMRAN, LAKSHMI, VIKRAM, ASMITA] = [1, 2, 4, 5, 6, 101] as const;

const VEGETABLES = ['Spinach', 'Okra', 'Green peas', 'Small aubergines', 'Bottle gourd', 'Curry leaves'];
/** The prices of each morning: more messages than a badge can count. */
const offers = Array.from({ length: 119 }, (_, index): Line => {
  const price = 20 + ((index * 7) % 45);
  return [IMRAN, 90 * MINUTE + (118 - index) * 11 * 60 * MINUTE, `${VEGETABLES[index % 6]}: ${price} a kilo today`];
});

/** The first of these messages has a picture. */
const withImran = (): Conversation =>
  conversation(
    [ASHA, IMRAN],
    'Vegetables every Friday',
    [
      [ASHA, 56 * DAY, 'Do you bring vegetables to Mill Road, too?'],
      ...offers,
      [IMRAN, 14 * MINUTE, 'Yes, we have it in stock. Come by any time.', drawn('view', 'Friday market')],
    ],
    { unread: 120 },
  );

export function chatSeed() {
  const conversations = [
    conversation(
      [ASHA, ROHAN],
      null,
      [
        [ROHAN, 3 * DAY, 'Good morning! I saw your cotton at the fair.'],
        [ROHAN, 3 * DAY - MINUTE, 'Do you have it in indigo?'],
        [ASHA, 3 * DAY - 9 * MINUTE, 'In two weeks. Shall I put some aside?'],
        [ROHAN, MINUTE, 'Do you deliver to Gandhinagar, and how long does it take?'],
      ],
      { unread: 1 },
    ),
    withImran(),
    conversation([ASHA, LAKSHMI], 'Garden swing', []),
    conversation(
      [ASHA, VIKRAM],
      'Hand loom, hardly used',
      [
        [VIKRAM, 2 * DAY, 'Is it still there?'],
        [ASHA, 2 * DAY - 30 * MINUTE, 'It is, with both reeds.'],
        [VIKRAM, DAY, 'Thank you, I have found one nearer to me.'],
      ],
      { isClosed: true },
    ),
    conversation([ASHA, ASMITA], 'New Enquiry', [
      [ASMITA, 400 * DAY, 'Do you teach weaving to beginners?'],
      [ASHA, 399 * DAY, 'Every Saturday at ten.'],
    ]),
  ];

  const between = (one: number, other: number) =>
    conversations.find(({ members }) => members.includes(one) && members.includes(other));

  return {
    between,
    of: (member: number) => conversations.filter(({ members }) => members.includes(member)),
    /**
     * Adds a message. The first one begins the conversation. One with a new title renames it, and opens it again if it
     * was closed.
     */
    write(from: number, to: number, text: string, { title, picture, wait = 0 }: More = {}): void {
      let known = between(from, to);
      if (!known) {
        known = conversation([from, to], null, []);
        conversations.push(known);
      }
      if (title !== undefined) Object.assign(known, { title, isClosed: false });
      known.messages.push({ from, text, picture, time: Date.now() + wait, isRead: false });
    },
  };
}

interface More {
  title?: string;
  /** The path of a picture. */
  picture?: string;
  /** Milliseconds until it arrives. */
  wait?: number;
}

/** Returns the id of the conversation with a member. Each of the two knows it by the other one's id. */
export const threadWith = (member: number): number => 500 + member;
export const partnerIn = (threadId: unknown): number => Number(threadId) - 500;
