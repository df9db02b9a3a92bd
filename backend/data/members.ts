import type { Received, Served } from '../call';
import { drawn, fileUrl, pictureUrl } from '../pictures';
import type { Store } from '../store';
import { directorySeed } from './directory';
import { categoryNames, type Entity } from './entities';
import { type Member, makeMember, people } from './people';

const newcomer = {
  name: '',
  phone: '',
  email: '',
  password: '',
  gender: 0,
  picture: '',
  is_user_verified: '0',
  user_approval_required: '1',
} as const;

const owners = directorySeed().businesses.flatMap(({ id: runs, user, mobile, city, state, pincode }) =>
  !user || people.some(({ id }) => id === user.id)
    ? []
    : makeMember({ ...user, phone: mobile!, gender: 0, runs, city, district: city, state, pincode, location_id: 0 }),
);

/** All members, and who is signed in. */
export function membersSeed() {
  const members = structuredClone([...people, ...owners]);
  let lastId = Math.max(...members.map(({ id }) => id));
  const byId = (id: unknown) => members.find((member) => member.id === Number(id)) ?? null;
  const ended = new Set<string>();
  return {
    members,
    byId,
    find: (phone: unknown, countryCode: unknown = '+91') =>
      members.find((member) => member.phone === phone && member.country_code === countryCode) ?? null,
    findSocial: (account: string) => members.find(({ social }) => social.includes(account)) ?? null,
    /** Adds a new member, who isn't verified yet. Their profile only has what is in `told`. */
    join(told: Partial<Member>): Member {
      lastId += 1;
      const member = makeMember({ ...newcomer, created_at: new Date().toISOString(), ...told, id: lastId });
      members.push(member);
      return member;
    },
    /** Removes a member. Their login tokens end with that: each begins with the member's id, which nobody else gets. */
    remove: (member: Member) => void members.splice(members.indexOf(member), 1),
    /**
     * Returns a login token. It begins with the member's id, so that members stay signed in when this server restarts.
     */
    signIn: (member: Member) => `${member.id}.${crypto.randomUUID()}`,
    signOut: (token: string) => void ended.add(token),
    byToken: (token: string) => (ended.has(token) ? null : byId(token.split('.')[0])),
  };
}

/** Whether the member with this id has blocked the one who asks. */
export const hasBlocked = ({ store, member }: Received, id: number | null): boolean =>
  member !== null && (store.of(membersSeed).byId(id)?.blocked.includes(member.id) ?? false);

export const businessOf = (store: Store, { runs }: Member): Entity | null => store.of(directorySeed).find(runs);

export const portrait = (origin: string, { picture, name }: Pick<Member, 'picture' | 'name'>): string =>
  picture === '' ? '' : origin + (picture ?? drawn('person', name));

/** Returns a member as posts and groups name them, with their business. Null if they have left the club. */
export function userRecord({ store, origin, lang }: Served, id: number | null) {
  const member = store.of(membersSeed).byId(id);
  if (!member) return null;
  const business = businessOf(store, member);
  return {
    id: member.id,
    name: member.name,
    profile_pic: portrait(origin, member),
    profile_url: portrait(origin, member),
    singlebusiness: business && {
      id: business.id,
      name: business.name,
      user_id: member.id,
      business_slug: business.business_slug,
      business_logo: business.logo,
      categories: categoryNames(business, lang),
      business_logo_url: fileUrl(origin, business.logo),
    },
  };
}

/**
 * Returns the address of a member's own picture. It has to contain "original": otherwise the app takes it for a
 * placeholder, and asks for a better one.
 */
function ownPicture(origin: string, member: Member): string {
  const address = portrait(origin, member);
  return address === '' || address.includes('original') ? address : `${address}?size=original`;
}

/** Returns a member's profile as everybody gets it. */
export function profileOf({ store, origin }: Served, member: Member): Record<string, unknown> {
  const { password, picture, social, runs, shown, blocked, ...told } = member;
  const business = businessOf(store, member);
  return {
    ...told,
    location_id: member.location_id || null,
    work_company: member.work_company ?? business?.name ?? '',
    status: 1,
    business_id: business?.id ?? null,
    business_name: business?.name ?? null,
    business_email: business?.email ?? null,
    business_slug: business?.business_slug ?? null,
    business_approved: business && String(business.approved),
    membership_type: business?.isPremium ? 'Gold' : null,
    membership_type_icon: business?.isPremium ? pictureUrl(origin, 'badge', 'Premium') : null,
    profile_pic_thumbnail: portrait(origin, member),
    profile_pic_original: portrait(origin, member),
    profile_url: ownPicture(origin, member),
  };
}

/** Returns a profile as its owner gets it: it also tells how they sign in with other providers. */
export const ownProfileOf = (served: Served, member: Member): Record<string, unknown> => ({
  ...profileOf(served, member),
  ...Object.fromEntries(
    member.social
      .map((account) => account.split(':'))
      .flatMap(([provider, id]) => [
        [`${provider}_id`, id],
        [`${provider}_token`, `sample-${id}`],
      ]),
  ),
});
