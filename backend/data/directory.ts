import { pictureUrl } from '../pictures';
import { personOf } from './people';

export interface Category {
  id: number;
  name: string;
  slug: string;
  parent: Category | null;
  children: Category[];
}

export interface Town {
  locality: string;
  city: string;
  state: string;
  pincode: string;
  latitude: number;
  longitude: number;
}

export interface Business extends Town {
  id: number;
  name: string;
  slug: string;
  owner: { id: number; name: string };
  category: Category;
  street: string;
  phone: string;
  isPremium: boolean;
  rating: number;
  reviews: number;
  /** Some never uploaded one. */
  hasPicture: boolean;
}

export interface Entity extends Town {
  id: number;
  type: 'place' | 'person';
  name: string;
  about: string;
}

/** Below each main category the kinds of business in it, each with the words that end such a business's name. */
const TREE: Record<string, Record<string, string[]>> = {
  'Food and groceries': {
    'Sweets and farsan': ['Sweets & Farsan', 'Mithai Mandir'],
    Bakeries: ['Bakery', 'Bread & Cake'],
    Restaurants: ['Bhojanalay', 'Family Restaurant'],
    'Coffee shops': ['Coffee House', 'Filter Coffee'],
    'Fresh produce': ['Fresh Produce', 'Fruit & Vegetables'],
  },
  'Clothing and textiles': {
    Handlooms: ['Handlooms', 'Khadi Weavers'],
    Tailors: ['Tailors', 'Stitching Studio'],
    Sarees: ['Saree Centre', 'Bandhani House'],
  },
  'Home and garden': {
    Furniture: ['Furniture Works', 'Woodcraft'],
    Electricians: ['Electricals', 'Wiring & Repairs'],
    'Plant nurseries': ['Nursery', 'Garden Centre'],
    Hardware: ['Hardware Store', 'Paints & Tools'],
  },
  Health: {
    Clinics: ['Clinic', 'Family Health Centre'],
    Pharmacies: ['Medical Store', 'Pharmacy'],
    'Yoga and fitness': ['Yoga Studio', 'Fitness Club'],
  },
  Education: {
    'Coaching classes': ['Coaching Classes', 'Academy'],
    Bookshops: ['Book Depot', 'Books & Stationery'],
  },
  Jewellery: {},
  Farming: {
    'Farm tools': ['Farm Tools', 'Tractor Parts'],
    Dairies: ['Dairy', 'Milk & Ghee'],
    'Seeds and fertiliser': ['Seeds', 'Krishi Kendra'],
  },
  'Money and law': {
    Accountants: ['& Associates', 'Tax Consultants'],
    Insurance: ['Insurance Services', 'Assurance Desk'],
    Lawyers: ['Law Chambers', 'Legal Services'],
  },
  'Weddings and events': {
    Caterers: ['Caterers', 'Rasoi Catering'],
    Photographers: ['Photo Studio', 'Wedding Films'],
    Decorators: ['Mandap Decorators', 'Flowers & Lights'],
  },
  Travel: {
    'Taxis and buses': ['Travels', 'Cab Service'],
    Hotels: ['Guest House', 'Residency'],
  },
  Electronics: {
    'Mobile phones': ['Mobile Point', 'Phone Repairs'],
    Computers: ['Computers', 'Infotech'],
  },
};
const JEWELLERS = ['Jewellers', 'Gold & Silver'];

const slugOf = (name: string) => name.toLowerCase().replace(/[^a-z0-9]+/g, '-');

function makeCategories(): Category[] {
  let id = 100;
  const category = (name: string, parent: Category | null): Category => {
    id += 1;
    return { id, name, slug: slugOf(name), parent, children: [] };
  };
  return Object.entries(TREE).map(([name, below]) => {
    const main = category(name, null);
    main.children = Object.keys(below).map((child) => category(child, main));
    return main;
  });
}

const town = (
  locality: string,
  city: string,
  state: string,
  pincode: string,
  latitude: number,
  longitude: number,
): Town => ({ locality, city, state, pincode, latitude, longitude });

/** All within 25 km of Ahmedabad's centre. */
const NEAR: Town[] = [
  town('Navrangpura', 'Ahmedabad', 'Gujarat', '380009', 23.0365, 72.5611),
  town('Ellisbridge', 'Ahmedabad', 'Gujarat', '380006', 23.027, 72.569),
  town('Kalupur', 'Ahmedabad', 'Gujarat', '380001', 23.028, 72.597),
  town('Paldi', 'Ahmedabad', 'Gujarat', '380007', 23.013, 72.562),
  town('Vastrapur', 'Ahmedabad', 'Gujarat', '380015', 23.0395, 72.524),
  town('Satellite', 'Ahmedabad', 'Gujarat', '380015', 23.03, 72.517),
  town('Maninagar', 'Ahmedabad', 'Gujarat', '380008', 22.996, 72.5997),
  town('Sabarmati', 'Ahmedabad', 'Gujarat', '380005', 23.085, 72.585),
  town('Nikol', 'Ahmedabad', 'Gujarat', '382350', 23.049, 72.669),
  town('Naroda', 'Ahmedabad', 'Gujarat', '382330', 23.07, 72.658),
  town('Vatva', 'Ahmedabad', 'Gujarat', '382440', 22.954, 72.614),
  town('Bopal', 'Ahmedabad', 'Gujarat', '380058', 23.0339, 72.4634),
  town('Chandkheda', 'Ahmedabad', 'Gujarat', '382424', 23.109, 72.585),
  town('Sector 11', 'Gandhinagar', 'Gujarat', '382011', 23.2156, 72.6369),
  town('Station Road', 'Sanand', 'Gujarat', '382110', 22.992, 72.381),
];
const FAR: Town[] = [
  town('Modhera Road', 'Mehsana', 'Gujarat', '384002', 23.588, 72.3693),
  town('Santram Road', 'Nadiad', 'Gujarat', '387001', 22.6916, 72.8634),
  town('Alkapuri', 'Vadodara', 'Gujarat', '390007', 22.3072, 73.1812),
  town('Adajan', 'Surat', 'Gujarat', '395009', 21.1959, 72.7933),
  town('Kalawad Road', 'Rajkot', 'Gujarat', '360005', 22.2916, 70.7709),
  town('Waghawadi Road', 'Bhavnagar', 'Gujarat', '364002', 21.7525, 72.1364),
  town('Hathi Pol', 'Udaipur', 'Rajasthan', '313001', 24.5854, 73.6844),
  town('Sadar Bazaar', 'Sirohi', 'Rajasthan', '307001', 24.8852, 72.8575),
  town('Station Road', 'Abu Road', 'Rajasthan', '307026', 24.48, 72.78),
  town('Sardarpura', 'Jodhpur', 'Rajasthan', '342003', 26.2739, 73.0033),
  town('Johari Bazaar', 'Jaipur', 'Rajasthan', '302003', 26.92, 75.8266),
  town('Borivali', 'Mumbai', 'Maharashtra', '400092', 19.2307, 72.8567),
  town('Kothrud', 'Pune', 'Maharashtra', '411038', 18.5074, 73.8077),
  town('Jayanagar', 'Bengaluru', 'Karnataka', '560041', 12.925, 77.5938),
  town('Vijay Nagar', 'Indore', 'Madhya Pradesh', '452010', 22.7533, 75.8937),
];
const NEAR_COUNT = 45;
const COUNT = 150;

const FAMILIES = [
  'Mehta Shah Joshi Solanki Rathod Chauhan Desai Trivedi Nair Shaikh Fernandes Purohit Suthar Parmar Vaghela',
  'Makwana Thakkar Prajapati Kumawat Sharma Verma Agarwal Jain Modi Pandya Raval Dave Bhatt Iyer Khan Singh',
  'Bose Reddy Rao Gowda Kulkarni Patil Menon Qureshi Bohra Rajput Mali Devasi Rawal Soni Panchal',
]
  .join(' ')
  .split(' ');
const FIRST_NAMES = (
  'Kavita Suresh Hetal Imran Lakshmi Vikram Nisha Bharat Farida Mahesh Sunita Arjun Ritu Kiran Yusuf Pooja Dinesh ' +
  'Anjali Harish Sana Jignesh Meenal Prakash Tara Rajan Geeta Naveen Zoya Hiren'
).split(' ');
const STREETS = ['Market Road', 'Temple Lane', 'Gandhi Marg', 'College Road', 'Old Bazaar', 'Lake View Complex'];

/** Businesses that other sample data speaks of, and one whose name must be read letter by letter. */
const KNOWN: Record<number, { name: string; owner: Business['owner']; category: string }> = {
  1: { name: 'Patel Handlooms', owner: personOf(1), category: 'handlooms' },
  4: { name: 'Shaikh Fresh Produce', owner: personOf(4), category: 'fresh-produce' },
  5: { name: 'Nair & Daughters Bakery', owner: personOf(5), category: 'bakeries' },
  6: { name: 'Rathod Farm Tools', owner: personOf(6), category: 'farm-tools' },
  7: { name: '<b>x</b> & Co', owner: { id: 1007, name: 'Xavier D’Souza' }, category: 'computers' },
};

const pick = <T>(items: T[], index: number): T => items[index % items.length]!;

function makeBusiness(id: number, place: Town, kinds: Category[]): Business {
  const known = KNOWN[id];
  const category = kinds.find(({ slug }) => slug === known?.category) ?? pick(kinds, id);
  const family = pick(FAMILIES, id * 11 + Math.floor(id / kinds.length));
  const endings = TREE[category.parent?.name ?? '']?.[category.name] ?? JEWELLERS;
  const name = known?.name ?? `${family} ${pick(endings, Math.floor(id / kinds.length))}`;
  return {
    ...place,
    // A few streets apart, so that no two markers hide one another.
    latitude: Number((place.latitude + (((id * 37) % 100) - 50) / 10_000).toFixed(5)),
    longitude: Number((place.longitude + (((id * 53) % 100) - 50) / 10_000).toFixed(5)),
    id,
    name,
    slug: slugOf(name),
    owner: known?.owner ?? { id: 1000 + id, name: `${pick(FIRST_NAMES, id * 5)} ${family}` },
    category,
    street: `${1 + ((id * 17) % 90)}, ${pick(STREETS, id)}`,
    phone: `98765${String(20_000 + id)}`,
    isPremium: id % 4 === 1,
    rating: 3 + ((id * 7) % 21) / 10,
    reviews: (id * 13) % 60,
    hasPicture: id % 9 !== 3,
  };
}

const PLACES: [name: string, about: string][] = [
  ['Sabarmati Riverfront', 'Park'],
  ['Community Hall Navrangpura', 'Hall'],
  ['Kankaria Lake Garden', 'Park'],
  ['Shree Ram Temple', 'Temple'],
  ['Central Library', 'Library'],
  ['Old Town Coffee Museum', 'Museum'],
  ['Government Girls School', 'School'],
  ['Civil Hospital', 'Hospital'],
  ['Sunday Farmers Market', 'Market'],
  ['Jama Masjid', 'Mosque'],
  ['Railway Station Museum', 'Museum'],
  ['St Xavier’s Church', 'Church'],
];
const WORK = ['Teacher', 'Farmer', 'Nurse', 'Weaver', 'Cricket coach', 'Retired judge', 'Singer', 'Engineer'];

function makeEntities(): Entity[] {
  const places = PLACES.map(([name, about], index) => ({
    ...pick(NEAR, index * 4),
    id: 2001 + index,
    type: 'place' as const,
    name,
    about,
  }));
  const people = FIRST_NAMES.map((first, index) => ({
    ...pick([...NEAR, ...FAR], index),
    id: 3001 + index,
    type: 'person' as const,
    name: `${first} ${pick(FAMILIES, index * 7 + 3)}`,
    about: pick(WORK, index),
  }));
  return [...places, ...people];
}

/** The club's directory: its tree of categories, the businesses, and the places and people worth knowing. */
export function directorySeed() {
  const categories = makeCategories();
  const all = categories.flatMap((main) => [main, ...main.children]);
  const kinds = all.filter(({ children }) => children.length === 0);
  const businesses = Array.from({ length: COUNT }, (_, index) =>
    makeBusiness(index + 1, index < NEAR_COUNT ? pick(NEAR, index) : pick(FAR, index), kinds),
  );
  return {
    /** The main ones; the others lie below them. */
    categories,
    businesses,
    entities: makeEntities(),
    findCategory: (key: unknown) => all.find(({ id, slug }) => String(id) === key || slug === key) ?? null,
    findBusiness: (id: unknown) => businesses.find((business) => String(business.id) === String(id)) ?? null,
    /** More than anybody scrolls through by hand, to measure long lists. */
    manyBusinesses: (count: number) =>
      Array.from({ length: count }, (_, index) => makeBusiness(10_001 + index, pick(FAR, index), kinds)),
  };
}
export type Directory = ReturnType<typeof directorySeed>;

export const pictureOf = (origin: string, { name, hasPicture }: Business): string | null =>
  hasPicture ? pictureUrl(origin, 'shop', name) : null;

export const emailOf = ({ slug }: Business): string => `hello@${slug}.example`;

export const addressOf = ({ street, locality, city }: Business): string => [street, locality, city].join(', ');

/** Kilometres between two places on the Earth. */
export function distance(a: Pick<Town, 'latitude' | 'longitude'>, b: Pick<Town, 'latitude' | 'longitude'>): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;
  const across = Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * half(a.longitude, b.longitude);
  return 12_742 * Math.asin(Math.sqrt(half(a.latitude, b.latitude) + across));
}
