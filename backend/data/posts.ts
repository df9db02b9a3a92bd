import type { Served } from '../call';
import { pictureUrl } from '../pictures';
import { businessOf, membersSeed, portrait } from './members';

interface Post {
  id: number;
  /** The member who wrote it, by id. */
  author: number;
  category: string;
  created_at_diff: string;
  content: string;
  pictures: string[];
  likes: number;
  views: number;
  comments: number;
  link: string | null;
}

const authors = [1, 2, 4, 5, 6];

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

export function postRecord({ store, origin }: Served, post: Post): Record<string, unknown> {
  const { id, category, created_at_diff, content } = post;
  const author = store.of(membersSeed).byId(post.author)!;
  const business = businessOf(store, author);
  return {
    id,
    user: { id: author.id, name: author.name, profile_url: portrait(origin, author) },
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
    business_id: business?.id ?? null,
    business_name: business?.name ?? null,
    city: 'Ahmedabad',
  };
}
