/*
 * Describes chosen businesses and places by hand, as partial entities under their ids. An entry
 * holds just the fields that matter for its case, so a field left out differs from one set to
 * null, to an empty string or even to the text "null", as in 2013 and 2014. Small helpers turn
 * short lists of names and paths into pictures and offers, and derive their ids from the id of the
 * entity. All of it is built once, when the module loads, so whoever reads `KNOWN` gets the same
 * objects.
 */
import { drawn } from '../pictures';
import { type Entity, makeOwner, type Offer, type Picture } from './entities';
import { personOf } from './people';

/**
 * Takes the name from the sample people, so that a business and its member can't disagree about
 * it. Entry 7 writes its user out instead, with an id of 1007.
 */
const userOf = (id: number) => ({ id, name: personOf(id).name });

/**
 * Gives the pictures ids that follow from the id of what they belong to: those of entity 2001 get
 * 200100, 200101 and 200102. There is room for 100 paths, as the next one would get the first id
 * of the following entity. An empty list of paths gives an empty list of pictures.
 */
export const numbered = (entity: number, paths: string[]): Picture[] =>
  paths.map((path, index) => ({ id: entity * 100 + index, path }));

/** Returns products or services, each with its name, price and pictures. */
const offers = (entity: number, ...told: [name: string, cost: string, ...pictures: string[]][]): Offer[] =>
  told.map(([name, cost, ...pictures], index) => {
    // The position in the list decides the id: Tomatoes, third at business 4, get 402. Putting a
    // new offer in front of others therefore changes their ids. Products and services are counted
    // separately, so both lists of business 1 start at 100.
    const id = entity * 100 + index;
    // An offer told without pictures, such as Mending, ends up with an empty list here, not with a
    // drawn substitute.
    const paths = pictures.map((picture) => drawn('view', picture));
    // The offer's own id is the base for its pictures: the Table runner is 101, so its picture is
    // 10100. The cost stays text, which keeps an empty one (Yarn) apart from "0" (Workshop visit).
    return { id, name, descriptions: `${name}, made with care.`, cost, pictures: numbered(id, paths) };
  });

/**
 * Since every field is optional, an entry can be as small as that of 10, which sets a single flag.
 */
type Known = Partial<Entity> & {
  /** The slugs of its categories. */
  kinds?: string[];
  /**
   * Leaving this out isn't the same as writing 0: entries 5, 2004 and 3001 write 0, while 4 and 6
   * say nothing.
   */
  reviewed?: number;
};

/** Businesses that other sample data names, or that show unusual cases, by their ids. */
export const KNOWN: Record<number, Known> = {
  1: {
    name: 'Patel Handlooms',
    user: userOf(1),
    kinds: ['handlooms', 'sarees'],
    descriptions:
      '<p>We weave cotton on <b>twelve looms</b>, as our family has done since 1962, and dye it with what grows around us.</p><p>Come and watch: the workshop is open whenever the shop is.</p>',
    short_description: 'Hand-woven cotton, dyed with plants',
    phone: '079 2658 0001',
    website: 'www.patel-handlooms.example',
    metatags: 'cotton, sarees',
    year_of_establishment: '1962',
    logo: drawn('logo', 'Patel Handlooms'),
    social_profiles: {
      facebook_url: 'https://social.example/patel-handlooms',
      instagram_url: 'https://photos.example/patel-handlooms',
    },
    images: numbered(1, [
      drawn('shop', 'Patel Handlooms'),
      ...['Looms', 'Dyes', 'Yarn'].map((name) => drawn('view', name)),
    ]),
    owners: [
      makeOwner({
        id: 101,
        full_name: 'Asha Patel',
        email_id: 'asha@example.com',
        mobile: '9876543210',
        designation: 'Weaver',
        dob: '1986-05-07',
        gender: 2,
        father_name: 'Ramesh Patel',
        native_village: 'Gogunda',
        maternal_home: 'Sirohi',
        kul_gotra: 'Kashyap',
        children: [
          { id: 1, children_name: 'Diya' },
          { id: 2, children_name: 'Kabir' },
        ],
        social_activities: [{ id: 1, activity_title: 'Teaches weaving at the community hall' }],
        social_profiles: { linkedin_url: 'https://work.example/asha-patel' },
      }),
      makeOwner({ id: 102, full_name: 'Kiran Patel', email_id: 'kiran@example.com', mobile: '9876520101' }),
    ],
    products: offers(
      1,
      ['Cotton saree', '1850', 'Cotton saree', 'Saree border', 'Pallu'],
      ['Table runner', '420', 'Table runner'],
      ['Khadi shirt', '990', 'Khadi shirt'],
      ['Bed cover', '2400', 'Bed cover'],
      ['Yarn', '', 'Yarn'],
    ),
    services: offers(
      1,
      ['Weaving to order', '', 'Loom'],
      ['Natural dyeing', '300', 'Dyes'],
      ['Mending', '80'],
      ['Weaving class', '1200', 'Class'],
      ['Workshop visit', '0', 'Workshop'],
    ),
    stores: [
      { id: 1, url: 'https://bazaar.example/patel-handlooms' },
      { id: 3, url: 'https://crafts.example/patel-handlooms' },
    ],
    activities: ['Weaving', 'Dyeing', 'Sale of yarn'].map((activity_title, index) => ({
      id: 101 + index,
      activity_title,
    })),
    reviewed: 7,
  },
  4: {
    name: 'Shaikh Fresh Produce',
    user: userOf(4),
    kinds: ['fresh-produce'],
    mobile: '+919876520004',
    images: [],
    products: offers(4, ['Mangoes', '600', 'Mangoes'], ['Spinach', '30', 'Spinach'], ['Tomatoes', '45']),
  },
  5: {
    name: 'Nair & Daughters Bakery',
    user: userOf(5),
    kinds: ['bakeries'],
    descriptions: null,
    short_description: 'Fresh bread from six in the morning',
    mobile: null,
    reviewed: 0,
  },
  6: { name: 'Rathod Farm Tools', user: userOf(6), kinds: ['farm-tools'], is_normal_view: '0' },
  // A name that has to be shown literally, not as HTML.
  7: { name: '<b>x</b> & Co', user: { id: 1007, name: 'Xavier D’Souza' }, kinds: ['computers'] },
  9: { name: 'Old Town Bookshop', user: null, owners: [], kinds: ['bookshops'], latitude: null, longitude: null },
  10: { is_normal_view: '0' },

  2001: {
    descriptions:
      '<p>Eleven kilometres of gardens and walks on both banks of the river. <a href="https://riverfront.example/map">Map of the walks</a></p>',
    short_description: '<p>Gardens and walks along the river, <b>open from five in the morning</b>.</p>',
    mobile: '9876522001',
    metatags: 'park,,river',
    images: numbered(
      2001,
      ['River', 'Gardens', 'Evening'].map((name) => drawn('view', name)),
    ),
    reviewed: 7,
  },
  2004: { reviewed: 0 },
  2013: { street_address: '', address: '' },
  2014: { street_address: 'null', address: 'null' },
  3001: { latitude: 0, longitude: 0, reviewed: 0 },
};
