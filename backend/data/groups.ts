import { drawn } from '../pictures';
import { newCode } from './codes';
import { type Collection, makeCollection } from './collections';
import type { Member } from './people';

/** A member of a group, or somebody who asks to become one. */
export interface Belonging {
  member: number;
  since: string;
  role?: 'Manager';
  /** `designation` is the member's role in the group, and `class` that of a parent's child. */
  designation?: string;
  class?: string;
  /** What the member gave when they asked to join. */
  answer?: string;
  document?: string | null;
}

export interface Group {
  id: number;
  name: string;
  description: string;
  category: string;
  /** Null if the creator has left the club. */
  creator: number | null;
  created: string;
  visibility: 'Public' | 'Private';
  /** Whether anybody can ask to join a private group. */
  takesRequests: boolean;
  /**
   * For those who join: the code they must know, the question to answer, and whether a file is needed. A private group
   * always has a code, even if `wantsCode` is false.
   */
  code: string;
  wantsCode: boolean;
  question: string;
  wantsDocument: boolean;
  /** Whether the club has approved the group. Until then, only its creator sees it. */
  isApproved: boolean;
  /** Whether members' posts wait for the creator's approval. */
  isModerated: boolean;
  hasCards: boolean;
  collection: Collection | null;
  link: string;
  /** A text that is sent with shared links. */
  greeting: string;
  logo: string | null;
  covers: { id: number; path: string }[];
  socials: Record<'facebook' | 'twitter' | 'linkedin' | 'instagram', string> | null;
  contact: { name: string; mobile_no: string; address: string; location_id: number | null } | null;
  /** How many members the group can have. */
  seats: number;
  members: Belonging[];
  requests: Belonging[];
  /** Why the creator wants the club to delete it. */
  deleteReason: string;
}

const usual = {
  visibility: 'Public',
  takesRequests: false,
  question: '',
  wantsDocument: false,
  isApproved: true,
  isModerated: false,
  hasCards: false,
  collection: null,
  link: '',
  greeting: '',
  socials: null,
  contact: null,
  seats: 10_000,
  deleteReason: '',
} satisfies Partial<Group>;
/** A private group that anybody can ask to join. */
const closed = { visibility: 'Private', takesRequests: true } as const;
/** A private group whose members are added by the creator. */
const invited = { visibility: 'Private', takesRequests: false } as const;

type Undated = Omit<Belonging, 'since'>;
type Told = Pick<Group, 'id' | 'name' | 'category' | 'description'> &
  Partial<Omit<Group, 'members' | 'requests' | 'covers' | 'wantsCode'>> & {
    /** The members besides the creator: these, and so many `others`. */
    members?: Undated[];
    others?: number;
    /** The members who ask to join: these, and so many others. */
    requests?: Undated[];
    asking?: number;
    covers?: string[];
  };

const ids = (...members: number[]): Undated[] => members.map((member) => ({ member }));

const KNOWN: Told[] = [
  {
    id: 5,
    name: 'Weavers Circle',
    category: 'Hobby',
    description:
      'We spin, dye and weave together on the first Saturday of each month. Beginners are welcome: there is always a spare loom, and somebody who shows how it works.',
    creator: 1,
    ...closed,
    isModerated: true,
    hasCards: true,
    collection: makeCollection({ isApproved: false, fields: { payment_button_name: 'Pay for yarn' } }),
    members: ids(6),
    others: 6,
    requests: [
      { member: 8 },
      { member: 184, document: '/files/document/identity-card.pdf' },
      { member: 187, document: drawn('view', 'My first scarf') },
    ],
    asking: 9,
    covers: ['Looms', 'Dyed yarn', 'Market day'],
    socials: {
      facebook: 'https://www.facebook.com/',
      twitter: 'https://x.com/',
      linkedin: '',
      instagram: 'https://www.instagram.com/',
    },
    contact: { name: 'Asha Patel', mobile_no: '9876543210', address: '12 Mill Road', location_id: 1 },
  },
  {
    id: 6,
    name: 'Sunday Walkers',
    category: 'Sport',
    description: 'Every Sunday at six from the community hall: eight kilometres, then tea. Dogs may come along.',
    creator: 5,
    hasCards: true,
    collection: makeCollection({ fields: { payment_button_name: 'Pay yearly fee', upiid: '' } }),
    members: [
      ...ids(1, 4, 6),
      { member: 102, role: 'Manager', designation: 'President' },
      { member: 115, role: 'Manager', designation: 'Keeper of the tea' },
    ],
    others: 28,
    covers: ['Riverside path', 'Lake at dawn'],
    link: 'https://example.com/sunday-walkers',
    greeting: 'Lace your boots and come along!',
    socials: { facebook: '', twitter: '', linkedin: '', instagram: 'https://www.instagram.com/' },
  },
  {
    id: 7,
    name: 'River School',
    category: 'Primary School',
    description: 'Parents and teachers of the school by the river: homework, outings and who brings the cake.',
    creator: 5,
    ...closed,
    code: '4711',
    question: 'Roll number',
    wantsDocument: true,
    members: [
      { member: 5, designation: 'Principal' },
      { member: 1, role: 'Manager', designation: 'Teacher' },
      { member: 7, designation: 'Parent', class: '5A' },
    ],
    others: 21,
    requests: [
      { member: 155, answer: '27', document: '/files/document/school-report.pdf' },
      { member: 158, answer: '31', document: drawn('view', 'School report') },
    ],
    covers: ['School yard'],
  },
  {
    id: 8,
    name: 'Chess Club',
    category: 'Hobby',
    description: 'Quiet evenings, loud discussions. Boards are there.',
    creator: 7,
    logo: null,
    others: 11,
  },
  {
    id: 9,
    name: 'Founders Table',
    category: 'Business',
    description: 'Those who started a business in this town meet for dinner four times a year.',
    creator: 6,
    ...invited,
    others: 9,
  },
  {
    id: 10,
    name: 'Old Town Traders',
    category: 'Business',
    description: 'Shops of the old town plan their opening hours, festivals and parking together.',
    creator: 1,
    isApproved: false,
  },
  {
    id: 11,
    name: 'Full House',
    category: 'Culture',
    description: 'Our theatre seats forty, and so does this group.',
    creator: 112,
    others: 39,
    seats: 40,
    covers: ['Stage'],
  },
  {
    id: 12,
    name: 'Old Classmates',
    category: 'Neighbourhood',
    description: 'Class of 1999. You know the tree under which we met.',
    creator: 124,
    ...closed,
    code: 'banyan',
    question: 'Roll Number',
    others: 17,
  },
  {
    id: 13,
    name: 'Lake View Tenants',
    category: 'Neighbourhood',
    description: 'For everybody who rents in the Lake View houses. Please bring your lease.',
    creator: 137,
    ...closed,
    wantsDocument: true,
    others: 25,
  },
  {
    id: 14,
    name: 'Photo Friends',
    category: 'Hobby',
    description: 'One subject a week, one picture each, kind words for all.',
    creator: 141,
    ...closed,
    others: 13,
    requests: ids(1),
    covers: ['Evening light'],
  },
  {
    id: 15,
    name: 'Blood Helpers',
    category: 'Health',
    description: 'Give your number, and the hospital calls when your group of blood is needed.',
    creator: 2,
  },
  {
    id: 16,
    name: 'step wells of gujarat',
    category: 'Culture',
    description: 'drawings, old photographs and sunday trips',
    others: 8,
  },
  {
    id: 32,
    name: 'Craft School Fund',
    category: 'Charity',
    description: 'We pay the fees of twelve young weavers, printers and potters, and tell you how they get on.',
    creator: 1,
    ...invited,
    collection: makeCollection({
      fields: {
        payment_button_name: 'Pay Your Fees',
        purpose: 'Fees, yarn and a warm lunch for our twelve scholars',
        minimum_payment_amount: '50.00',
        maximum_payment_amount: '0.00',
      },
      amounts: ['100', '250', '500', '1000'],
    }),
    members: ids(2, 4),
    others: 20,
    covers: ['Workshop'],
  },
];

/** The groups from 17 on. No word stands in two of their names. */
const FURTHER = `
Archery Beginners | Sport | Bows are lent, arrows are counted.
Bicycle Menders | Hobby | Bring what squeaks. We have the tools.
Cricket Under Lights | Sport | Tennis ball, eight overs a side, Thursdays after work.
Dosa Lovers | Culture | A new kitchen each month, and marks for the chutney.
Evening Debates | Culture | Two sides, ten minutes each, no shouting.
Grandparents United | Neighbourhood | School runs, stories and spare keys.
Hindi Poetry | Culture | Read your own lines or somebody else’s.
Jewellers Exchange | Business | Prices, hallmarks and honest repairers.
Kite Makers | Hobby | Paper, glue and a good wind in January.
Monsoon Trekkers | Sport | Wet boots, green hills.
New Mothers | Health | Questions at three in the morning are fine.
Quilting Bee | Hobby | Scraps become blankets for the night shelter.
Tabla Students | Culture | Practice together, so that the neighbours hear it once.
Urban Gardeners | Neighbourhood | Seeds to swap, terraces to visit.
Zero Waste Kitchen | Health | What to cook from what is left.
`;

const further = FURTHER.trim()
  .split('\n')
  .map((line, index): Told => {
    const [name = '', category = '', description = ''] = line.split(' | ');
    const kind = index % 4 === 3 ? closed : {};
    return {
      id: 17 + index,
      name,
      category,
      description,
      ...kind,
      creator: 103 + index * 6,
      others: 5 + ((index * 7) % 30),
    };
  });

const dayAfter = (day: string, days: number) => new Date(Date.parse(day) + days * 86_400_000).toISOString();

function makeGroup(sketch: Told): Group {
  const { members = [], others = 0, requests = [], asking = 0, covers = [], ...told } = sketch;
  const { id, name, creator = null } = told;
  const created = dayAfter('2022-02-01T09:30:00Z', id * 17);
  const isNamed = creator === null || members.some(({ member }) => member === creator);
  const named = isNamed ? members : [{ member: creator }, ...members];
  const known = [...named, ...requests];
  // Fills up the members with some of the ids 101 to 200. Each group begins with another one.
  const rest = ids(...Array.from({ length: 100 }, (_, index) => 101 + ((id * 13 + index * 3) % 100))).filter(
    ({ member }) => !known.some((one) => one.member === member),
  );
  const dated = (people: Undated[]) =>
    people.map((one, index) => ({ ...one, since: dayAfter(created, (index + 1) * 9) }));
  return {
    ...usual,
    logo: drawn('view', name),
    code: told.visibility === 'Private' ? newCode() : '',
    ...told,
    wantsCode: told.code !== undefined,
    creator,
    created,
    covers: covers.map((cover, index) => ({ id: id * 100 + index, path: drawn('view', cover) })),
    members: dated([...named, ...rest.slice(0, others)]),
    requests: dated([...rest.slice(others, others + asking), ...requests]),
  };
}

const CATEGORIES = ['Hobby', 'Sport', 'Culture', 'Business', 'Neighbourhood', 'Health', 'Charity', 'Primary School'];

export const groupCategories = CATEGORIES.map((name, index) => ({
  id: 31 + index,
  application_id: 2,
  parent: 2,
  name,
  created_at: '2021-01-05T08:00:00.000000Z',
  updated_at: '2021-01-05T08:00:00.000000Z',
}));

type NewGroup = Omit<Group, keyof typeof usual | 'id' | 'creator' | 'created' | 'members' | 'requests'> &
  Partial<Group>;

export function groupsSeed() {
  const groups = [...KNOWN, ...further].map(makeGroup);
  /** Returns the groups that a member sees. One that waits for the club's approval is only seen by its creator. */
  const seenBy = ({ id }: Member) => groups.filter(({ isApproved, creator }) => isApproved || creator === id);
  return {
    groups,
    seenBy,
    find: (id: unknown, asking: Member) => seenBy(asking).find((group) => group.id === Number(id)) ?? null,
    /** Adds a group, which then waits for the club's approval. */
    add(creator: Member, told: NewGroup): Group {
      const id = Math.max(...groups.map((group) => group.id)) + 1;
      const created = new Date().toISOString();
      const members = [{ member: creator.id, since: created }];
      const group = { ...usual, ...told, id, created, creator: creator.id, isApproved: false, members, requests: [] };
      groups.push(group);
      return group;
    },
  };
}

export const isAmong = (people: Belonging[], { id }: Member): boolean => people.some(({ member }) => member === id);

export const roleOf = ({ creator }: Group, { member, role }: Belonging) =>
  member === creator ? 'Creator' : (role ?? 'Member');

/** Whether a member runs the group, and decides who joins: the creator and the managers do. */
export const isRunBy = (group: Group, { id }: Member): boolean =>
  group.members.some((one) => one.member === id && roleOf(group, one) !== 'Member');
