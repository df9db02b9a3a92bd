/*
 * Lists the magazines page by page and shows a single one. The magazines are a fixed list that is
 * imported, not part of the store, and nothing here changes them.
 */
import { type Handlers, listed, ok, page, type Received, refuse } from '../call';
import { type Magazine, magazines } from '../data/magazines';
import { userRecord } from '../data/members';

/**
 * The paths give both the bare file names and, behind the origin, the full addresses. If the
 * author has no record, `created_by` is just as empty.
 */
function magazineRecord(received: Received, { id, name, author, created, cover, file }: Magazine) {
  const by = userRecord(received, author);
  return {
    id,
    user_id: author,
    application_id: 2,
    document_category: 'magazine',
    front_image: cover.split('/').at(-1),
    back_image: file.split('/').at(-1),
    doc_name: name,
    approved_status: 1,
    created_at: created,
    updated_at: created,
    front_full_url: received.origin + cover,
    back_full_url: received.origin + file,
    created_by: by && { id: by.id, name: by.name, application_id: 2, profile_url: by.profile_url },
  };
}

export const handlers: Handlers = {
  magazineList(received) {
    // `items` become the records; the counts beside them go into the reply unchanged.
    const { items, ...counts } = page(magazines, received.values.page);
    return listed(
      items.map((magazine) => magazineRecord(received, magazine)),
      counts,
    );
  },

  magazineDetail(received) {
    // The id may arrive as a text, and `===` would never match that with a number.
    const magazine = magazines.find(({ id }) => id === Number(received.values.magazine_id));
    return magazine ? ok(magazineRecord(received, magazine)) : refuse('This magazine is no longer there.');
  },
};
