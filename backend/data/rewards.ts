import type { OwnText } from '../texts';

/** An activity that earns points. */
export interface Activity {
  id: number;
  category: OwnText;
  title: OwnText;
  description: OwnText;
  points: number;
  terms: OwnText;
  /** A video that shows how it works: the path of a sample file, or any text that the club's office has typed. */
  video: string;
}

const activities: Activity[] = [
  {
    id: 1,
    category: 'Profile',
    title: 'Complete your profile',
    description: 'Tell the club what you do, where you live and how to reach you.',
    points: 40,
    terms: 'Once for each member. Your picture must show you.',
    video: '/files/video/sample.webm',
  },
  {
    id: 2,
    category: 'Community',
    title: 'Invite a friend',
    description: 'Somebody whom you invited joins the club.',
    points: 60,
    terms: 'For up to ten friends a year.',
    video: 'abc',
  },
  {
    id: 3,
    category: 'Community',
    title: 'Help at a club event',
    description: 'Set up tables, pour tea or look after the children for an afternoon.',
    points: 60,
    terms: 'The host of the event confirms your help.',
    video: '',
  },
];

/** An offer that costs points. */
export interface Offer {
  id: number;
  title: OwnText;
  description: OwnText | null;
  /** Some numbers are sent as texts. */
  point: number | string;
  /** The id of the business that makes the offer. Null for the club itself. */
  business: number | null;
  isScratchCard: boolean;
  code: string;
  /** The first and the last day, as "2026-10-01". */
  start: string;
  end: string | null;
  /** The paragraphs of the terms. */
  terms: OwnText[];
  /** False for old offers, which are only in the histories of those who claimed them. */
  isListed: boolean;
}

const usual = { business: null, isScratchCard: false, start: '2026-01-05', isListed: true };

const LONG_TERMS: OwnText[] = [
  'One scarf for each member, as long as they last. Colours differ, since every lot of yarn takes the dye in its own way.',
  'Show the code at the workshop in Kalupur between ten and six. The scarf can be changed for another one within a week, if it has been neither worn nor washed.',
  'The code can not be paid out, passed on to others or used together with another offer. Whoever has lost it asks at the workshop.',
  'Wash by hand in cold water, apart from white things, and dry in the shade. Plant dyes grow softer with the years.',
];

const OLD: OwnText[] = [
  'Kite',
  'Clay lamp',
  'Bag of mangoes',
  'Film night',
  'Pot of basil',
  'Block print',
  'Boat ride',
  'Jar of honey',
  'Yoga class',
  'Bus day ticket',
];

const offers: Offer[] = [
  {
    ...usual,
    id: 1,
    title: 'Box of sweets',
    description: 'Half a kilo of sweets, fresh from the oven',
    point: 50,
    business: 5,
    code: 'SWEET50',
    end: '2030-03-31',
    terms: ['Please order a day ahead.'],
  },
  {
    ...usual,
    id: 2,
    title: 'Cotton scarf',
    description: 'Hand-woven and dyed with plants',
    point: 120,
    business: 1,
    isScratchCard: true,
    code: 'LOOM120',
    start: '2026-10-01',
    end: '2030-01-31',
    terms: LONG_TERMS,
  },
  {
    ...usual,
    id: 3,
    title: 'Club mug',
    description: 'Fired in our own kiln, with the club’s sign',
    point: 500,
    code: 'MUG500',
    start: '2026-06-15',
    end: '2031-12-31',
    terms: ['To be had at the club’s office.'],
  },
  {
    ...usual,
    id: 4,
    title: 'Farm tour',
    description: 'A morning among cows and mango trees',
    point: 80,
    code: 'FARM80',
    end: '2026-11-30',
    terms: ['Children come along for free.'],
  },
  { ...usual, id: 5, title: 'Tea', description: null, point: '10', code: 'TEA10', end: null, terms: [] },
  ...OLD.map(
    (title, index): Offer => ({
      ...usual,
      id: 11 + index,
      title,
      description: 'For one',
      point: 20,
      code: `OLD${11 + index}`,
      start: '2025-01-01',
      end: '2026-12-15',
      terms: ['One for each member.'],
      isListed: false,
    }),
  ),
];

/** Points that were earned by an activity, or spent on an offer. */
export interface Movement {
  id: number;
  member: number;
  type: 'credit' | 'debit';
  point: number;
  /** The member's points after that. */
  balance: number;
  /** The id of the activity or offer. */
  cause: number;
  created: string;
}

/** The id of an offer that was deleted after somebody claimed it. */
const GONE = 99;

/** Points that Asha has earned and spent, oldest first. */
const ASHAS: [type: Movement['type'], cause: number, point: number][] = [
  ['credit', 1, 40],
  ...offers
    .filter(({ isListed }) => !isListed)
    .flatMap(({ id }): typeof ASHAS => [
      ['credit', 2 + (id % 2), 60],
      ['debit', id, 20],
    ]),
  ['debit', GONE, 40],
  ['debit', 4, 80],
];

export function rewardsSeed() {
  const movements: Movement[] = [];
  const balanceOf = (member: number): number => movements.findLast((one) => one.member === member)?.balance ?? 0;
  const move = (member: number, type: Movement['type'], cause: number, point: number, at = new Date()): void => {
    const balance = balanceOf(member) + (type === 'credit' ? point : -point);
    const id = 701 + movements.length;
    movements.push({ id, member, type, point, balance, cause, created: at.toISOString() });
  };
  ASHAS.forEach(([type, cause, point], index) => {
    move(1, type, cause, point, new Date(Date.UTC(2026, 1, 3 + index * 13, 4 + (index % 9), 25)));
  });
  return {
    activities,
    offers,
    balanceOf,
    move,
    /** Newest first. */
    movementsOf: (member: number) => movements.filter((one) => one.member === member).reverse(),
  };
}
