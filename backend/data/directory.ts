/*
 * Generates the sample directory and the functions that search it. Names, towns, phone numbers and
 * map positions are worked out from an entity's id or its index, so they stay the same from one
 * start to the next, and entries in KNOWN replace them for chosen ids. The seed first makes the
 * categories, then the businesses, which refer to those same category objects, and last the places
 * and persons, which get small categories of their own. Each call builds a separate directory with
 * its own counter for new ids.
 */
import { drawn } from '../pictures';
import type { OwnText } from '../texts';
import { type Category, endingsOf, makeCategories, slugOf } from './categories';
import { type Entity, makeEntity, makeOwner, usualHours } from './entities';
import { KNOWN, numbered } from './knownEntities';

const town = (locality: string, city: string, state: string, pincode: string, latitude: number, longitude: number) => ({
  locality,
  city,
  state,
  pincode,
  latitude,
  longitude,
});
type Town = ReturnType<typeof town>;

/** Towns within 25 km of Ahmedabad's centre. */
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
/**
 * Towns outside that circle. Even the nearest, Nadiad, is more than 40 km from the centre.
 */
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
/**
 * Businesses 1 to 45 lie near the centre, three in each of the 15 near towns. The other 105 are
 * spread over the 15 far towns, seven in each.
 */
const NEAR_COUNT = 45;
const COUNT = 150;

/**
 * The lines are joined with a space before the split, or the last name of one line would merge
 * with the first of the next.
 */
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

/**
 * Wraps around at the end of the list, so any whole index from 0 up works. The list must not be
 * empty: the result would be undefined despite its type.
 */
const pick = <T>(items: T[], index: number): T => items[index % items.length]!;

/** Returns a kind of business, and the kinds that go with it. */
const withOthers = (kind: Category): Category[] => [
  kind,
  ...(kind.parent?.children[0] === kind ? kind.parent.children.filter((one) => endingsOf(one).length === 0) : []),
];

/**
 * `all` holds just the kinds that have words for names, as a business without a known name needs
 * one.
 */
function makeBusiness(id: number, place: Town, all: Category[]): Entity {
  const { kinds, ...known } = structuredClone(KNOWN[id] ?? {});
  // Known kinds are matched by slug and come in the order of `all`, not in the order in which
  // KNOWN lists them. If none matches, KNOWN must give a name, since the line for the name reads
  // the first category.
  const categories = kinds ? all.filter(({ slug }) => kinds.includes(slug)) : withOthers(pick(all, id));
  const family = pick(FAMILIES, id * 11 + Math.floor(id / all.length));
  // The kind changes with each id, and the ending after each round through the 31 kinds. Without
  // an entry in KNOWN, id 40 is in round 1 with kind 9, Electricians, and family 441 % 46 = 27,
  // which gives "Bhatt Wiring & Repairs".
  const name = known.name ?? `${family} ${pick(endingsOf(categories[0]!), Math.floor(id / all.length))}`;
  const user = known.user ?? { id: 1000 + id, name: `${pick(FIRST_NAMES, id * 5)} ${family}` };
  const mobile = `98765${String(20_000 + id)}`;
  const email = `hello@${slugOf(name)}.example`;
  // Some businesses have never uploaded a picture.
  const logo = id % 9 === 3 ? null : drawn('shop', name);
  // Order matters here: the shifted position replaces the town's own, and `known` stands last so
  // that its values win. The shift is at most 0.005 degrees: id 40 gives (1480 % 100 - 50) /
  // 10,000 = 0.003 to the north.
  return makeEntity({
    ...place,
    // A few streets apart, so that no marker on the map hides another.
    latitude: Number((place.latitude + (((id * 37) % 100) - 50) / 10_000).toFixed(5)),
    longitude: Number((place.longitude + (((id * 53) % 100) - 50) / 10_000).toFixed(5)),
    id,
    type: 'business',
    name,
    user,
    categories,
    street_address: `${1 + ((id * 17) % 90)}, ${pick(STREETS, id)}`,
    mobile,
    email,
    timezone: 'Asia/Kolkata',
    isPremium: id % 4 === 1,
    logo,
    images: logo ? numbered(id, [logo, drawn('view', `${name} 2`)]) : [],
    hours: usualHours(),
    owners: [makeOwner({ id: id * 100 + 1, full_name: user.name, email_id: email, mobile })],
    reviewed: (id * 13) % 24,
    ...known,
  });
}

const PLACES: [name: string, about: OwnText][] = [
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
  ['Textile Museum', 'Museum'],
  ['Parimal Garden', 'Park'],
];
const WORK: OwnText[] = [
  'Teacher',
  'Farmer',
  'Nurse',
  'Weaver',
  'Cricket coach',
  'Retired judge',
  'Singer',
  'Engineer',
];

const kindOf = (name: OwnText, id: number): Category => ({ id, name, slug: slugOf(name), parent: null, children: [] });

/** Returns the places and persons. Their only category says what they are. */
function makeOthers(): Entity[] {
  // The set drops repeated words such as "Park", so entities with the same word share one
  // category. Ids run from 901, clear of those in the main tree, and `findCategory` doesn't know
  // these categories.
  const kinds = [...new Set([...PLACES.map(([, about]) => about), ...WORK])].map((name, index) =>
    kindOf(name, 901 + index),
  );
  // A person gets no street or address: spreading `false` adds nothing, and neither does spreading
  // the undefined clone of an id that KNOWN lacks.
  const make = (id: number, type: 'place' | 'person', name: string, about: OwnText, town: Town) =>
    makeEntity({
      ...town,
      id,
      type,
      name,
      categories: kinds.filter((kind) => kind.name === about),
      logo: drawn(type === 'person' ? 'person' : 'view', name),
      reviewed: (id * 13) % 24,
      ...(type === 'place' && {
        street_address: `${1 + ((id * 17) % 90)}, ${pick(STREETS, id)}`,
        address: `${town.locality}, ${town.city}`,
      }),
      ...structuredClone(KNOWN[id]),
    });
  // Places have ids from 2001 and persons from 3001. Steps of four through 15 towns put the 14
  // places in different ones.
  return [
    ...PLACES.map(([name, about], index) => make(2001 + index, 'place', name, about, pick(NEAR, index * 4))),
    ...FIRST_NAMES.map((first, index) =>
      make(
        3001 + index,
        'person',
        `${first} ${pick(FAMILIES, index * 7 + 3)}`,
        pick(WORK, index),
        pick([...NEAR, ...FAR], index),
      ),
    ),
  ];
}

/** The club's directory: categories, businesses, and places and persons worth knowing. */
export function directorySeed() {
  const categories = makeCategories();
  const all = categories.flatMap((main) => [main, ...main.children]);
  // Leaves out the main categories and the kinds with an empty list. The latter still get
  // businesses through `withOthers`.
  const kinds = all.filter((kind) => endingsOf(kind).length > 0);
  const businesses = Array.from({ length: COUNT }, (_, index) =>
    makeBusiness(index + 1, index < NEAR_COUNT ? pick(NEAR, index) : pick(FAR, index), kinds),
  );
  const others = makeOthers();
  // Starts far above the owner ids that `makeBusiness` works out, which reach 15,001 for business
  // 150.
  let lastId = 500_000;
  // The searches read these same arrays at each call, so add or remove entities in place;
  // assigning a new array to the property wouldn't reach them. What `manyBusinesses` returns isn't
  // added, so `find` doesn't see it.
  return {
    /** The main categories. Their `children` are the others. */
    categories,
    businesses,
    others,
    // An id matches as a number or as text, so 101 and "101" find the same category, while a slug
    // has to match exactly.
    findCategory: (key: unknown) => all.find(({ id, slug }) => String(id) === String(key) || slug === key) ?? null,
    /** Finds a business, a place or a person. */
    find: (id: unknown) => [...businesses, ...others].find((entity) => String(entity.id) === String(id)) ?? null,
    findBySlug: (slug: unknown) =>
      [...businesses, ...others].find(({ business_slug }) => business_slug === slug) ?? null,
    /** Returns an id for something that an owner adds to a business. */
    newId: () => ++lastId,
    /** Returns more businesses than anybody scrolls through by hand, to measure long lists. */
    manyBusinesses: (count: number) =>
      Array.from({ length: count }, (_, index) => makeBusiness(10_001 + index, pick(FAR, index), kinds)),
  };
}
export type Directory = ReturnType<typeof directorySeed>;
