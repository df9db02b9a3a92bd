/*
 * Answers the requests to save, read and delete the owners of a business. Saving and deleting run
 * inside `own`, which hands them the business to change, while reading looks through the owners of
 * all businesses. Adding and editing share one handler, and an owner's children and activities
 * arrive as JSON lists that are compared with the stored ones first. Saving and reading both shape
 * their reply in ownerRecord.
 */
import { type Handlers, ok, type Received, refuse, said } from '../call';
import { directorySeed } from '../data/directory';
import { makeOwner, type Owner } from '../data/entities';
import { fileUrl } from '../pictures';
import { text } from '../values';
import { kept, newId, own, type SentRow } from './ownBusiness';

/**
 * Returns an owner's children or activities after a change. Rows that weren't sent are removed, "add" adds one, and
 * "update" changes the one with this id.
 */
function familyOf<Row extends { id: number }>(received: Received, key: string, stored: Row[]): Row[] {
  const sent = JSON.parse(text(received.values[key])) as (SentRow & Row)[];
  // A row without "add" must match a stored id, or it is dropped. With rows 4 and 5 stored,
  // sending 4 as "update" and one "add" keeps 4, removes 5 and gives the new row an id from newId.
  return sent
    .filter(({ id, operation }) => operation === 'add' || stored.some((row) => row.id === Number(id)))
    .map(({ operation, ...row }) => ({ ...row, id: operation === 'add' ? newId(received) : Number(row.id) }) as Row);
}

const saveOwner = own((business, received) => {
  const { values, files, origin } = received;
  const stored = business.owners.find(({ id }) => id === Number(values.id));
  // An id that matches nothing is refused; only a request without an id adds an owner.
  if (values.id && !stored) return refuse('This owner is no longer there.');
  const [photo] = kept(received, files.photo);
  const owner = makeOwner({
    id: stored?.id ?? newId(received),
    full_name: text(values.full_name),
    email_id: text(values.email_id),
    country_code: text(values.country_code),
    mobile: text(values.mobile),
    designation: text(values.designation),
    dob: text(values.dob) || '0000-00-00',
    gender: Number(values.gender) || null,
    photo: photo?.path ?? stored?.photo ?? null,
    father_name: text(values.father_name),
    native_village: text(values.native_village),
    maternal_home: text(values.maternal_home),
    kul_gotra: text(values.kul_gotra),
    children: familyOf(received, 'children', stored?.children ?? []),
    social_activities: familyOf(received, 'social_activities', stored?.social_activities ?? []),
    social_profiles: JSON.parse(text(values.social_profiles)),
  });
  // An edited owner keeps its place in the list, and a new one goes to the end.
  business.owners = stored ? business.owners.map((one) => (one === stored ? owner : one)) : [...business.owners, owner];
  return said('The owner has been saved.', ownerRecord(origin, owner));
});

function ownerRecord(origin: string, { photo, ...owner }: Owner) {
  // An owner saved without a date of birth holds '0000-00-00', which gives no age.
  const age = owner.dob.startsWith('0000') ? null : new Date().getFullYear() - Number(owner.dob.slice(0, 4));
  return { ...owner, age, photo_thumbnail: fileUrl(origin, photo), photo_original: fileUrl(origin, photo) };
}

export const handlers: Handlers = {
  'API.addOwnerInfo': saveOwner,
  'API.editOwnerInfo': saveOwner,
  getOwnerInfo({ store, origin, values }) {
    const owners = store.of(directorySeed).businesses.flatMap((business) => business.owners);
    const owner = owners.find(({ id }) => id === Number(values.owner_id));
    return owner ? ok(ownerRecord(origin, owner)) : refuse('This owner is no longer there.');
  },
  deleteOwner: own((business, { values }) => {
    const others = business.owners.filter(({ id }) => id !== Number(values.owner_id));
    // An unknown id has to be caught first, or a business with one owner would answer it with the
    // rule about the last owner.
    if (others.length === business.owners.length) return refuse('This owner is no longer there.');
    if (others.length === 0) return refuse('A business needs at least one owner.');
    business.owners = others;
    return said('The owner has been removed.');
  }),
};
