/*
 * Answers requests about a member's own account, from joining and signing in to proving a number,
 * changing the password and leaving. Members and codes live in the store, so a code that one
 * request sends can be checked by a later one. Password login, provider login and registration all
 * end in signedIn, which issues the login token. Where a code is spent, that comes after the
 * check, so a wrong guess doesn't use it up. A request that can't be met gets a refusal as its
 * reply.
 */
import { type Handlers, ok, type Received, refuse, said } from '../call';
import { codesSeed } from '../data/codes';
import { directorySeed } from '../data/directory';
import { type Group, groupsSeed } from '../data/groups';
import { businessOf, membersSeed, ownProfileOf } from '../data/members';
import type { Member } from '../data/people';
import { pictureUrl } from '../pictures';
import { textIn } from '../texts';

/**
 * Each row holds the English name, the dialling code and the code that selects the flag. The name
 * is translated when the list is requested, so it has to be the wording that textIn is asked for.
 */
const countries = [
  ['India', '+91', 'IN'],
  ['United States', '+1', 'US'],
  ['United Kingdom', '+44', 'GB'],
  ['United Arab Emirates', '+971', 'AE'],
  ['Kenya', '+254', 'KE'],
] as const;

/** Signs a member in, and returns the reply with their profile and login token. */
function signedIn(received: Received, member: Member) {
  const loginToken = received.store.of(membersSeed).signIn(member);
  // The reply has to be built before first_login is cleared below. Spreading copies the profile's
  // values at this moment, so the later change to the member doesn't reach the reply.
  const reply = ok({ ...ownProfileOf(received, member), loginToken });
  // Only the first sign-in says that it is the first.
  member.first_login = 0;
  return reply;
}

/**
 * Ids of special sample accounts at sign-in providers: one is closed, the other first has to verify a mobile number.
 * Any other account can join.
 */
export const CLOSED_ACCOUNT = { id: 'closed', phone: '9876500009' };
export const UNPROVEN_ACCOUNT = { id: 'unproven' };

/**
 * The closed account's number counts in either field, because social_id can carry a phone number
 * too. A request with social_id '9876500009' and no phone is therefore closed as well.
 */
const isClosed = ({ social_id, phone }: Received['values']) =>
  social_id === CLOSED_ACCOUNT.id || social_id === CLOSED_ACCOUNT.phone || phone === CLOSED_ACCOUNT.phone;

/**
 * Returns the member who signs in with a provider, or null. Truecaller knows people by their number, the others by an
 * id.
 */
function findAccount({ store, values }: Received, phone: unknown): Member | null {
  const members = store.of(membersSeed);
  const { social_type, social_id } = values;
  // The key joins provider and id: type 'google' with id '42' is looked up as 'google:42'.
  // socialLogin stores the same form in social when somebody joins, so both places have to change
  // together.
  return social_type === 'truecaller' ? members.find(phone) : members.findSocial(`${social_type}:${social_id}`);
}

/** Returns what a new member tells about themselves, under the names of the profile. */
function told({ name, phone, country_code, gender, isVarnak, ...place }: Received['values']): Partial<Member> {
  // Whatever the parameter list doesn't name ends up in place, and a key that wasn't sent becomes
  // an empty text. Of the numbers below, a missing gender or location_id becomes 0, but a missing
  // isVarnak becomes 1: it converts to NaN, which isn't 0, and only a value that converts to 0,
  // such as '0', gives 0.
  const text = (key: string) => String(place[key] ?? '');
  return {
    name: String(name ?? ''),
    phone: String(phone ?? ''),
    country_code: String(country_code),
    gender: (Number(gender) || 0) as Member['gender'],
    isVarnak: Number(isVarnak) === 0 ? 0 : 1,
    location_id: Number(place.location_id) || 0,
    country: text('country'),
    state: text('state'),
    district: text('district'),
    city: text('city'),
    pincode: text('pincode'),
  };
}

const WRONG_CODE = 'This code is wrong. Please check the text message.';

export const handlers: Handlers = {
  getCountryCode: ({ origin, lang }) =>
    ok(
      countries.map(([country_name, country_code, iso]) => ({
        country_name: textIn(lang, country_name),
        country_code,
        country_flag: pictureUrl(origin, 'flag', iso),
      })),
    ),

  login(received) {
    const { username, password, country_code } = received.values;
    const member = received.store.of(membersSeed).find(username, country_code);
    // An unknown number and a wrong password share one message, so this reply doesn't tell which
    // of the two was wrong.
    if (!member || member.password !== password) return refuse('The mobile number or the password is wrong.');
    return signedIn(received, member);
  },

  checkUserExists(received) {
    const { values } = received;
    // A closed account is reported here like an existing one, with its fixed number. The refusal
    // comes from socialLogin, which makes the same check.
    if (isClosed(values)) return ok({ country_code: '+91', phone: CLOSED_ACCOUNT.phone });
    // The number to look up for Truecaller is taken from social_id here, while socialLogin passes
    // phone. For the other providers findAccount ignores this argument.
    const member = findAccount(received, values.social_id);
    if (!member) return refuse('This account is new here.');
    return ok({ country_code: member.country_code, phone: member.phone });
  },

  socialLogin(received) {
    const { values, store } = received;
    const { phone, country_code, social_type, social_id, email } = values;
    // This comes before the lookup, so a closed account can neither sign in nor join anew.
    if (isClosed(values)) return refuse('This account has been closed. Please write to the club.');
    const known = findAccount(received, phone);
    if (known) return signedIn(received, known);

    const members = store.of(membersSeed);
    const isProven = store.of(codesSeed).isProven(phone, country_code);
    // The provider account is unknown at this point, but its number may belong to a member who
    // joined another way. Status 2 keeps a second account with the same number from being made.
    if (phone && members.find(phone, country_code)) {
      return { status: 2, message: 'This mobile number has an account already. Please sign in with it.' };
    }
    if (phone && social_id === UNPROVEN_ACCOUNT.id && !isProven) {
      return { status: 10, message: 'Please verify your mobile number.' };
    }
    // The whole condition with || is evaluated before the choice, so either a proven number or
    // Truecaller gives '1'. The flag is a text, as in register and verifyUserPhone.
    const is_verified_phone = isProven || social_type === 'truecaller' ? '1' : '0';
    // Truecaller members get no provider key, since findAccount finds them by their number. A key
    // stored for them would never be looked up.
    const social = social_type === 'truecaller' ? [] : [`${social_type}:${social_id}`];
    return signedIn(received, members.join({ ...told(values), email: String(email), social, is_verified_phone }));
  },

  sendRegisterOTP({ values, store }) {
    const { phone, country_code } = values;
    // This is checked before sending, so that no code goes out for a number that can't be
    // registered anyway.
    if (store.of(membersSeed).find(phone, country_code)) {
      return refuse('This mobile number has an account already. Please sign in.');
    }
    store.of(codesSeed).send(phone, country_code);
    return said('The code is on its way.');
  },

  register(received) {
    const { values, store } = received;
    const { phone, country_code, otp, password, is_verified_phone } = values;
    const members = store.of(membersSeed);
    const codes = store.of(codesSeed);
    // sendRegisterOTP has asked this already, but another request may have taken the number in the
    // meantime.
    if (members.find(phone, country_code)) return refuse('This mobile number has an account already. Please sign in.');
    // Only a request that says the number is verified has to bring the right code. With another
    // value the member joins without one, and that value is kept in the profile.
    if (is_verified_phone === '1') {
      if (!codes.isRight(phone, country_code, otp)) return refuse(WRONG_CODE);
      codes.spend(phone, country_code);
    }
    const own = { password: String(password), is_verified_phone: String(is_verified_phone) };
    // The message comes after the spread, so it wins over one that the sign-in reply might have.
    return { ...signedIn(received, members.join({ ...told(values), ...own })), message: 'Welcome to the club!' };
  },

  sendOtPandVerifyOTP({ values, store }) {
    const { phone, country_code, otp } = values;
    const codes = store.of(codesSeed);
    // One request name serves both steps: without a code it sends one, and with a code it checks
    // it.
    if (!otp) {
      codes.send(phone, country_code);
      return said('The code is on its way.');
    }
    if (!codes.isRight(phone, country_code, otp)) return refuse(WRONG_CODE);
    codes.spend(phone, country_code);
    return said('Your mobile number is verified.');
  },

  /** Checks the code for the number in the member's profile. */
  verifyUserPhone({ values, store, member }) {
    const { phone, country_code, otp } = values;
    const codes = store.of(codesSeed);
    // The flag set at the end belongs to the number in the profile, so no other number may be
    // verified here. The comparison is strict, and the country code has to match in its written
    // form: '91' doesn't equal '+91'.
    if (member!.phone !== phone || member!.country_code !== country_code)
      return refuse('Please save this number first.');
    if (!otp) {
      codes.send(phone, country_code);
      return said('The code is on its way.');
    }
    if (!codes.isRight(phone, country_code, otp)) return refuse(WRONG_CODE);
    codes.spend(phone, country_code);
    member!.is_verified_phone = '1';
    return said('Your mobile number is verified.');
  },

  resetpasswordrequest({ values, store }) {
    const { phone, country_code } = values;
    if (!store.of(membersSeed).find(phone, country_code)) return refuse('This mobile number has no account.');
    store.of(codesSeed).send(phone, country_code);
    return said('The code is on its way.', {});
  },

  resetpasswordrequestconfirm({ values, store }) {
    const { phone, country_code, reset_password_otp } = values;
    // The code is checked but not spent, because resetpassword gets the same code again along with
    // the new password and checks it once more.
    if (!store.of(codesSeed).isRight(phone, country_code, reset_password_otp)) return refuse(WRONG_CODE);
    return said('Please choose a new password.', {});
  },

  resetpassword({ values, store }) {
    const { phone, country_code, reset_password_otp, password } = values;
    const codes = store.of(codesSeed);
    const member = store.of(membersSeed).find(phone, country_code);
    if (!member || !codes.isRight(phone, country_code, reset_password_otp)) {
      // The code was right a moment ago: another phone has used it since, or asked for a new one.
      return refuse('This code is no longer valid. Please go back and ask for a new one.');
    }
    // Spending the code together with the change ties one code to one new password.
    codes.spend(phone, country_code);
    member.password = String(password);
    return said('Your password has been changed. Please sign in with it.', {});
  },

  changePassword({ member, values }) {
    if (member!.password !== values.oldPassword) return refuse('The current password is wrong.');
    member!.password = String(values.newPassword);
    return said('Your password has been changed.');
  },

  /** Deletes the member's account, and their business. Their posts and likes stay, without their name. */
  deleteAccount({ store, member }) {
    const { groups } = store.of(groupsSeed);
    const { businesses, others } = store.of(directorySeed);
    const { id } = member!;
    // Groups that wait for the club's approval don't count: nobody can ask the club to delete those, and it decides
    // about them anyway.
    const isKept = ({ creator, isApproved, deleteReason }: Group) =>
      creator === id && isApproved && deleteReason === '';
    // This comes before the first change, so a refusal leaves all data as it was. An approved
    // group with an empty deleteReason blocks the deletion, while one that already has a reason
    // doesn't.
    if (groups.some(isKept)) {
      return refuse('Please ask the club to delete your groups first: choose “Delete Group” in the menu of each.');
    }
    // Members and requests of groups and reviews of entities all carry the member's id under the
    // same name, so one filter serves the three lists.
    const isOthers = (one: { member: number }) => one.member !== id;
    for (const group of groups) {
      group.members = group.members.filter(isOthers);
      group.requests = group.requests.filter(isOthers);
    }
    for (const entity of [...businesses, ...others]) entity.reviews = entity.reviews.filter(isOthers);
    // The business has to be found while the member still exists, as the lookup starts from the
    // member. It is cut out of the store's own array, and indexOf relies on businessOf returning
    // the very object in that array: for -1, splice would remove the last business.
    const business = businessOf(store, member!);
    if (business) businesses.splice(businesses.indexOf(business), 1);
    store.of(membersSeed).remove(member!);
    return said('Your account has been deleted.');
  },

  logout({ headers, store }) {
    // What follows 'Bearer ' is the token: 'Bearer abc' signs out 'abc'. The handler relies on the
    // header being there.
    store.of(membersSeed).signOut(headers.get('authorization')!.replace('Bearer ', ''));
    return ok();
  },
};
