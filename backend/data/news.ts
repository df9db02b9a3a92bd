/*
 * Builds the sample articles and keeps them, together with the interests of members, for as long
 * as the seed lives. Articles begin as sketches from three sources: three special ones written as
 * functions, the lines of `PUBLISHED`, and the headlines in `DRAFTS`. `makeArticle` completes each
 * sketch with values derived from its id, and `makeArticles` sorts the result by id. As age grows
 * with the id, this puts the published articles roughly from new to old. `newsSeed` runs all this
 * at each call, so every seed has its own articles, savers and comments.
 */
import { drawn } from '../pictures';
import type { OwnText } from '../texts';
import { hoursAgo } from './age';
import { type Comment, sampleComments } from './comments';
import { dayFromNow } from './events';

export interface Article {
  id: number;
  /** Null if the author has left the club. */
  author: number | null;
  headline: string;
  html: string;
  category: { id: number; name: OwnText };
  /** The path of its picture. */
  banner: string;
  /**
   * Usually a time, but not surely one: article 11 says "last summer", so whoever parses this has
   * to cope with failure.
   */
  created: string;
  /**
   * Null is a case of its own, as in article 11, and differs from the 0 of an article just added.
   */
  visits: number | null;
  /** Names of places, separated by commas. */
  locations: string;
  isBreaking: boolean;
  isFeatured: boolean;
  takesComments: boolean;
  /** "waiting" articles were sent for publication, and wait for the club's approval. */
  state: 'draft' | 'waiting' | 'published';
  /** The ids of members who have saved the article. */
  savers: Set<number>;
  /** Newest first. */
  comments: Comment[];
}

const NAMES: OwnText[] = ['Community', 'Business', 'Culture', 'Sport', 'Health'];
/**
 * Ids follow the order of the names, from 701 for Community to 705 for Health. A new name belongs
 * at the end, or the ids after it shift. No sample article is about Health, which makes it the
 * empty category.
 */
export const newsCategories = NAMES.map((name, index) => ({ id: 701 + index, name }));

/** The articles that Asha has saved. */
const SAVED = [2, 3, 5, 6, 9, 12, 16, 18, 25, 33];

/** The published articles, newest first: author, category, "b" for breaking or "f" for featured, headline and text. */
const PUBLISHED = `
5 | Community | b | The bridge at the old mill is closed until Friday | Buses take the road by the station. On foot you can cross by the weir.
5 | Community | b | Free eye tests in the community hall today | Three doctors are there from ten to four. Bring your old glasses along.
5 | Community | f | The lake is clean again | Ninety members carried forty sacks of rubbish away, and one bicycle.
1 | Business | f | Hand-woven cotton finds buyers abroad | Eleven workshops fill one container together, and share what it costs.
5 | Culture | f | Step wells open their doors for one weekend | Guides tell who built them, and why the water is back.
7 | Culture | | The library lends out musical instruments | The first tabla was gone within an hour.
5 | Sport | | Under-15 team brings the district cup home | Two goals fell in the last three minutes.
4 | Business | | Tomatoes are cheap for another two weeks | The harvest was good, and the road to the market is repaired.
5 | Sport | b | Sunday’s run starts half an hour earlier | It will be hot. Water waits at every second kilometre.
5 | Business | b | Milk comes two hours late today | The van has a flat tyre, and the dairy sends another one.
5 | Business | | Old town shops stay open until nine | The traders try it on Thursdays, until the end of the season.
1 | Culture | f | Twelve young weavers show their first cloth | The exhibition is in the workshop, and most pieces are for sale.
5 | Community | | Who paints the school wall? | Colours and ladders are there. What is missing is you.
7 | Community | | A reading room for night workers | It opens at six in the morning, and there is tea.
5 | Culture | | Kathak evening sold out in two days | The dancers have promised a second date in spring.
5 | Sport | | Chess players meet under the banyan tree | Ten boards, no clocks, and much good advice.
4 | Business | b | Market hall without power until noon | Traders sell in front of the hall.
5 | Community | | Pelicans return to the lake | Please keep dogs on the leash until their young can fly.
5 | Business | | New bakery trains three apprentices | The day begins at three, and ends with fresh bread.
1 | Culture | | How indigo gets into the cloth | It comes out of the vat green, and turns blue in the air.
5 | Sport | | Girls’ cricket gets a ground of its own | The first match is against the teachers.
5 | Community | | Lost umbrellas wait at the tea stall | There are fourteen by now.
7 | Culture | | Poems on the bus | Passengers vote for the ones that may stay.
5 | Business | | Repair café mends its thousandth lamp | Seven in ten things leave it working.
5 | Sport | | Night hike around the lake | By the light of the full moon, with soup at the end.
4 | Community | b | Water is turned off in Khadia tonight | From eleven to five. Please fill a bucket.
5 | Culture | | The old cinema shows films again | It begins with those that our grandparents saw there.
5 | Business | | Young founders meet old ones | Four dinners a year, one long table, no speeches.
1 | Sport | | Yoga for stiff walkers | Mondays at seven. Bring a mat.
5 | Community | | Spring fair looks for helpers | Whoever helps for two hours eats for free.
5 | Culture | | Kite makers share their secrets | Paper, glue, and a good wind in January.
4 | Business | | A bus to the wool market | It leaves at seven, and comes back with wool.
5 | Sport | | Swimming lessons on the lake shore | For children from six years on, with a parent.
7 | Community | | Grandparents tell, children draw | The best pictures hang in the library.
`;

const paragraph = (text: string) => `<p>${text}</p>`;
/**
 * Compares the whole name. A category misspelt in `PUBLISHED` would give undefined here, in spite
 * of the type, and leave its article without a category. Articles of one category share the same
 * object.
 */
const categoryOf = (name: string) => newsCategories.find((category) => category.name === name)!;

type Sketch = Pick<Article, 'id' | 'author' | 'headline' | 'html' | 'category'> & Partial<Article>;

/**
 * The age of an article in hours: 11 for article 1, 335 for article 37. It is a function because
 * the comments of an article are made with the same number.
 */
const hoursOld = (id: number) => 2 + id * 9;

/**
 * Values in the sketch win, as it is spread last. The visits vary with the id but stay between 12
 * and 611: article 9 gets 12 + 639 % 600 = 51. The set of savers is new for each article, and
 * holds member 1 if the id is in `SAVED`.
 */
const makeArticle = (sketch: Sketch): Article => ({
  banner: drawn('view', sketch.headline),
  created: hoursAgo(hoursOld(sketch.id)),
  visits: 12 + ((sketch.id * 71) % 600),
  locations: sketch.id % 3 === 1 ? 'Ahmedabad, Gandhinagar' : 'Surat',
  isBreaking: false,
  isFeatured: false,
  takesComments: true,
  state: 'published',
  savers: new Set(SAVED.includes(sketch.id) ? [1] : []),
  comments: [],
  ...sketch,
});

/**
 * The article with many comments, and with their unusual cases near the top: the second has a
 * picture, and the third has no member. The texts are numbered down from 23, which makes their
 * order visible. Comments 0, 8 and 16 get replies, whose ids are raised by 100, 108 and 116, since
 * all the calls pass the same 9.
 */
const articleOfMany = (): Sketch => ({
  id: 9,
  author: 5,
  headline: 'Everything about the spring fair',
  html: `<h2>When and where</h2><p>On the <b>river ground</b>, from nine until late. <a href="https://example.com/fair">The
    programme</a> has all the details.</p><ul><li>Sweets from six bakeries</li><li>Music from five</li></ul>
    <script>document.title = 'This must never run'</script><p>Come by bus, there is no parking.</p>`,
  category: categoryOf('Community'),
  created: `${dayFromNow(-4)}T13:05:00.000000Z`,
  comments: sampleComments(9, 23, 0, 72).map((comment, index) => ({
    ...comment,
    text: `${comment.text} (${23 - index})`,
    member: index === 2 ? null : comment.member,
    picture: index === 1 ? drawn('view', 'Last year’s fair') : null,
    replies:
      index % 8 === 0
        ? sampleComments(9, 2, index, 3 * (index + 1)).map((reply) => ({ ...reply, id: reply.id + 100 + index }))
        : [],
  })),
});

/**
 * Belongs to member 1, like the drafts, and has more than one paragraph, two places and a few
 * comments.
 */
const articleToEdit = (): Sketch => ({
  id: 10,
  author: 1,
  headline: 'A loom for everybody',
  html: '<p>The circle lends out <b>eight looms</b>, each for a month.</p><p>Whoever has never woven gets a lesson first.</p>',
  category: categoryOf('Culture'),
  locations: 'Surat, Bengaluru',
  isFeatured: true,
  comments: sampleComments(10, 3, 5, hoursOld(10)),
});

/**
 * Gathers what may be absent or odd: no author, no number of visits, a date that can't be parsed,
 * and comments turned off. Its category, 799, isn't in `newsCategories`, so a search for that id
 * there finds nothing.
 */
const articleWithGaps = (): Sketch => ({
  id: 11,
  author: null,
  headline: 'What the stars say about the harvest',
  html: paragraph('They say nothing, but they look beautiful from the hill.'),
  category: { id: 799, name: 'Astronomy' },
  created: 'last summer',
  visits: null,
  takesComments: false,
});

/**
 * Each piece but the last ends with a bar, because the pieces are joined before they are split.
 * Without it, two headlines would run together.
 */
const DRAFTS = (
  'Colours from the kitchen|My first loom|Why cotton creases|A day at the wool market|Five knots to know|' +
  'What a scarf costs|Weaving with children|Looms of our neighbours|Natural yellow|Repairing a carpet|' +
  'The sound of a workshop|Letters to a dyer|Patterns from the step wells'
).split('|');

function makeArticles(): Article[] {
  const known = [articleOfMany(), articleToEdit(), articleWithGaps()];
  const many = PUBLISHED.trim()
    .split('\n')
    .map((line, index): Sketch => {
      // Splits at the bare bar and trims afterwards, because the flag may be empty. In "7 |
      // Culture | | The library", the two bars share one space, so splitting at a bar with spaces
      // around it would take the headline for the flag. An empty flag makes the article neither
      // breaking nor featured.
      const [author, category = '', flag, headline = '', text = ''] = line.split('|').map((part) => part.trim());
      // Leaves 9, 10 and 11 free for the three special articles: index 7 becomes 8, and index 8
      // becomes 12. A fourth special article would need a wider gap.
      const id = index < 8 ? index + 1 : index + 4;
      return {
        id,
        author: Number(author),
        headline,
        html: paragraph(text),
        category: categoryOf(category),
        isBreaking: flag === 'b',
        isFeatured: flag === 'f',
        comments: sampleComments(id, id % 4, id, hoursOld(id)),
      };
    });
  // Drafts get the ids from 101 to 113, well away from the published ones. None of the sample
  // articles is "waiting".
  const drafts = DRAFTS.map(
    (headline, index): Sketch => ({
      id: 101 + index,
      author: 1,
      headline,
      html: paragraph('There is more to tell about this.'),
      category: categoryOf(index % 2 === 0 ? 'Culture' : 'Business'),
      state: 'draft',
    }),
  );
  // The special articles come first in the joined array, and only the sorting moves them between 8
  // and 12.
  return [...known, ...many, ...drafts].map(makeArticle).sort((a, b) => a.id - b.id);
}

/** The topics and places that a member wants to read about, as the form sends them. */
export type Interests = Record<'category_ids' | 'states' | 'district', string>;

export function newsSeed() {
  const articles = makeArticles();
  return {
    /** New ones first, then those of the sample data by their ids. */
    articles,
    interests: new Map<number, Interests>(),
    // Doesn't look at the state, so drafts are found, too. Callers that want only published
    // articles have to check that themselves.
    find: (id: unknown) => articles.find((article) => article.id === Number(id)) ?? null,
    add(sketch: Omit<Sketch, 'id'>): Article {
      // Looks for the highest id because the first article doesn't have it: the list starts with
      // 1, while the last draft has 113. The first one added gets 114.
      const id = Math.max(...articles.map((article) => article.id)) + 1;
      // Replaces the values that `makeArticle` would derive from the id: 114 would otherwise start
      // with 306 visits, and be over a thousand hours old. The sketch can still override these,
      // but not the id. Without a state in it, the article is published at once.
      const article = makeArticle({ created: new Date().toISOString(), visits: 0, savers: new Set(), ...sketch, id });
      articles.unshift(article);
      return article;
    },
  };
}
