import { allPlaces, type Place } from './places';

/** The parts of a profile that members can hide from others, by the keys of their switches. */
const PROFILE_SWITCHES = (
  'profile_picture email_visibility phone_number_visibility birthdate gender blood_group location designation ' +
  'company_visibility education_qualification associated_org_name associated_groups interests'
).split(' ');

/** The modules of the privacy settings, each with its switches. */
export const privacyModules = [
  { module: 'profile', setting_name: 'profile_visibility', switches: PROFILE_SWITCHES },
  { module: 'contact', setting_name: 'messages_from_members', switches: ['enquiries', 'birthday_greetings'] },
];

export interface Member {
  id: number;
  name: string;
  phone: string;
  country_code: string;
  email: string;
  password: string;
  /** 0 if the member didn't say. */
  gender: 0 | 1 | 2 | 3;
  dob: string;
  city: string;
  district: string;
  state: string;
  country: string;
  pincode: string;
  location_id: number;
  blood_group: string;
  is_blood_donor: 0 | 1;
  designation: string;
  /** The name of the company. Null for that of the member's own business. */
  work_company: string | null;
  education: string;
  interest: string;
  associated_orgs: string;
  notification: 0 | 1;
  looking_for_job: 0 | 1;
  is_hiring: 0 | 1;
  created_at: string;
  /** The member who made this account for them. They then choose a password at the first sign-in. */
  created_by: number | null;
  first_login: 0 | 1;
  is_user_verified: string;
  user_approval_required: string;
  is_verified_phone: string;
  /** Whether they belong to the community. That's the case unless they say otherwise. */
  isVarnak: 0 | 1;
  /** `is_news_author`: whether they may write news. `author_request`: whether they have asked for that. */
  is_news_author: 0 | 1;
  author_request: 0 | 1;
  /** The privacy switches that are on: what others may see. */
  shown: string[];
  /** The members whom they have blocked. */
  blocked: number[];
  /** The business that they own or help to run, by its id. */
  runs: number | null;
  /** The path of the picture that the member uploaded. Null for the drawn portrait, empty for none. */
  picture: string | null;
  /** The member's ids at sign-in providers, such as "google:1089". */
  social: string[];
}

/** Returns an address in the form that profiles have. */
export const homeIn = ({ id, countryCode, tehsil, latitude, longitude, ...address }: Place) => ({
  ...address,
  location_id: id,
  country_code: countryCode,
});
const homeInCity = (name: string) => homeIn(allPlaces.find(({ city }) => city === name)!);

const usual = {
  ...homeInCity('Ahmedabad'),
  password: 'member123',
  dob: '',
  blood_group: '',
  is_blood_donor: 0,
  designation: '',
  work_company: null,
  education: '',
  interest: '',
  associated_orgs: '',
  notification: 1,
  looking_for_job: 0,
  is_hiring: 0,
  created_at: '2021-03-14T09:12:00.000000Z',
  created_by: null,
  first_login: 0,
  is_user_verified: '2',
  user_approval_required: '0',
  is_verified_phone: '1',
  isVarnak: 1,
  is_news_author: 0,
  author_request: 0,
  shown: privacyModules.flatMap(({ switches }) => switches),
  blocked: [],
  runs: null,
  picture: null,
  social: [],
} satisfies Partial<Member>;

type Told = Pick<Member, 'id' | 'name' | 'phone' | 'gender'> & Partial<Member>;

/** Returns a member. What `told` leaves out is as usual. */
export const makeMember = (told: Told): Member => ({
  ...structuredClone(usual),
  email: `${told.name.toLowerCase().replace(/[^a-z]+/g, '.')}@example.com`,
  ...told,
});

const KNOWN = [
  {
    id: 1,
    name: 'Asha Patel',
    phone: '9876543210',
    email: 'asha@example.com',
    gender: 2,
    dob: '1986-05-07',
    blood_group: 'B+',
    is_blood_donor: 1,
    designation: 'Weaver',
    education: 'Diploma in Textile Design',
    interest: 'Natural dyes, early walks',
    associated_orgs: 'Gujarat Handloom Guild',
    runs: 1,
    is_news_author: 1,
    social: ['google:asha', 'apple:asha'],
    blocked: [150, 177],
  },
  {
    id: 2,
    name: 'Rohan Mehta',
    phone: '9876543211',
    email: 'rohan@example.com',
    gender: 1,
    dob: '1993-11-21',
    blood_group: 'O+',
    education: 'Diploma in Weaving',
    interest: 'Cricket',
    looking_for_job: 1,
  },
  {
    id: 3,
    name: 'Meera Joshi',
    phone: '9876543212',
    email: 'meera@example.com',
    gender: 2,
    dob: '0000-00-00',
    created_by: 1,
    first_login: 1,
  },
  {
    id: 4,
    name: 'Imran Shaikh',
    phone: '9876543213',
    email: 'imran@example.com',
    gender: 1,
    dob: '1979-08-30',
    blood_group: 'A+',
    designation: 'Greengrocer',
    runs: 4,
    is_user_verified: '0',
    user_approval_required: '1',
  },
  {
    id: 5,
    name: 'Lakshmi Nair',
    phone: '9876500005',
    email: 'lakshmi@example.com',
    gender: 2,
    dob: '1975-01-12',
    blood_group: 'O-',
    designation: 'Baker',
    education: 'B.Sc. in Home Science',
    interest: 'Reading, kathak',
    runs: 5,
    is_news_author: 1,
    shown: ['email_visibility'],
  },
  {
    id: 6,
    name: 'Vikram Rathod',
    phone: '9876500006',
    email: 'vikram@example.com',
    gender: 1,
    dob: '1968-09-02',
    blood_group: 'AB+',
    designation: 'Farmer',
    runs: 6,
    shown: [],
    ...homeInCity('Mount Abu'),
  },
  {
    id: 7,
    name: 'Kavita Desai',
    phone: '9876543214',
    email: 'kavita@example.com',
    gender: 2,
    dob: '1990-03-25',
    blood_group: 'B-',
    designation: 'Librarian',
    interest: 'Chess',
    social: ['google:kavita'],
    is_verified_phone: '0',
    is_user_verified: '0',
    user_approval_required: '1',
  },
  {
    id: 8,
    name: 'Nisha Dave',
    phone: '9876543215',
    email: 'nisha@example.com',
    gender: 2,
    dob: '1999-12-05',
    is_user_verified: '3',
    user_approval_required: '1',
    city: '',
    district: '',
    state: '',
    pincode: '',
    location_id: 0,
  },
] satisfies Told[];

/** Women's and men's names in turns. */
const FIRST_NAMES = (
  'Asmita Amit Bhavna Bhavesh Charu Chirag Deepa Dhruv Ela Eshan ' +
  'Falguni Gaurav Gauri Harsh Hansa Ishan Ila Jatin Jaya Ketan'
).split(' ');
const FAMILIES = 'Amin Bhatt Chokshi Doshi Gandhi Jani Kothari Modi Oza Parikh Zaveri'.split(' ');
const WORK = ['Teacher', 'Nurse', 'Tailor', 'Engineer', 'Accountant', 'Farmer', 'Cook', 'Electrician', ''];
const BLOOD_GROUPS = ['B+', 'O+', 'A+', 'AB+', 'O-', 'A-', ''];

/** The members who give blood, besides Asha: eleven with B+, and nobody with AB-. */
const DONORS = [
  ...[101, 108, 115, 129, 136, 150, 157, 171, 178, 192, 199],
  ...[102, 109, 123, 130, 144, 151, 103, 117, 124, 111, 118, 105, 106, 134],
];
const IN_JAIPUR = [144, 151];

const pick = <T>(items: readonly T[], index: number): T => items[index % items.length]!;

/** All other members, with the ids 101 to 200. They join, like and ask. */
const others = Array.from({ length: 100 }, (_, index) =>
  makeMember({
    id: 101 + index,
    name: `${pick(FIRST_NAMES, index)} ${pick(FAMILIES, index)}`,
    phone: String(9_876_510_101 + index),
    gender: index % 2 === 0 ? 2 : 1,
    dob: `${1950 + ((index * 7) % 53)}-0${1 + (index % 9)}-${10 + ((index * 3) % 18)}`,
    blood_group: pick(BLOOD_GROUPS, index),
    designation: pick(WORK, index),
    runs: index % 10 === 9 ? null : 11 + index,
    picture: index % 9 === 4 ? '' : null,
    is_blood_donor: DONORS.includes(101 + index) ? 1 : 0,
    ...(IN_JAIPUR.includes(101 + index) ? homeInCity('Jaipur') : homeIn(pick(allPlaces, index % 3 === 0 ? index : 0))),
  }),
);

/** The members whom the rest of the sample data names. */
export const people: Member[] = [...KNOWN.map(makeMember), ...others];

export const personOf = (id: number): Member => people.find((person) => person.id === id)!;
