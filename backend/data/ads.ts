/*
 * Builds the sample ads and the small store that the handlers use for them. Ads are written as
 * sketches holding only what is special about them, some as objects and some as lines of text, and
 * makeAd fills in the rest. adsSeed turns all sketches into ads and returns functions that share
 * this one list, so an ad that is added or changed shows up in later calls.
 */
import { drawn } from '../pictures';
import { hoursAgo } from './age';
import { makeCategories } from './categories';
import { allPlaces, type Place } from './places';

export const adKinds = ['Buy', 'Sell', 'Service'];

/** A message to the owner of an ad. Their conversation in the chat begins with it. */
export interface Enquiry {
  member: number;
  message: string;
  created: string;
}

export interface Ad {
  id: number;
  /** Null if the owner has left the club. */
  owner: number | null;
  name: string;
  description: string | null;
  /** The index of the ad's kind. */
  kind: number | null;
  /**
   * Free text such as "150 an hour", or empty if no price is named.
   */
  price: string;
  address: string;
  place: Place | null;
  /** The id of a main category. */
  category: number | null;
  created: string;
  /** The paths of the pictures, in the owner's order. */
  pictures: string[];
  videos: string[];
  /** Others see an ad from the club's approval until its owner closes it. */
  isApproved: boolean;
  isClosed: boolean;
  takesEnquiries: boolean;
  enquiries: Enquiry[];
}

/**
 * An id, an owner and a name are required, the rest is optional. Enquiries can't be given
 * directly: askedBy lists the members from whom they are made.
 */
type Sketch = Pick<Ad, 'id' | 'owner' | 'name'> & Partial<Omit<Ad, 'enquiries'>> & { askedBy?: number[] };

const categories = makeCategories();
/**
 * A name that isn't among the categories fails right here, while the sample data is loaded.
 */
const categoryOf = (name: string) => categories.find((category) => category.name === name)!.id;
const placeOf = (name: string) => allPlaces.find(({ city }) => city === name)!;
const views = (...names: string[]) => names.map((name) => drawn('view', name));

function makeAd({ askedBy = [], ...sketch }: Sketch): Ad {
  // The age grows with the id: 36 hours for ad 1, 811 for ad 26. Sample ads in the order of their
  // ids are therefore also newest first.
  const created = hoursAgo(5 + sketch.id * 31);
  // The sketch is spread last, so its values win over the defaults, nulls included. Ad 8 keeps its
  // missing place and category this way.
  return {
    description: '',
    kind: 1,
    price: '',
    address: 'Ahmedabad',
    place: placeOf('Ahmedabad'),
    category: categoryOf('Home and garden'),
    created,
    pictures: views(sketch.name),
    videos: [],
    isApproved: true,
    isClosed: false,
    takesEnquiries: true,
    enquiries: askedBy.map((member) => ({ member, message: 'Is it still there?', created })),
    ...sketch,
  };
}

/**
 * These cover the special cases: ad 4 takes no enquiries, ad 6 waits for approval, ad 7 is closed,
 * and ad 8 has no owner and a name with markup in it.
 */
const KNOWN: Sketch[] = [
  {
    id: 1,
    owner: 5,
    name: 'Teak dining table',
    description: 'Seats six, twelve years old, well kept',
    price: '12000',
    address: 'Navrangpura, Ahmedabad',
    pictures: views('Teak dining table', 'Table legs', 'Dinner for six'),
    askedBy: [101, 104, 107, 110],
  },
  {
    id: 2,
    owner: 2,
    name: 'Tutor for class 9 maths',
    description: 'Two evenings a week',
    kind: 0,
    address: 'Paldi, Ahmedabad',
    category: categoryOf('Education'),
    pictures: [],
  },
  {
    id: 3,
    owner: 6,
    name: 'Bicycle repair at your door',
    description: 'Same day, all brands',
    kind: 2,
    price: '150 an hour',
    address: 'Maninagar, Ahmedabad',
  },
  { id: 4, owner: 4, name: 'Sewing machine', price: '3500', address: 'Bopal, Ahmedabad', takesEnquiries: false },
  {
    id: 5,
    owner: 1,
    name: 'Hand loom, hardly used',
    description: 'Eighty centimetres wide, with two reeds.\nI show you how to warp it.',
    price: '18000',
    address: 'Mill Road, Surat',
    place: placeOf('Surat'),
    category: categoryOf('Clothing and textiles'),
    pictures: views('Hand loom', 'Reeds', 'First cloth'),
    videos: ['https://videos.example/hand-loom', 'https://videos.example/warping'],
    askedBy: [6, 102],
  },
  {
    id: 6,
    owner: 1,
    name: 'Cotton yarn',
    description: 'Undyed, twenty kilos a month',
    kind: 0,
    address: '',
    category: categoryOf('Clothing and textiles'),
    isApproved: false,
  },
  { id: 7, owner: 1, name: 'Old spinning wheel', description: 'It sings a little.', price: '900', isClosed: true },
  {
    id: 8,
    owner: null,
    name: '<b>Desk</b> & chair',
    description: null,
    kind: null,
    address: '',
    place: null,
    category: null,
    pictures: [],
  },
  { id: 9, owner: 5, name: 'Garden swing', description: 'For two, with cushions', price: '4000', askedBy: [1] },
];

/** The other ads: kind, price, name and description, some with a city. */
const FURTHER = `
1 | 700 | Brass lamp | It has seen forty festivals.
2 | 300 a page | Letters in fair copy | Gujarati, Hindi and English
0 | | Old film posters | From before 1980, also torn ones
1 | 2500 | Child’s bicycle | For six to nine years, with a bell
2 | 500 | Mehndi for weddings | I come with two helpers.
1 | 15000 | Upright piano | Tuned last winter, third floor without a lift
0 | 2000 | Wedding chairs for a day | Two hundred, all alike
1 | 60 | Mango saplings | Kesar, knee-high | Mount Abu
2 | | Walks with your dog | Mornings before eight
1 | 8000 | Steel cupboard | Both keys are there.
1 | 450 | School books, class 7 | A few answers are already in.
0 | 300 | Empty glass jars | For pickles, any number
2 | 250 an hour | Help with tax forms | Bring last year’s along.
1 | 5500 | Water filter | Six months old
1 | 1200 | Two cricket bats | English willow, oiled
2 | 100 | Knives made sharp | While you wait, at the market hall
1 | 35000 | Scooter | One owner, new tyres
`;

/**
 * Trimming first removes the line breaks at both ends, which would otherwise become rows of their
 * own.
 */
const further = FURTHER.trim()
  .split('\n')
  .map((line, index): Sketch => {
    // An empty price stays an empty text. The city is undefined in lines that end with the
    // description.
    const [kind, price, name = '', description, city] = line.split('|').map((part) => part.trim());
    // Without a city, every third row takes the place at its own index and the others take the
    // first place. Row 3 gets allPlaces[3], row 4 gets allPlaces[0]. The last such row is 15, so
    // the list of places needs at least sixteen entries.
    const place = city ? placeOf(city) : allPlaces[index % 3 === 0 ? index : 0]!;
    // Row 7, the mango saplings, becomes ad 17 of owner 136. As 7 % 4 is 3, all three members have
    // asked about it, while rows 0, 4 and 8 have no enquiries.
    return {
      id: 10 + index,
      owner: 101 + index * 5,
      kind: Number(kind),
      price,
      name,
      description,
      place,
      address: `${place.city}, ${place.state}`,
      askedBy: [102, 105, 108].slice(0, index % 4),
    };
  });

export function adsSeed() {
  // Each call makes new ad objects, so changes to one list of ads don't reach another.
  const ads = [...KNOWN, ...further].map(makeAd);
  return {
    /** New ones first, then those of the sample data by their ids. */
    ads,
    // Filters anew on every call, so an approval or a closing counts from the next request on.
    open: () => ads.filter(({ isApproved, isClosed }) => isApproved && !isClosed),
    // Takes ids as texts or numbers, and also finds ads that are closed or not yet approved.
    find: (id: unknown) => ads.find((ad) => ad.id === Number(id)) ?? null,
    /** Adds an ad, which then waits for the club's approval. */
    add(told: Omit<Sketch, 'id'>): Ad {
      // One more than the highest id in use: the first ad added to the sample data gets 27.
      const id = Math.max(...ads.map((ad) => ad.id)) + 1;
      // What the caller tells replaces the values before it, but the id comes last and can't be
      // replaced.
      const ad = makeAd({ created: new Date().toISOString(), pictures: [], isApproved: false, ...told, id });
      // Put in front to keep the newest ad first, the order that open passes on.
      ads.unshift(ad);
      return ad;
    },
  };
}
