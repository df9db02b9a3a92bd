/*
 * Lists, shows, hides and saves the documents of groups and businesses, and gives a member's card
 * in a group. Each handler works on the store that comes with the request. The owner number and
 * the type together tell whom a document belongs to, and isTheirs decides from them who may change
 * it. Stored documents go out through one function that shapes the reply, so lists and the detail
 * view agree.
 */
import { type Handlers, listed, ok, page, type Received, refuse, said } from '../call';
import { documentsSeed, type StoredDocument } from '../data/documents';
import { groupsSeed, isAmong, roleOf } from '../data/groups';
import { businessOf, userRecord } from '../data/members';
import { uploadsSeed } from '../files';
import { same, text } from '../values';
import { onGroup } from './groups';

/**
 * Takes the part after the last slash and undoes its percent-encoding: "/files/a%20b.png" gives "a
 * b.png". A path without a slash is used whole, since split gives at least one part.
 */
const fileName = (path: string) => decodeURIComponent(path.split('/').at(-1)!);

/**
 * Stored paths have no origin, so the full addresses are put together for each request. The style
 * comes last, so its keys win over equal ones above.
 */
const record = ({ origin }: Received, document: StoredDocument) => ({
  id: document.id,
  doc_name: document.name,
  document_type: document.kind,
  template_subtype: document.subtype,
  type: document.type,
  description: document.description || null,
  visibility: document.isVisible ? '1' : '0',
  front_image: fileName(document.front),
  back_image: fileName(document.back),
  front_full_url: origin + document.front,
  back_full_url: origin + document.back,
  ...document.style,
});

type Owned = Pick<StoredDocument, 'owner' | 'type'>;

/**
 * The owner number is looked up among groups only if the type is "group". A business with the same
 * number is thus not taken for a group.
 */
const groupOf = ({ store, member }: Received, { owner, type }: Owned) =>
  type === 'group' ? store.of(groupsSeed).find(owner, member!) : null;

/** Whether the member who asks may add and hide these documents. */
function isTheirs(received: Received, owned: Owned): boolean {
  const { store, member } = received;
  // A member without a business gives undefined here, which equals no owner number.
  if (owned.type === 'business') return businessOf(store, member!)?.id === owned.owner;
  return groupOf(received, owned)?.creator === member!.id;
}

const NOT_THEIRS = 'Only who made the group or owns the business can change its documents.';

export const handlers: Handlers = {
  getBusinessDoc(received) {
    const { store, values } = received;
    // An empty text lets everything through.
    const fits = (wanted: unknown, value: string | null) => !wanted || wanted === value;
    // business_id also carries the number of a group when the type is "group". A request without
    // it gives NaN, which equals no owner, so the list is empty.
    const found = store
      .of(documentsSeed)
      .documents.filter(
        ({ owner, type, kind, subtype, category }) =>
          owner === Number(values.business_id) &&
          fits(values.type, type) &&
          fits(values.document_type, kind) &&
          fits(values.template_subtype, subtype) &&
          fits(values.document_category, category),
      );
    // The app's card screens take the last template for the newest. Lists of documents begin with the newest.
    if (values.document_type === '') found.reverse();
    // The filter made a new array, so the reversal leaves the stored order alone. Paging has to
    // come after it, or only the documents within a page would change places.
    const { items, ...counts } = page(found, values.page, Number(values.limit));
    return listed(
      items.map((document) => record(received, document)),
      counts,
    );
  },
  // The other handler filters by category already, so this name passes the request on unchanged.
  getBusinessDocByCategory: (received) => handlers.getBusinessDoc!(received),

  getBusinessDocDetail(received) {
    const document = received.store.of(documentsSeed).find(received.values.doc_id);
    if (!document) return refuse('This document is no longer there.');
    // Someone who may change a hidden document can still open it.
    if (!document.isVisible && !isTheirs(received, document)) return refuse('This document isn’t shown to others.');
    // This is null for a business's document, and both flags below then become 0.
    const group = groupOf(received, document);
    return ok({
      ...record(received, document),
      is_private_group: Number(group?.visibility === 'Private'),
      is_joined_group: Number(group !== null && isAmong(group.members, received.member!)),
    });
  },

  editBusinessDoc(received) {
    const document = received.store.of(documentsSeed).find(received.values.id);
    if (!document) return refuse('This document is no longer there.');
    if (!isTheirs(received, document)) return refuse(NOT_THEIRS);
    // Any value but the text "1" hides the document. The found object is changed in place, with no
    // call to save it afterwards.
    document.isVisible = received.values.visibility === '1';
    return said(document.isVisible ? 'Others can see this document now.' : 'This document is hidden from others now.');
  },

  'API.saveBusinessDoc'(received) {
    const { store, values, files } = received;
    /** Returns a value of the new document. The keys have numbers, but a request brings only one document. */
    const sent = <T>(parts: Record<string, T>, name: string): T | undefined =>
      parts[Object.keys(parts).find((key) => key.endsWith(`][${name}]`)) ?? ''];
    const front = sent(files, 'front_image')?.[0];
    const back = sent(files, 'back_image')?.[0];
    // Only the end of a key counts: "x[0][doc_name]" ends with "][doc_name]", whatever the number
    // before it. The name is trimmed before it is compared and stored.
    const name = text(sent(values, 'doc_name')).trim();
    const subtype = text(sent(values, 'template_subtype'));
    // Any type but "business" counts as a group's, so isTheirs has just two cases to judge.
    const owned: Owned = { owner: Number(values.business_id), type: values.type === 'business' ? 'business' : 'group' };
    const { documents, add } = store.of(documentsSeed);
    if (!isTheirs(received, owned)) return refuse(NOT_THEIRS);
    if (!front || !back) return refuse('Please add a picture and a file.');
    // Names clash only within one owner, type and subtype. The type is needed because a group and
    // a business can have the same number.
    const isNamesake = (other: StoredDocument) =>
      other.owner === owned.owner && other.type === owned.type && other.subtype === subtype && same(other.name, name);
    // Templates may have the same name: their pictures tell them apart.
    if (subtype === 'business' && documents.some(isNamesake)) {
      return refuse('A document of this name exists already.');
    }
    // Files are kept only after the last refusal, so a refused request leaves no uploads behind.
    const { keep } = store.of(uploadsSeed);
    // The visibility may come with the document or beside it. The document's own value wins even
    // if it is empty, because ?? passes over only null and undefined.
    add({
      ...owned,
      subtype,
      name,
      description: text(sent(values, 'description')),
      isVisible: text(sent(values, 'visibility') ?? values.visibility) === '1',
      front: keep(front),
      back: keep(back),
    });
    return said('The document has been saved.');
  },

  getGroupUserIdCard: onGroup((group, received) => {
    const { origin, member } = received;
    // The role below needs the member's entry in the group, so outsiders have to be turned away
    // first.
    if (!isAmong(group.members, member!)) return refuse('Only members have a card of this group.');
    // The business is taken out of the user, so the card names it only in business_id and
    // business_name. Both are null for a member without one.
    const { singlebusiness, ...user } = userRecord(received, member!.id)!;
    const { city, state, district, country } = member!;
    return ok({
      role_name: roleOf(group, group.members.find((one) => one.member === member!.id)!),
      user_qr_code: null,
      business_id: singlebusiness?.id ?? null,
      business_name: singlebusiness?.name ?? null,
      user: { ...user, city, state, district, country },
      site: {
        id: group.id,
        name: group.name,
        description: group.description,
        logo: group.logo && origin + group.logo,
      },
    });
  }),
};
