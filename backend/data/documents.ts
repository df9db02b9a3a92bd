import { drawn } from '../pictures';

/**
 * A document, or a template for a card or a banner. `owner` is the id of a group or a business, or 0 for the whole
 * club.
 */
export interface StoredDocument {
  id: number;
  owner: number;
  type: 'group' | 'business' | '';
  kind: 'document' | 'templates';
  /** "business" for all documents, even those of groups. Otherwise, what the template is for. */
  subtype: string;
  name: string;
  description: string;
  isVisible: boolean;
  /** For a document, `front` is its cover and `back` its file. A template has its picture in front. */
  front: string;
  back: string;
  category: string | null;
  /** How a banner looks that is made with this template. */
  style: Record<'footer_color' | 'photo_shape' | 'photo_position' | 'bottomTextColor', string> | null;
}

type Told = Pick<StoredDocument, 'owner' | 'name' | 'front'> & Partial<StoredDocument>;

const usual = {
  type: 'group',
  kind: 'document',
  subtype: 'business',
  description: '',
  isVisible: true,
  category: null,
  style: null,
} satisfies Partial<StoredDocument>;

const WALKERS = 6;
const walks = [
  ...['Lake at dawn', 'Riverside path', 'Mango grove', 'Old fort', 'Temple hill', 'Salt flats', 'Bird sanctuary'],
  ...['Botanical garden', 'Cotton fields', 'Railway bridge', 'Potters’ village', 'Stepwell', 'Sea wall'],
  ...['Banyan avenue', 'Windmills'],
];
/** Documents of a group. The name of a file tells what it shows, and a folder before it the number of pages. */
const walkersDocuments: Omit<Told, 'owner'>[] = [
  ...walks.map((walk) => ({
    name: walk,
    description: `Map of the walk: ${walk}`,
    front: drawn('view', walk),
    back: drawn('view', `Map of ${walk}`),
  })),
  { name: 'First aid list', front: drawn('view', 'First aid'), back: '/files/document/first-aid.pdf' },
  { name: 'Minutes of the last meeting', front: '/files/document/minutes.pdf', back: '/files/document/minutes.pdf' },
  { name: 'Accounts', isVisible: false, front: drawn('view', 'Accounts'), back: '/files/document/2/accounts.pdf' },
  {
    name: 'Phone numbers',
    isVisible: false,
    front: drawn('view', 'Phones'),
    back: '/files/document/phone-numbers.pdf',
  },
  {
    name: 'Draft of the new rules',
    isVisible: false,
    front: drawn('view', 'Draft'),
    back: '/files/document/draft.pdf',
  },
  { name: 'The winding path', front: drawn('view', 'Winding'), back: '/files/view/The%20winding%20path.gif' },
  {
    name: 'Rules for dogs',
    description: 'On a lead until the river.',
    front: drawn('view', 'Dogs'),
    back: '/files/document/1/rules.pdf',
  },
  {
    name: 'Rules for walkers',
    description: 'Who leads, who follows, who tea.',
    front: drawn('view', 'Walkers'),
    back: '/files/document/3/rules.pdf',
  },
];
const loomsDocuments: Omit<Told, 'owner'>[] = [
  {
    name: 'Price list',
    description: 'Valid until Diwali',
    front: drawn('view', 'Prices'),
    back: '/files/document/prices.pdf',
  },
  { name: 'How our cloth is dyed', front: drawn('view', 'Indigo'), back: drawn('view', 'Indigo vats') },
  { name: 'Lease', isVisible: false, front: drawn('shop', 'Patel Handlooms'), back: '/files/document/4/lease.pdf' },
];

/** The folder in which the app looks for templates that shared links name. */
const TEMPLATES = '/files/app2/document/business/';
const FOR_ALL = [
  ...['Sunrise', 'Lake', 'Mist', 'Garden', 'Hills', 'Birds', 'Tea', 'Rain'].map((name) => [name, 'Good morning']),
  ...['Diwali', 'Holi', 'Eid', 'Christmas', 'Onam', 'Pongal', 'Navratri', 'Uttarayan'].map((name) => [
    name,
    'Festivals',
  ]),
  ...['Lotus', 'Hands', 'Lamp', 'Stars', 'Waves'].map((name) => [name, 'Thank you']),
  ...['Marigolds', 'Rings', 'Henna'].map((name) => [name, 'Weddings & more']),
] as [name: string, category: string][];

export const templateCategories = ['Good morning', 'Festivals', 'Thank you', 'Weddings & more', 'Empty shelf'];

const COLOURS = [
  { footer_color: '#7a4a21', bottomTextColor: '#ffffff' },
  { footer_color: '#f6d9a8', bottomTextColor: '#33261a' },
  { footer_color: '#2c544f', bottomTextColor: '#f6efe2' },
  { footer_color: '#33436e', bottomTextColor: '#ffe9a8' },
];

/** Returns the look of a template. Together they have every shape in every position. The last one has none. */
const styleOf = (index: number): StoredDocument['style'] =>
  index === FOR_ALL.length - 1
    ? null
    : {
        ...COLOURS[index % COLOURS.length]!,
        photo_shape: ['square', 'circle'][index % 2]!,
        photo_position: ['left', 'center', 'right'][index % 3]!,
      };

const template = (name: string, index: number): Omit<Told, 'owner'> => ({
  name: `${name}.svg`,
  kind: 'templates',
  subtype: 'quotes',
  front: `${TEMPLATES}${encodeURIComponent(name)}.svg`,
  style: styleOf(index),
});

const known: Told[] = [
  ...walkersDocuments.map((told) => ({ ...told, owner: WALKERS })),
  {
    owner: WALKERS,
    subtype: 'joinGroupTemplate',
    name: 'welcome.svg',
    front: drawn('card', 'Sunday morning'),
  },
  ...loomsDocuments.map((told) => ({ ...told, owner: 1, type: 'business' as const })),
  ...FOR_ALL.map(([name, category], index) => ({
    ...template(name, index),
    owner: 0,
    type: '' as const,
    category,
  })),
  // The last name has to be encoded wherever it stands in an address.
  ...['Loom', 'Spindle', 'Yarn & dye 100%'].map((name, index) => ({ ...template(name, index + 1), owner: 5 })),
];

const make = (told: Told, id: number): StoredDocument => ({ ...usual, back: told.front, ...told, id });

export function documentsSeed() {
  const documents = known.map((told, index) => make(told, index + 1));
  return {
    documents,
    find: (id: unknown) => documents.find((document) => document.id === Number(id)),
    add: (told: Told) => void documents.push(make(told, documents.length + 1)),
  };
}
