/*
 * Shows members their own profile and those of others, and saves what they change in theirs. A
 * save first picks the values that members may change, then checks that e-mail and number are
 * free, and only then writes to the stored member, so a refused request changes nothing. Requests
 * that change the profile or the picture answer with the whole updated profile.
 */
import { type Handlers, ok, type Received, refuse, said } from '../call';
import { hasBlocked, membersSeed, ownProfileOf, profileOf } from '../data/members';
import type { Member } from '../data/people';
import { uploadsSeed } from '../files';
import { same, text } from '../values';

/**
 * The literal types from "as const" let told name exactly these fields in its result. A key added
 * here is overwritten with the text from the request on every save.
 */
const TEXTS = [
  ...(['name', 'email', 'country_code', 'phone', 'dob', 'designation', 'work_company', 'education'] as const),
  ...(['associated_orgs', 'interest', 'blood_group', 'city', 'state', 'district', 'country', 'pincode'] as const),
];
/**
 * Only the text "1" counts as on. Anything else, such as "true" or a missing value, becomes 0.
 */
const bit = (value: unknown) => (text(value) === '1' ? 1 : 0);

/**
 * Returns the values of a profile that members can change. The app sends the others, too, but these stay as they are.
 */
const told = ({ values }: Received) => ({
  ...(Object.fromEntries(TEXTS.map((key) => [key, text(values[key]).trim()])) as Pick<Member, (typeof TEXTS)[number]>),
  gender: (Number(values.gender) || 0) as Member['gender'],
  location_id: Number(values.location_id) || 0,
  notification: bit(values.notification),
  looking_for_job: bit(values.looking_for_job),
  is_blood_donor: bit(values.is_blood_donor),
  is_hiring: bit(values.is_hiring),
});

export const handlers: Handlers = {
  getProfile: (received) => ok(ownProfileOf(received, received.member!)),

  getVisitorProfile(received) {
    const found = received.store.of(membersSeed).byId(received.values.user_id);
    // Somebody who has been blocked gets the same answer as for a missing member, so they can't
    // tell the two apart.
    if (!found || hasBlocked(received, found.id)) return refuse('This member is no longer there.');
    if (found === received.member) return ok(ownProfileOf(received, found));
    return ok({ ...profileOf(received, found), is_blocked: received.member!.blocked.includes(found.id) });
  },

  saveProfile(received) {
    const { store } = received;
    const member = received.member!;
    const profile = told(received);
    // Without leaving out the member, saving an unchanged e-mail or number would be refused as a
    // duplicate of their own.
    const others = store.of(membersSeed).members.filter((one) => one !== member);
    // A number is only the same together with its country code, so equal digits under +91 and +1
    // may belong to two members.
    const isSameNumber = ({ phone, country_code }: Pick<Member, 'phone' | 'country_code'>) =>
      phone === profile.phone && country_code === profile.country_code;
    // An empty e-mail isn't compared, so several members can do without one. The same holds for
    // the number below.
    if (profile.email !== '' && others.some(({ email }) => same(email, profile.email))) {
      return refuse('This e-mail belongs to another member.');
    }
    if (profile.phone !== '' && others.some(isSameNumber)) return refuse('This number belongs to another member.');
    // This must come before Object.assign, as it compares the stored number with the new one.
    // Afterwards the two would be equal, and a new number would keep the proof of the old one.
    const is_verified_phone = isSameNumber(member) ? member.is_verified_phone : '0';
    Object.assign(member, profile, { is_verified_phone });
    return said('Your profile has been saved.', ownProfileOf(received, member));
  },

  requestVerification({ member, values }) {
    if (!values.pincode) return refuse('Please complete your address first.');
    member!.is_user_verified = '1';
    return said('Your request has been sent. The club will verify your profile soon.');
  },

  saveProfilePicture(received) {
    const { store, member, files } = received;
    member!.picture = store.of(uploadsSeed).keep(files.profile_pic![0]!);
    return said('Your picture has been saved.', ownProfileOf(received, member!));
  },
};
