import type { Language } from '../language';
import { drawn } from '../pictures';
import { textIn } from '../texts';
import { type Category, slugOf } from './categories';

interface Address {
  locality: string;
  city: string;
  state: string;
  pincode: string;
}

/** A position. Null if a member or business never told it. */
export interface Position {
  latitude: number | null;
  longitude: number | null;
}

/** A picture by its path, drawn or uploaded. */
export interface Picture {
  id: number;
  path: string;
}

/** A product or a service. */
export interface Offer {
  id: number;
  name: string;
  descriptions: string;
  cost: string;
  pictures: Picture[];
}

export type Links = Partial<Record<'facebook_url' | 'twitter_url' | 'linkedin_url' | 'instagram_url', string>>;

export interface Activity {
  id: number;
  activity_title: string;
}

export interface Owner {
  id: number;
  full_name: string;
  email_id: string;
  country_code: string;
  mobile: string;
  designation: string;
  dob: string;
  gender: number | null;
  photo: string | null;
  father_name: string;
  native_village: string;
  maternal_home: string;
  kul_gotra: string;
  children: { id: number; children_name: string }[];
  social_activities: Activity[];
  social_profiles: Links;
}

export interface OpeningHours {
  name: string;
  start_time: string | null;
  end_time: string | null;
  open_close: 'Open' | 'Closed';
}

export interface Review {
  id: number;
  member: number;
  stars: number;
  text: string;
  time: number;
}

/** A business, place or person in the directory. Fields that are sent unchanged have the names of the record. */
export interface Entity extends Address, Position {
  id: number;
  type: 'business' | 'place' | 'person';
  name: string;
  business_slug: string;
  /** The member who owns the business. Without one, it can be claimed. */
  user: { id: number; name: string } | null;
  categories: Category[];
  descriptions: string | null;
  short_description: string;
  phone: string | null;
  country_code: string;
  mobile: string | null;
  email: string | null;
  website: string | null;
  address: string;
  street_address: string;
  country: string;
  taluka: string | null;
  district: string;
  metatags: string;
  year_of_establishment: string | null;
  timezone: string | null;
  social_profiles: Links;
  approved: 0 | 1;
  /** "0" if the extended view of places opens instead of the usual page. */
  is_normal_view: '0' | '1';
  isPremium: boolean;
  logo: string | null;
  images: Picture[];
  hours: OpeningHours[];
  owners: Owner[];
  products: Offer[];
  services: Offer[];
  /** Links to online stores. `id` is that of the kind of store. */
  stores: { id: number; url: string }[];
  activities: Activity[];
  reviews: Review[];
}

const OPINIONS: [stars: number, text: string][] = [
  [5, 'Friendly people who take their time.'],
  [4, 'Good quality, fair prices. A little crowded on Saturdays.'],
  [5, 'My family has been coming here for years.'],
  [3, 'All right, but I had to wait.'],
  [4, ''],
  [5, 'They kept their word, and called when it was ready.'],
  [2, 'Closed when I came, though it should have been open.'],
];
const HOUR = 3_600_000;

/** Returns reviews, newest first, each by another member. */
const makeReviews = (entity: number, count: number): Review[] =>
  Array.from({ length: count }, (_, index) => {
    const [stars, text] = OPINIONS[(entity + index) % OPINIONS.length]!;
    const member = 101 + ((entity * 7 + index) % 100);
    return { id: entity * 100 + index, member, stars, text, time: Date.now() - 5 * HOUR * (index + 1) ** 2 };
  });

type Told = Pick<Entity, 'id' | 'type' | 'name' | 'categories' | keyof Address | keyof Position> &
  Partial<Entity> & { reviewed?: number };

/** Returns a business, place or person. What `told` leaves out is as usual. */
export function makeEntity({ reviewed = 0, ...told }: Told): Entity {
  const { id, name, categories, street_address = '', locality, city } = told;
  const about = [categories[0]?.name, locality].filter(Boolean).join(' in ');
  return {
    business_slug: slugOf(name),
    user: null,
    descriptions: about,
    short_description: about,
    phone: null,
    country_code: '+91',
    mobile: null,
    email: null,
    website: null,
    address: [street_address, locality, city].filter(Boolean).join(', '),
    street_address,
    country: 'India',
    taluka: null,
    district: city,
    metatags: '',
    year_of_establishment: null,
    timezone: null,
    social_profiles: {},
    approved: 1,
    is_normal_view: '1',
    isPremium: false,
    logo: null,
    images: [],
    hours: [],
    owners: [],
    products: [],
    services: [],
    stores: [],
    activities: [],
    reviews: makeReviews(id, reviewed),
    ...told,
  };
}

export const makeOwner = (told: Pick<Owner, 'id' | 'full_name'> & Partial<Owner>): Owner => ({
  email_id: '',
  country_code: '+91',
  mobile: '',
  designation: '',
  dob: '0000-00-00',
  gender: null,
  photo: drawn('person', told.full_name),
  father_name: '',
  native_village: '',
  maternal_home: '',
  kul_gotra: '',
  children: [],
  social_activities: [],
  social_profiles: {},
  ...told,
});

export const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

export const usualHours = (): OpeningHours[] =>
  DAYS.map((name) =>
    name === 'Sunday'
      ? { name, start_time: null, end_time: null, open_close: 'Closed' }
      : { name, start_time: '9:00 AM', end_time: '6:30 PM', open_close: 'Open' },
  );

export const categoryNames = ({ categories }: Entity, lang: Language): string =>
  categories.map(({ name }) => textIn(lang, name)).join(', ');

/** Returns the average of all reviews, from 1 to 5 stars. 0 without reviews. */
export const averageOf = ({ reviews }: Entity): number =>
  reviews.length === 0
    ? 0
    : Math.round((reviews.reduce((sum, { stars }) => sum + stars, 0) / reviews.length) * 10) / 10;

/** Returns the kilometres between two places on the Earth. */
export function distance(a: Position, b: Position): number {
  if (a.latitude === null || a.longitude === null || b.latitude === null || b.longitude === null) return Infinity;
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;
  const across = Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * half(a.longitude, b.longitude);
  return 12_742 * Math.asin(Math.sqrt(half(a.latitude, b.latitude) + across));
}
