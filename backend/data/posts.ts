/*
 * Makes the club's sample posts and turns a stored post into the record that a member receives.
 * Fixed texts in three languages are combined with numbers computed from each post's index or id,
 * so that likes, views and authors vary but come out the same on each start. `makePost` fills the
 * gaps, and `postsSeed` keeps the results in two lists, one for everybody and one for groups,
 * which its `add` and `remove` change in place. `postRecord` reads a stored post without changing
 * it and needs a signed-in member.
 */
import type { Received } from '../call';
import { drawn } from '../pictures';
import { ageOf, hoursAgo } from './age';
import { type Comment, sampleComments } from './comments';
import { userRecord } from './members';
import { personOf } from './people';

/**
 * The stored form: people are held as ids, and files as paths without an origin. `postRecord`
 * resolves both when somebody asks, so a changed name or picture needs no change here.
 */
export interface Post {
  id: number;
  /** The id of the member who wrote the post. Null if they have left the club. */
  author: number | null;
  /** The id of the post's group. Null for a post that everybody can read. */
  group: number | null;
  /** Whether the post still waits for the approval of the group's creator. */
  isWaiting: boolean;
  category: string;
  /**
   * Kept as a point in time. `postRecord` sends only the age that `ageOf` derives from it at each
   * request.
   */
  created: string;
  content: string;
  /** The paths of its files. */
  pictures: string[];
  /**
   * Null for none. The last part of the path becomes the file name in the record's `url`.
   */
  document: string | null;
  /**
   * Empty for none, which `postRecord` sends as null.
   */
  link: string;
  city: string;
  /** The ids of the members who like the post. Null is one who has left the club. */
  likers: (number | null)[];
  /**
   * Null means not counted, which differs from 0: a new post starts at 0 and sends that number.
   */
  views: number | null;
  /** Newest first. */
  comments: Comment[];
  /**
   * Ids of members. They are sent for group posts only.
   */
  tagged: number[];
  /** The designation in the group that the post is meant for. Empty for all members. */
  privacy: string;
}

/** A text of a post, and its translations. */
type Told = [english: string, hindi: string, gujarati: string];

/**
 * `makeFeed` goes through these in turns, so the order matters: post 1000 takes the first, 999 the
 * second, and 993 the first again. The handlooms link goes to each index with remainder 1 by
 * seven, which is the business text only while there are seven subjects and it stands second.
 * Posts on the same subject share its array of pictures, so give a post a new array instead of
 * changing this one.
 */
const subjects: [category: string, told: Told, pictures: string[]][] = [
  [
    'Events',
    [
      'The spring fair is back at the river ground this Sunday. Stalls open at nine, the music starts at five. Bring your family, and a bag for the sweets.',
      'वसंत मेला इस रविवार फिर नदी किनारे के मैदान में लग रहा है। दुकानें नौ बजे खुलेंगी, संगीत पाँच बजे शुरू होगा। परिवार को साथ लाएँ, और मिठाइयों के लिए एक थैला भी।',
      'વસંત મેળો આ રવિવારે ફરી નદીકિનારાના મેદાનમાં ભરાય છે. સ્ટૉલ નવ વાગ્યે ખૂલશે, સંગીત પાંચ વાગ્યે શરૂ થશે. પરિવારને સાથે લાવો, અને મીઠાઈ માટે એક થેલી પણ.',
    ],
    [drawn('view', 'Market day'), drawn('view', 'Spring fair'), drawn('view', 'Evening music')],
  ],
  [
    'Business',
    [
      'New stock of hand-woven cotton has arrived. Members get ten per cent off until Friday.',
      'हाथ से बुने सूती कपड़े का नया माल आ गया है। सदस्यों को शुक्रवार तक दस प्रतिशत की छूट है।',
      'હાથે વણેલા સુતરાઉ કાપડનો નવો માલ આવી ગયો છે. સભ્યોને શુક્રવાર સુધી દસ ટકા છૂટ છે.',
    ],
    [drawn('shop', 'Patel Handlooms')],
  ],
  [
    'Help wanted',
    [
      'Who can lend a ladder for the school wall on Saturday? Tea and a good story in return.',
      'शनिवार को स्कूल की दीवार के लिए सीढ़ी कौन दे सकता है? बदले में चाय और एक अच्छी कहानी।',
      'શનિવારે શાળાની દીવાલ માટે સીડી કોણ આપી શકે? બદલામાં ચા અને એક સરસ વાર્તા.',
    ],
    [],
  ],
  [
    'Nature',
    [
      'Morning walk around the lake. The pelicans are here again!',
      'झील के चारों ओर सुबह की सैर। पेलिकन फिर आ गए हैं!',
      'તળાવની ફરતે સવારની સેર. પેલિકન ફરી આવી ગયાં છે!',
    ],
    [drawn('view', 'Lake'), drawn('view', 'Pelicans')],
  ],
  [
    'Health',
    [
      'Blood donation camp in the community hall, Tuesday ten to four. Every unit helps three people.',
      'सामुदायिक भवन में रक्तदान शिविर, मंगलवार दस से चार बजे तक। हर यूनिट से तीन लोगों को मदद मिलती है।',
      'સામુદાયિક હૉલમાં રક્તદાન શિબિર, મંગળવારે દસથી ચાર વાગ્યા સુધી. દરેક યુનિટથી ત્રણ લોકોને મદદ મળે છે.',
    ],
    [drawn('view', 'Blood donation')],
  ],
  [
    'Food',
    [
      'Fresh bread from six in the morning, and cardamom buns while they last.',
      'सुबह छह बजे से ताज़ी ब्रेड, और जब तक बचे रहें, इलायची वाले बन।',
      'સવારે છ વાગ્યાથી તાજી બ્રેડ, અને બચે ત્યાં સુધી ઇલાયચીવાળા બન.',
    ],
    [drawn('shop', 'Nair Bakery')],
  ],
  [
    'Sport',
    [
      'Our under-15 team won the district cup. Well played, all of you!',
      'हमारी अंडर-15 टीम ने ज़िला कप जीत लिया। सबने बहुत अच्छा खेला!',
      'આપણી અંડર-15 ટીમે જિલ્લા કપ જીતી લીધો. બધા બહુ સરસ રમ્યા!',
    ],
    ['Cricket ground', 'Cup', 'Team bus', 'Sweets for the team', 'Music'].map((name) => drawn('view', name)),
  ],
];

/**
 * The feed shows the Hindi text of this one, while its other posts are in English.
 */
const LAKE: Told = [
  'The lake will be cleaned tomorrow at eight in the morning. Please bring gloves and a basket. The plan is in the document.',
  'कल सुबह आठ बजे झील की सफ़ाई होगी। कृपया दस्ताने और एक टोकरी साथ लाएँ। पूरी योजना दस्तावेज़ में है।',
  'કાલે સવારે આઠ વાગ્યે તળાવની સફાઈ થશે. કૃપા કરીને હાથમોજાં અને એક ટોપલી સાથે લાવો. આખી યોજના દસ્તાવેજમાં છે.',
];
const BICYCLE: Told = [
  'This bicycle needs a new home: seven gears, one owner. Free for whoever fetches it.',
  'इस साइकिल को नया घर चाहिए: सात गियर, एक ही मालिक। जो ले जाए, उसके लिए मुफ़्त।',
  'આ સાઇકલને નવું ઘર જોઈએ છે: સાત ગિયર, એક જ માલિક. જે લઈ જાય તેના માટે મફત.',
];

/**
 * `told` takes the place of `content`, and the group comes from the key in `GROUP_POSTS`, so
 * neither needs to be written in an entry.
 */
type GroupPost = Pick<Post, 'id' | 'author' | 'category'> & Partial<Post> & { told: Told };

/**
 * The keys are group ids. Within a group the newest post stands first, and that order is all that
 * shows it: no entry sets `created`, so all of them are dated two days back.
 */
const GROUP_POSTS: Record<number, GroupPost[]> = {
  5: [
    {
      id: 2006,
      author: 172,
      category: 'Help wanted',
      told: [
        'My loom squeaks with every row. Who knows a remedy that doesn’t stain the cloth?',
        'मेरा करघा हर पंक्ति पर चरमराता है। ऐसा उपाय कौन जानता है जिससे कपड़े पर दाग़ न लगे?',
        'મારી સાળ દરેક હારે ચિચિયારી કરે છે. કાપડ પર ડાઘ ન પડે એવો ઉપાય કોણ જાણે છે?',
      ],
      isWaiting: true,
    },
    {
      id: 2005,
      author: 169,
      category: 'Business',
      told: [
        'I have two sacks of raw cotton to give away.',
        'मेरे पास देने के लिए कच्चे कपास की दो बोरियाँ हैं।',
        'મારી પાસે આપવા માટે કાચા કપાસની બે ગૂણી છે.',
      ],
      pictures: [drawn('view', 'Cotton field')],
      isWaiting: true,
    },
    {
      id: 2004,
      author: 6,
      category: 'Events',
      told: [
        'The wool market in Mount Abu opens on the tenth. Shall we share a bus?',
        'माउंट आबू का ऊन बाज़ार दस तारीख़ को खुलेगा। क्या हम मिलकर एक बस करें?',
        'માઉન્ટ આબુનું ઊનનું બજાર દસમી તારીખે ખૂલશે. આપણે સાથે મળીને એક બસ કરીએ?',
      ],
      document: '/files/document/bus-times.pdf',
      isWaiting: true,
    },
    {
      id: 2003,
      author: 6,
      category: 'General',
      told: [
        'The indigo vat is ready. Bring whatever shall be blue.',
        'नील की हौदी तैयार है। जो भी नीला करना हो, ले आइए।',
        'ગળીનો કુંડ તૈયાર છે. જે પણ વાદળી કરવું હોય તે લઈ આવો.',
      ],
      pictures: [drawn('view', 'Indigo'), drawn('view', 'Dyed yarn')],
    },
    {
      id: 2002,
      author: 166,
      category: 'Events',
      told: [
        'Thank you for Saturday! Eleven of us wove, and four had never sat at a loom before.',
        'शनिवार के लिए धन्यवाद! हम ग्यारह लोगों ने बुनाई की, और चार पहली बार करघे पर बैठे थे।',
        'શનિવાર માટે આભાર! અમે અગિયાર જણે વણાટ કર્યું, અને ચાર જણ પહેલી વાર સાળ પર બેઠા હતા.',
      ],
      link: 'https://example.com/weavers-circle',
    },
    {
      id: 2001,
      author: 1,
      category: 'Events',
      told: [
        'The committee meets on Thursday at seven, at my place. We choose the dates of the summer course.',
        'समिति की बैठक गुरुवार को सात बजे मेरे घर पर है। हम गर्मियों के कोर्स की तारीख़ें तय करेंगे।',
        'સમિતિની બેઠક ગુરુવારે સાત વાગ્યે મારા ઘરે છે. આપણે ઉનાળાના કોર્સની તારીખો નક્કી કરીશું.',
      ],
      tagged: [6, 166, 169],
      privacy: '21',
    },
  ],
  6: [
    {
      id: 2012,
      author: 5,
      category: 'Sport',
      told: [
        'This Sunday we take the path along the river. It’s flat, so come with your parents too.',
        'इस रविवार हम नदी किनारे के रास्ते से चलेंगे। रास्ता समतल है, इसलिए माता-पिता को भी साथ लाएँ।',
        'આ રવિવારે આપણે નદીકિનારાના રસ્તે ચાલીશું. રસ્તો સપાટ છે, તેથી માતા-પિતાને પણ સાથે લાવો.',
      ],
      pictures: [drawn('view', 'Riverside path')],
      tagged: [102],
    },
    {
      id: 2011,
      author: 102,
      category: 'General',
      told: [
        'Somebody left a red umbrella at the tea stall.',
        'चाय की दुकान पर किसी की लाल छतरी छूट गई है।',
        'ચાની દુકાને કોઈની લાલ છત્રી રહી ગઈ છે.',
      ],
    },
  ],
  8: [
    {
      id: 2023,
      author: 7,
      category: 'Events',
      told: [
        'On Friday we play with five minutes each. No excuses!',
        'शुक्रवार को हर कोई पाँच मिनट में खेलेगा। कोई बहाना नहीं!',
        'શુક્રવારે દરેક જણ પાંચ મિનિટમાં રમશે. કોઈ બહાનું નહીં!',
      ],
    },
    {
      id: 2022,
      author: 105,
      category: 'General',
      told: [
        'White to move, and mate in three. Who sees it?',
        'सफ़ेद की चाल, तीन चालों में मात। किसे दिखता है?',
        'સફેદની ચાલ, ત્રણ ચાલમાં માત. કોને દેખાય છે?',
      ],
    },
    {
      id: 2021,
      author: 7,
      category: 'Help wanted',
      told: [
        'We are short of one black rook. Please look in your pockets.',
        'एक काला हाथी कम है। कृपया अपनी जेबें देख लें।',
        'એક કાળો હાથી ખૂટે છે. કૃપા કરીને તમારાં ખિસ્સાં તપાસી જુઓ.',
      ],
    },
  ],
};

/** All texts above, for the translation service. */
export const translations: Told[] = [
  ...subjects.map(([, told]) => told),
  LAKE,
  BICYCLE,
  ...Object.values(GROUP_POSTS).flatMap((posts) => posts.map(({ told }) => told)),
];

/** Returns some of the members 101 to 200 as those who like a post. The fourth has left the club. */
const likersOf = (count: number, first: number) =>
  Array.from({ length: count }, (_, index) => (index === 3 ? null : 101 + ((first + index * 7) % 100)));

/**
 * `makePost` clones this for each post. Without the clone, posts would share the arrays for likers
 * and comments, and a like added to one would appear on the others.
 */
const usual = {
  group: null,
  isWaiting: false,
  pictures: [],
  document: null,
  link: '',
  city: 'Ahmedabad',
  likers: [],
  views: 12,
  comments: [],
  tagged: [],
  privacy: '',
} satisfies Partial<Post>;

/** Times in hours. */
const DAY = 24;
/**
 * A fraction of an hour, so that `5 * MINUTE` can be passed to `hoursAgo` as it is.
 */
const MINUTE = 1 / 60;

/**
 * Has no required id, because `add` assigns one. `makePost` asks for it in addition.
 */
type Sketch = Pick<Post, 'author' | 'category' | 'content'> & Partial<Post>;

/** Returns a post. What `sketch` leaves out is as usual. */
const makePost = (sketch: Sketch & { id: number }): Post => ({
  ...structuredClone(usual),
  created: hoursAgo(2 * DAY),
  ...sketch,
});

/**
 * Each id must exist in `people`, or `writtenBy` fails when it reads the city. The step of 3 in
 * `makeFeed` visits them in the order 1, 5, 2, 6, 4 and then starts again.
 */
const authors = [1, 2, 4, 5, 6];
/** Returns a post's author, and the city where they live: the post belongs there. */
const writtenBy = (author: number) => ({ author, city: personOf(author).city });
/**
 * Ages in hours, each for five posts in a row. They must ascend, because the feed is built newest
 * first and isn't sorted afterwards.
 */
const ages = [5 * MINUTE, 1, 3, 8, DAY, 2 * DAY, 4 * DAY, 7 * DAY, 14 * DAY];

/**
 * The ids run down without a gap: 1001 for the lake, 1000 to 955 for the 46 posts between, and 954
 * for the bicycle. If you change the number 46, the bicycle's id has to move too.
 */
function makeFeed(): Post[] {
  const rest = Array.from({ length: 46 }, (_, index) => {
    const [category, [content], pictures] = subjects[index % subjects.length]!;
    // Indexes 0 to 4 are five minutes old, 5 to 9 one hour. Index 45 would give position 9, one
    // past the end, so the minimum holds it at 8, which is 14 days.
    const age = ages[Math.min(ages.length - 1, Math.floor(index / 5))]!;
    // For index 1 this gives post 999 by member 5, with 37 likers and 111 views. The number of
    // likers stays below 90, and `likersOf` steps by 7 through 100 ids, so nobody likes a post
    // twice.
    return makePost({
      id: 1000 - index,
      ...writtenBy(authors[(index * 3) % authors.length]!),
      category,
      created: hoursAgo(age),
      content,
      pictures,
      likers: likersOf((index * 37) % 90, index),
      views: 40 + ((index * 71) % 600),
      comments: sampleComments(1000 - index, (index * 5) % 9, index, age),
      link: index % 7 === 1 ? 'https://example.com/handlooms' : '',
    });
  });
  // Two minutes old and thus newer than the five minutes of the next post, which is why it can
  // stand first.
  const lake = makePost({
    id: 1001,
    ...writtenBy(6),
    category: 'Nature',
    created: hoursAgo(2 * MINUTE),
    content: LAKE[1],
    document: '/files/document/cleaning-plan.pdf',
    likers: likersOf(8, 4),
    views: 31,
  });
  // Covers the null cases: no author and no count of views. It doesn't use `writtenBy`, which
  // needs a member, so the city is the usual one. At 21 days it is older than the rest and stands
  // last.
  const bicycle = makePost({
    id: 954,
    author: null,
    category: 'General',
    created: hoursAgo(21 * DAY),
    content: BICYCLE[0],
    likers: likersOf(5, 9),
    views: null,
  });
  return [lake, ...rest, bicycle];
}

/**
 * Likers come before the entry's own fields, so an entry could set them itself, while group and
 * content come last and win. Post 2006 gets 2006 % 7 = 4 likers: 107, 114, 121 and null. Keys of
 * an object are strings, hence `Number(group)`.
 */
const makeGroupPosts = (): Post[] =>
  Object.entries(GROUP_POSTS).flatMap(([group, posts]) =>
    posts.map(({ told: [content], ...post }) =>
      makePost({ likers: likersOf(post.id % 7, post.id), ...post, group: Number(group), content }),
    ),
  );

/** All posts, newest first. */
export function postsSeed() {
  /** The posts without a group, which everybody can read. */
  const posts = makeFeed();
  // Sorted by group first, then newest first within each: 2006 to 2001, then 2012, 2011, and 2023
  // to 2021.
  const groupPosts = makeGroupPosts();
  // Decides for both `add` and `remove` which list a post belongs to. It compares with null
  // exactly, so pass it a finished post: a sketch without a group has undefined there and would
  // count as a group post.
  const listOf = ({ group }: Pick<Post, 'group'>) => (group === null ? posts : groupPosts);
  // The lists are the live arrays, so whoever holds one sees later additions and removals. Each
  // call of `postsSeed` builds new ones.
  return {
    posts,
    groupPosts,
    pinned: [1001, 1000, 999],
    // Accepts the id as text too, such as "1001" from a path. Text that isn't a number becomes
    // NaN, which equals no id, so the result is null.
    find: (id: unknown) => [...posts, ...groupPosts].find((post) => post.id === Number(id)) ?? null,
    add(sketch: Sketch): void {
      // Looks at both lists, since `find` searches them together and an id must be unique across
      // them. The first post added gets 2024, even if it belongs to no group.
      const id = Math.max(...[...posts, ...groupPosts].map((post) => post.id)) + 1;
      // The sketch may override the time and the views, but not the id, which comes after it.
      const post = makePost({ created: hoursAgo(0), views: 0, ...sketch, id });
      // Goes to the front to keep the newest first.
      listOf(post).unshift(post);
    },
    // Expects the stored object itself, as `find` returns it, with its group unchanged. For a
    // copy, `indexOf` gives -1, and `splice` would then take the last post off the list.
    remove(post: Post): void {
      const list = listOf(post);
      list.splice(list.indexOf(post), 1);
    },
  };
}

/** Returns a post as the member who asks gets it. */
export function postRecord(received: Received, post: Post): Record<string, unknown> {
  // `member` must be set: the check for the member's own like below reads its id and throws
  // without one.
  const { origin, member } = received;
  const { id, category, content, city } = post;
  // May be missing, as the author can be null. The fields below then carry no user, and null for
  // the business.
  const author = userRecord(received, post.author);
  // Likers who have left still count in `likes_count`, as their null entries remain in the array.
  // For "/files/document/cleaning-plan.pdf" the document's `url` is
  // "post/document/cleaning-plan.pdf"; without a document the field is null, whereas `images` is
  // an empty array without pictures. The keys `tag` and `group_post_privacy` exist only for group
  // posts, because spreading false adds nothing.
  return {
    id,
    user: author && { id: author.id, name: author.name, profile_url: author.profile_url },
    category,
    created_at_diff: ageOf(post.created),
    content,
    images: post.pictures.map((path) => ({ full_url: origin + path })),
    documents: post.document && [
      { url: `post/document/${post.document.split('/').at(-1)}`, full_url: origin + post.document },
    ],
    external_link: post.link || null,
    likes_count: post.likers.length,
    is_like_by_user: Number(post.likers.includes(member!.id)),
    share_count: 0,
    // Missing if nobody has counted the views.
    views_count: post.views ?? undefined,
    comments_count: post.comments.length,
    business_id: author?.singlebusiness?.id ?? null,
    business_name: author?.singlebusiness?.name ?? null,
    city,
    ...(post.group !== null && {
      tag: post.tagged.map((tagged) => ({ user: userRecord(received, tagged) })),
      group_post_privacy: post.privacy,
    }),
  };
}
