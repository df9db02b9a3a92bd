/*
 * Takes requests to the club's office and keeps them in two lists in the store. Before adding an
 * entry, a handler looks through its list, so a member can claim a business once and ask to
 * represent the club once. A contact message is only answered and a language only checked: neither
 * is stored here.
 */
import { type Handlers, ok, refuse, said } from '../call';
import { directorySeed } from '../data/directory';

/** Requests to the club's office: to get one's own business, and to represent the club. */
export function claimsSeed() {
  // The lists start empty and are filled in place by the handlers, so later requests see earlier
  // entries. The casts give the empty arrays their element types.
  return {
    claims: [] as { member: number; entity: string; document: string; size: number }[],
    representatives: [] as { member: number; comment: string }[],
  };
}

export const handlers: Handlers = {
  claimEntity({ store, member, values, files }) {
    const { claims } = store.of(claimsSeed);
    // The id is made a text before it is stored and compared, so the strict comparison below finds
    // a repeated claim even if the id arrives as a number.
    const entity = String(values.entity_id);
    const document = files.document?.[0];
    if (!store.of(directorySeed).find(entity)) return refuse('This business is no longer there.');
    if (!document) return refuse('Please add a document.');
    // Both parts have to match: the same member may claim another business, and another member may
    // claim this one.
    if (claims.some((claim) => claim.member === member!.id && claim.entity === entity)) {
      return refuse('You have already claimed this business. The club is checking your document.');
    }
    // Of the document, only the name and the size are kept.
    claims.push({ member: member!.id, entity, document: document.name, size: document.size });
    return said('Your claim has been sent. The club will check your document soon.');
  },

  'API.addAgentRequest'({ store, member, values }) {
    const { representatives } = store.of(claimsSeed);
    if (representatives.some((request) => request.member === member!.id)) {
      return refuse('You have already sent a request. The club will answer it soon.');
    }
    representatives.push({ member: member!.id, comment: String(values.comment) });
    return ok();
  },

  'API.contactUs': () => said('Thank you. The club will answer you soon.'),

  // The language has to be one of the four codes exactly: 'hi' is accepted, 'HI' is refused.
  updatelanguage: ({ values }) =>
    ['en', 'hi', 'gu', 'zv'].includes(String(values.language)) ? ok() : refuse('This language is unknown.'),
};
