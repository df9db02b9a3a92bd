/*
 * Lists a member's conversations, shows the messages of one and sends new ones. A conversation
 * belongs to two members, and its thread id names the other one, so each side has a different id
 * for it. Messages can be stored with a time that is still to come, and both reading handlers go
 * through arrived to leave those out. Opening a thread marks the other member's messages as read,
 * which lowers the unread count in the list.
 */
import { type Handlers, listed, ok, type Received, refuse, said } from '../call';
import { type Conversation, chatSeed, partnerIn, threadWith } from '../data/chat';
import { businessOf, membersSeed, portrait } from '../data/members';
import { fileUrl } from '../pictures';
import { textIn } from '../texts';
import { text } from '../values';

/** This member always answers, a little later. */
const IMRAN = 4;

/** Returns the messages that have arrived by now, newest first, even among those of the same moment. */
const arrived = ({ messages }: Conversation) =>
  messages
    .filter(({ time }) => time <= Date.now())
    .toSorted((a, b) => a.time - b.time)
    .toReversed();

/** Returns the other member of a conversation, who may have left the club. */
function partner({ store, origin }: Received, id: number) {
  // If the member has left, the name and the business fields become null, and the conversation can
  // still be shown. An empty portrait becomes null as well.
  const other = store.of(membersSeed).byId(id);
  const business = other && businessOf(store, other);
  return {
    name: other?.name ?? null,
    image_url: other && (portrait(origin, other) || null),
    business_id: business?.id ?? null,
    customer_business_id: business?.id ?? null,
    customer_business_name: business?.name ?? null,
  };
}

/**
 * The signed-in member is always one of the pair looked for, so this finds none but their own
 * conversations.
 */
const found = ({ store, member, values }: Received) =>
  store.of(chatSeed).between(member!.id, partnerIn(values.thread_id));

/** The title that the app gives to every enquiry to a business. */
const FIXED_TITLE = 'New Enquiry';

const NOT_YOURS = 'This discussion isn’t yours.';

export const handlers: Handlers = {
  getThreadListing(received) {
    const { lang, member } = received;
    const { id: own } = member!;
    const threads = received.store.of(chatSeed).of(own);
    const records = threads.map((thread) => {
      // The inner member is an id and hides the record of the same name outside. The search relies
      // on the conversation having a second member.
      const other = thread.members.find((member) => member !== own)!;
      const messages = arrived(thread);
      // Messages are newest first, so the first one is the latest. It is undefined if none has
      // arrived yet.
      const [last] = messages;
      return {
        id: threadWith(other),
        title: thread.title === FIXED_TITLE ? textIn(lang, FIXED_TITLE) : thread.title,
        ...partner(received, other),
        unread_count: messages.filter(({ from, isRead }) => from !== own && !isRead).length,
        last_message: last && { message: last.text, timestamp: last.time },
      };
    });
    // Threads with the latest message come first. One without a message counts as time 0 and goes
    // last: times 1000, none and 3000 become 3000, 1000, none.
    return listed(records.toSorted((a, b) => (b.last_message?.timestamp ?? 0) - (a.last_message?.timestamp ?? 0)));
  },

  getThreadMessages(received) {
    const thread = found(received);
    if (!thread) return refuse(NOT_YOURS);
    const messages = arrived(thread);
    // arrived returns a new array of the same message objects, so this changes the stored ones.
    // One's own messages stay as they are, since their flag tells whether the other member has
    // read them, and a message still to come stays unread.
    for (const message of messages) message.isRead ||= message.from !== received.member!.id;
    return ok({
      ...partner(received, partnerIn(received.values.thread_id)),
      messages: messages.map(({ from, text, picture, time }) => ({
        posted_by: from,
        message: text,
        image_file_fullurl: fileUrl(received.origin, picture ?? null),
        timestamp: time,
      })),
    });
  },

  sendEnquiryMessage(received) {
    const { store, member, values } = received;
    const thread = found(received);
    if (!thread) return refuse(NOT_YOURS);
    if (thread.isClosed) return refuse('This enquiry is closed.');
    const other = partnerIn(values.thread_id);
    // A conversation outlasts a member who leaves, so finding the thread doesn't prove that
    // somebody is there to read it.
    const addressee = store.of(membersSeed).byId(other);
    if (!addressee) return refuse('This member is no longer there.');
    if (addressee.blocked.includes(member!.id)) return refuse('This member takes no messages from you.');
    // write is taken off its object and called without it, so it must not depend on "this".
    const { write } = store.of(chatSeed);
    write(member!.id, other, text(values.message));
    // The answer is stored within the same request but dated later by wait. Until its time has
    // come, arrived keeps it out of the thread and out of the unread count.
    if (other === IMRAN) write(IMRAN, member!.id, 'Thank you, I’ll see to it.', { wait: 3000 });
    return said('Your message has been sent.');
  },
};
