import { type Handlers, ok, type Received, refuse } from '../call';
import { pictureUrl } from '../pictures';
import { type Member, membersSeed } from './members';

const countries = [
  ['India', '+91', 'IN'],
  ['United States', '+1', 'US'],
  ['United Kingdom', '+44', 'GB'],
  ['United Arab Emirates', '+971', 'AE'],
  ['Kenya', '+254', 'KE'],
] as const;

export const portrait = (origin: string, member: Member): string =>
  member.picture ?? pictureUrl(origin, 'person', member.name);

/** A member's record as sign-ins and profile requests carry it. */
export function memberRecord(origin: string, member: Member): Record<string, unknown> {
  const { business, password, picture, social, ...own } = member;
  return {
    ...own,
    isVarnak: 1,
    notification: 1,
    status: 1,
    business_id: business?.id ?? null,
    business_name: business?.name ?? null,
    business_slug: business?.slug ?? null,
    business_approved: business?.approved ?? null,
    membership_type: business ? 'Gold' : null,
    membership_type_icon: null,
    profile_pic_thumbnail: portrait(origin, member),
    profile_pic_original: portrait(origin, member),
    profile_url: portrait(origin, member),
  };
}

/** The reply to an accepted sign-in. */
export function signedIn({ store, origin }: Pick<Received, 'store' | 'origin'>, member: Member) {
  const loginToken = store.of(membersSeed).signIn(member);
  return ok({ ...memberRecord(origin, member), loginToken });
}

export const accounts: Handlers = {
  getCountryCode: ({ origin }) =>
    ok(
      countries.map(([country_name, country_code, iso]) => ({
        country_name,
        country_code,
        country_flag: pictureUrl(origin, 'flag', iso),
      })),
    ),

  login(received) {
    const { username, password, country_code } = received.values;
    const member = received.store.of(membersSeed).find(username, country_code);
    if (!member || member.password !== password) return refuse('The mobile number or the password is wrong.');
    return signedIn(received, member);
  },

  changePassword({ member, values }) {
    if (member!.password !== values.oldPassword) return refuse('The current password is wrong.');
    member!.password = String(values.newPassword);
    member!.first_login = 0;
    return { status: 1, message: 'Your password has been changed.' };
  },

  logout({ headers, store }) {
    store.of(membersSeed).signOut(headers.get('authorization')!.replace('Bearer ', ''));
    return ok();
  },

  getProfile: ({ member, origin }) => ok(memberRecord(origin, member!)),

  requestVerification({ member }) {
    member!.is_user_verified = '1';
    return { status: 1, message: 'Your request has been sent. The club will verify your profile soon.' };
  },
};
