/*
 * Serves the details and ratings of a business, place or person, and takes reviews and enquiries
 * for it. Handlers wrapped in about get the entity already found by its id, so they never run
 * without one. The request by slug does its own lookup and then shares the same details. Reviews
 * are kept on the entity itself, while an enquiry becomes a chat message to the member behind it.
 */
import { type Handlers, ok, type Received, type Reply, refuse, said } from '../call';
import { chatSeed } from '../data/chat';
import { directorySeed } from '../data/directory';
import type { Entity } from '../data/entities';
import { entityRecord, ratingRecord } from '../data/entityRecord';
import { membersSeed } from '../data/members';
import { text } from '../values';

/** Returns a handler for requests about a business, place or person. It refuses if there is none with the id. */
const about = (answer: (received: Received, entity: Entity) => Reply) => (received: Received) => {
  const entity = received.store.of(directorySeed).find(received.values.business_id);
  return entity ? answer(received, entity) : refuse('This business is no longer there.');
};

const details = (received: Received, entity: Entity) => ok(entityRecord(received, entity));
/**
 * Two request names share this handler. Its loadMore is fixed at 0, so the reply never announces a
 * further page.
 */
const ratings = about((received, entity) => ok(ratingRecord(received, entity), { loadMore: 0 }));

export const handlers: Handlers = {
  getBusinessDetails: about(details),
  getBusinessDetailsFromSlug(received) {
    const entity = received.store.of(directorySeed).findBySlug(received.values.business_slug);
    return entity ? details(received, entity) : refuse('This business is no longer there.');
  },

  getBusinessRatings: ratings,
  getBusinessRatingsForExtendedView: ratings,

  /** Adds the member's review, which replaces their earlier one. */
  addBusinessRating: about(({ store, member, values }, entity) => {
    // runs holds the id of the entity that the member runs, so it can be compared directly.
    if (member!.runs === entity.id) return refuse('You can’t review your own business.');
    // Stars are rounded to whole numbers: a rating of '4.4' is stored as 4, and '4.5' as 5.
    const review = {
      id: store.of(directorySeed).newId(),
      member: member!.id,
      stars: Math.round(Number(values.rating)),
      text: String(values.comment ?? ''),
      time: Date.now(),
    };
    // The new review goes first and the member's former one is left out, so each review added here
    // leaves the member with exactly one. If 3 and 5 have reviewed and 5 writes again, the order
    // becomes 5, 3.
    entity.reviews = [review, ...entity.reviews.filter((one) => one.member !== member!.id)];
    return said('Thank you for your review.');
  }),

  sendEnquiry: about(({ store, member, values }, { user }) => {
    // There is no owner if the entity has no user, or if that user is no longer a member. Both
    // cases get the same refusal.
    const owner = user && store.of(membersSeed).byId(user.id);
    if (!owner) return refuse('Nobody answers for this business yet.');
    // This has to come before the writing, so that nothing from a blocked member gets into the
    // chat.
    if (owner.blocked.includes(member!.id)) return refuse('This member takes no messages from you.');
    store.of(chatSeed).write(member!.id, owner.id, text(values.message), { title: text(values.title) });
    return said('Your enquiry has been sent.');
  }),
};
