import { type Handlers, ok, page } from '../call';
import { pictureUrl } from '../pictures';
import { homeDirectory } from './directory';

interface Post {
  id: number;
  author: { id: number; name: string; business: string | null };
  category: string;
  created_at_diff: string;
  content: string;
  pictures: string[];
  likes: number;
  views: number;
  comments: number;
  link: string | null;
}

const authors = [
  { id: 1, name: 'Asha Patel', business: 'Patel Handlooms' },
  { id: 2, name: 'Rohan Mehta', business: null },
  { id: 4, name: 'Imran Shaikh', business: 'Shaikh Fresh Produce' },
  { id: 5, name: 'Lakshmi Nair', business: 'Nair & Daughters Bakery' },
  { id: 6, name: 'Vikram Rathod', business: 'Rathod Farm Tools' },
];

const subjects: [category: string, content: string, pictures: string[]][] = [
  [
    'Events',
    'The spring fair is back at the river ground this Sunday. Stalls open at nine, the music starts at five. Bring your family, and a bag for the sweets.',
    ['view/River ground', 'view/Spring fair', 'view/Evening music'],
  ],
  [
    'Business',
    'New stock of hand-woven cotton has arrived. Members get ten per cent off until Friday.',
    ['shop/Patel Handlooms'],
  ],
  ['Help wanted', 'Who can lend a ladder for the school wall on Saturday? Tea and a good story in return.', []],
  ['Nature', 'Morning walk around the lake. The pelicans are here again!', ['view/Lake', 'view/Pelicans']],
  [
    'Health',
    'Blood donation camp in the community hall, Tuesday ten to four. Every unit helps three people.',
    ['view/Community hall'],
  ],
  ['Food', 'Fresh bread from six in the morning, and cardamom buns while they last.', ['shop/Nair Bakery']],
  [
    'Sport',
    'Our under-15 team won the district cup. Well played, all of you!',
    ['view/Cricket ground', 'view/Cup', 'view/Team', 'view/Crowd', 'view/Parade'],
  ],
];

const ages = ['5 minutes', '1 hour', '3 hours', '8 hours', '1 day', '2 days', '4 days', '1 week', '2 weeks'];

export function postsSeed(): { posts: Post[] } {
  const posts = Array.from({ length: 46 }, (_, index): Post => {
    const [category, content, pictures] = subjects[index % subjects.length]!;
    return {
      id: 1000 - index,
      author: authors[(index * 3) % authors.length]!,
      category,
      created_at_diff: ages[Math.min(ages.length - 1, Math.floor(index / 5))]!,
      content,
      pictures,
      likes: (index * 37) % 90,
      views: 40 + ((index * 71) % 600),
      comments: (index * 5) % 9,
      link: index % 7 === 1 ? 'https://example.com/handlooms' : null,
    };
  });
  return { posts };
}

export function postRecord(origin: string, post: Post): Record<string, unknown> {
  const { id, category, created_at_diff, content, author } = post;
  return {
    id,
    user: { id: author.id, name: author.name, profile_url: pictureUrl(origin, 'person', author.name) },
    category,
    created_at_diff,
    content,
    images: post.pictures.map((name) => {
      const [kind, title] = name.split('/') as ['view' | 'shop', string];
      return { full_url: pictureUrl(origin, kind, title) };
    }),
    documents: null,
    external_link: post.link,
    likes_count: post.likes,
    is_like_by_user: 0,
    share_count: 0,
    views_count: post.views,
    comments_count: post.comments,
    business_id: author.business ? author.id : null,
    business_name: author.business,
    city: 'Ahmedabad',
  };
}

const ads = [
  ['Teak dining table', 'Seats six, twelve years old, well kept', 'Navrangpura, Ahmedabad', 'Sell'],
  ['Tutor for class 9 maths', 'Two evenings a week', 'Paldi, Ahmedabad', 'Buy'],
  ['Bicycle repair at your door', 'Same day, all brands', 'Maninagar, Ahmedabad', 'Service'],
  ['Sewing machine', '', 'Bopal, Ahmedabad', 'Sell'],
] as const;

const advertisements = (origin: string) =>
  ads.map(([name, descriptions, address, ads_type_text], index) => ({
    id: index + 1,
    name,
    descriptions,
    address,
    advertisement_images: pictureUrl(origin, 'view', name),
    ads_type_text,
  }));

export const home: Handlers = {
  'API.homepage': (received) =>
    ok({ breakingNews: [], ...homeDirectory(received), marketPlaceAds: advertisements(received.origin) }),

  'API.getAllPosts'({ store, origin, values }) {
    const { items, ...counts } = page(store.of(postsSeed).posts, values.page, Number(values.limit) || 10);
    return ok(
      items.map((post) => postRecord(origin, post)),
      counts,
    );
  },

  'API.getPinnedPosts': () => ok([], { total: 0, loadMore: 0 }),

  getInstructions: ({ origin }) =>
    ok({
      id: 1,
      application_id: 2,
      user_id: 1,
      button_name: 'Spring fair: how to get there',
      navigatetype: 'text',
      navigateto:
        'The river ground has no parking on Sunday. Buses leave from the community hall every twenty minutes from half past eight; the last one back is at ten in the evening.',
      target_audience: 'all',
      start_date: '2026-01-01',
      end_date: '2030-12-31',
      status: 1,
      created_at: '2026-01-01T09:00:00.000000Z',
      updated_at: '2026-01-01T09:00:00.000000Z',
      full_url: null,
      banner_fullurl: pictureUrl(origin, 'view', 'Spring fair'),
    }),
};
