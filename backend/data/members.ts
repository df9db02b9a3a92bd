export interface Member {
  id: number;
  name: string;
  phone: string;
  country_code: string;
  email: string;
  password: string;
  /** 0 for those who didn't say. */
  gender: 0 | 1 | 2 | 3;
  dob: string;
  city: string;
  district: string;
  state: string;
  country: string;
  pincode: string;
  location_id: number;
  blood_group: string;
  created_at: string;
  /** The club member who made this account; the first sign-in then asks for a password of one's own. */
  created_by: number | null;
  first_login: 0 | 1;
  is_user_verified: string;
  user_approval_required: string;
  is_verified_phone: string;
  business: { id: number; name: string; slug: string; approved: string } | null;
  /** A picture that the member uploaded; null for the drawn portrait, and empty for who has none yet. */
  picture: string | null;
  /** Ids with sign-in providers, such as "google:1089". */
  social: string[];
  /** Whether they belong to the community, as everybody does who doesn't say otherwise. */
  isVarnak?: 0 | 1;
}

const home = {
  country_code: '+91',
  district: 'Ahmedabad',
  state: 'Gujarat',
  country: 'India',
  city: 'Ahmedabad',
  pincode: '380001',
  location_id: 1,
};
const usual = {
  ...home,
  password: 'member123',
  created_at: '2021-03-14T09:12:00.000000Z',
  created_by: null,
  first_login: 0 as const,
  is_user_verified: '2',
  user_approval_required: '0',
  is_verified_phone: '1',
  business: null,
  picture: null,
  social: [],
};
const newcomer = {
  name: '',
  phone: '',
  email: '',
  password: '',
  gender: 0 as const,
  dob: '',
  blood_group: '',
  picture: '',
  is_user_verified: '0',
  user_approval_required: '1',
};

const people: Member[] = [
  {
    ...usual,
    id: 1,
    name: 'Asha Patel',
    phone: '9876543210',
    email: 'asha@example.com',
    gender: 2,
    dob: '1986-05-07',
    blood_group: 'B+',
    business: { id: 1, name: 'Patel Handlooms', slug: 'patel-handlooms', approved: '1' },
    social: ['google:asha', 'apple:asha'],
  },
  {
    ...usual,
    id: 2,
    name: 'Rohan Mehta',
    phone: '9876543211',
    email: 'rohan@example.com',
    gender: 1,
    dob: '1993-11-21',
    blood_group: 'O+',
  },
  {
    ...usual,
    id: 3,
    name: 'Meera Joshi',
    phone: '9876543212',
    email: 'meera@example.com',
    gender: 2,
    dob: '0000-00-00',
    blood_group: '',
    created_by: 1,
    first_login: 1,
  },
  {
    ...usual,
    id: 4,
    name: 'Imran Shaikh',
    phone: '9876543213',
    email: 'imran@example.com',
    gender: 1,
    dob: '1979-08-30',
    blood_group: 'A+',
    is_user_verified: '0',
    user_approval_required: '1',
  },
];

/** Everybody with an account, and who is signed in. */
export function membersSeed() {
  const members = structuredClone(people);
  const ended = new Set<string>();
  return {
    members,
    find: (phone: unknown, countryCode: unknown = '+91') =>
      members.find((member) => member.phone === phone && member.country_code === countryCode) ?? null,
    findSocial: (account: string) => members.find(({ social }) => social.includes(account)) ?? null,
    /** Takes in a new member, who isn't verified yet and has only what they told. */
    join(told: Partial<Member>): Member {
      const id = Math.max(...members.map((member) => member.id)) + 1;
      const created_at = new Date().toISOString();
      const member = { ...usual, ...newcomer, created_at, ...told, id };
      members.push(member);
      return member;
    },
    /** A sample token names its member, so that a restart of this server signs nobody out. */
    signIn: (member: Member) => `${member.id}.${crypto.randomUUID()}`,
    signOut: (token: string) => void ended.add(token),
    byToken: (token: string) =>
      ended.has(token) ? null : (members.find(({ id }) => token.startsWith(`${id}.`)) ?? null),
  };
}
