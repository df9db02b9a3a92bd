/*
 * Serves the news: lists, single articles, saved ones and drafts, author pages, the editor and the
 * members' interests. The handlers filter the one list of articles in the store and turn what is
 * left into records, short ones for lists and a full one for a single article. Visits, savers and
 * edits are written straight onto the stored articles, so the next request sees them. Who may see
 * an article is decided in one place, which the lookup by id and the author page share; the other
 * lists check the state themselves.
 */
import { type Handlers, ok, page, type Received, type Reply, refuse, type Served, said } from '../call';
import { ageOf } from '../data/age';
import { commentRecord } from '../data/comments';
import { membersSeed, portrait, userRecord } from '../data/members';
import { type Article, newsCategories, newsSeed } from '../data/news';
import { uploadsSeed } from '../files';
import { textIn } from '../texts';
import { namesIn, text } from '../values';

/**
 * An article's details bring only its first comments, while `totalComment` counts them all.
 */
const FIRST_COMMENTS = 3;
const RELATED = 3;

const isPublished = ({ state }: Article) => state === 'published';

/** Whether a member can see an article. Only the author sees drafts, and articles that wait for the club's approval. */
const isSeenBy = (member: Received['member'], article: Article) =>
  isPublished(article) || article.author === member!.id;

/**
 * Returns null both for an unknown id and for an article that the member can't see, so callers
 * can't tell the two apart or reveal a draft by accident.
 */
export function findArticle({ store, member }: Received, id: unknown): Article | null {
  const article = store.of(newsSeed).find(id);
  return article && isSeenBy(member, article) ? article : null;
}

/** Returns a handler for requests about an article. It refuses if the article is gone. */
const onArticle = (answer: (article: Article, received: Received) => Reply) => (received: Received) => {
  // The request must carry the id as `news_id`; a handler whose request names it otherwise has to
  // call `findArticle` itself.
  const article = findArticle(received, received.values.news_id);
  return article ? answer(article, received) : refuse('This article is no longer there.');
};

/** Returns an article as lists have it. */
function articleRecord(served: Served, article: Article) {
  // The banner is a path from the root. `business_logo` is just the part after its last slash, and
  // `business_logo_url` is the whole path behind the server's origin.
  const { id, author, headline, category, banner, created, visits } = article;
  // The author's record may be missing, and then `user` is empty too. Otherwise only the id, name
  // and picture are passed on.
  const user = userRecord(served, author);
  return {
    id,
    application_id: 2,
    name: headline,
    visits,
    user_id: author,
    asset_type_id: 3,
    category_id: category.id,
    business_logo: banner.split('/').at(-1),
    created_at: created,
    business_slug: `news-${id}`,
    entity_type: 'news',
    categories: textIn(served.lang, category.name),
    business_logo_url: served.origin + banner,
    created_at_diff: ageOf(created),
    user: user && { id: user.id, name: user.name, profile_url: user.profile_url },
  };
}

/** Returns the whole record of an article. Its switches are numbers or texts: the real back end sends both. */
function detailsRecord(received: Received, article: Article) {
  const { id, html, locations, isBreaking, isFeatured, takesComments, state, category, savers, comments } = article;
  // Even ids give texts and odd ones numbers: a switch that is on is "1" for article 10 and 1 for
  // article 9. Clients must convert before testing, since the text "0" counts as true.
  const bit = (isOn: boolean) => (id % 2 === 0 ? String(Number(isOn)) : Number(isOn));
  // The nested `news` record has an id of its own: for article 10 it is 5010, while `news_id` is
  // 10. Its `save_status` is 1 for drafts only, so a waiting article looks like a published one
  // here.
  return {
    ...articleRecord(received, article),
    description: html,
    comment_allowed: bit(takesComments),
    totalComment: comments.length,
    is_user_news_saved: savers.has(received.member!.id),
    news: {
      id: id + 5000,
      news_id: id,
      user_id: article.author,
      category_id: category.id,
      locations,
      comment_allowed: bit(takesComments),
      is_breaking: bit(isBreaking),
      is_featured: bit(isFeatured),
      save_status: Number(state === 'draft'),
    },
    edited_user: null,
  };
}

function articlePage(received: Received, articles: Article[]): Reply {
  // What `page` returns besides the items goes into the reply next to the data; clients find
  // `loadMore` there.
  const { items, ...counts } = page(articles, received.values.page);
  return ok(
    items.map((article) => articleRecord(received, article)),
    counts,
  );
}

/** Sorts articles: those on the member's topics and places come first. */
function byInterest({ store, member }: Received, articles: Article[]): Article[] {
  // A member who never saved interests gets the articles in their stored order.
  const interests = store.of(newsSeed).interests.get(member!.id);
  if (!interests) return articles;
  const categories = namesIn(interests.category_ids);
  const districts = namesIn(interests.district);
  // One match is enough, the topic or any of the places. The ids are compared as texts, because
  // the interests are kept as text such as "704, 702".
  const isWanted = ({ category, locations }: Article) =>
    categories.includes(String(category.id)) || namesIn(locations).some((place) => districts.includes(place));
  // Both halves keep their order and nothing is lost, so the total stays right. This must happen
  // before the list is cut into pages, or each page would be sorted by itself.
  return [...articles.filter(isWanted), ...articles.filter((article) => !isWanted(article))];
}

/** Returns the breaking news, also for the home page. */
export const breakingNews = (served: Served) =>
  served.store
    .of(newsSeed)
    .articles.filter((article) => isPublished(article) && article.isBreaking)
    .map((article) => articleRecord(served, article));

/**
 * Returns the values of an article from the editor. One that is sent for publication waits for the club's approval,
 * unless it was published before.
 */
function told({ store, values, files }: Received, stored?: Article) {
  // An empty category becomes 0. An id that isn't found keeps the stored category, or takes the
  // first one for a new article.
  const id = Number(values.category_id);
  const isStillPublished = stored && isPublished(stored);
  // `save_status` "1" makes a draft, even of a published article. Otherwise a published one stays
  // published, and a draft or new one becomes "waiting". The banner is stored while this object is
  // built, so callers should make their refusals first, and each request needs a picture, edits
  // too.
  return {
    headline: text(values.title),
    html: text(values.description),
    category: newsCategories.find((category) => category.id === id) ?? stored?.category ?? newsCategories[0]!,
    locations: text(values.locations),
    isBreaking: values.is_breaking === '1',
    isFeatured: values.is_featured === '1',
    takesComments: values.comment_allowed === '1',
    state: values.save_status === '1' ? 'draft' : isStillPublished ? 'published' : 'waiting',
    banner: store.of(uploadsSeed).keep(files.banner_image![0]!),
  } satisfies Partial<Article>;
}

export const handlers: Handlers = {
  /** Returns articles. Those of a village are one plain list, without the breaking and featured news apart. */
  newsList(received) {
    const { store, member, values } = received;
    // An empty search is part of every headline, so it filters nothing out.
    const words = text(values.searchText).toLowerCase().trim();
    // Category and village count only if they are sent. The village filter wants the member's city
    // as a whole name among the article's places.
    const found = store
      .of(newsSeed)
      .articles.filter(
        (article) =>
          isPublished(article) &&
          article.headline.toLowerCase().includes(words) &&
          (!values.category_id || article.category.id === Number(values.category_id)) &&
          (!values.isMyVillage || namesIn(article.locations).includes(member!.city)),
      );
    // Only this list is sorted by interest and paged. The breaking and featured news below come
    // from all of `found`, so they are the same beside each page but still follow the search.
    const { items, ...counts } = page(byInterest(received, found), values.page, Number(values.limit));
    const records = (articles: Article[]) => articles.map((article) => articleRecord(received, article));
    if (values.isMyVillage) return ok(records(items), counts);
    return ok(
      {
        breakingNewsList: records(found.filter(({ isBreaking }) => isBreaking)),
        featuredNewsList: records(found.filter(({ isFeatured }) => isFeatured)),
        forYou: records(items),
      },
      counts,
    );
  },

  newsDetails: onArticle((article, received) => {
    const { store } = received;
    // Counted before the record is built, so the reply includes this visit. A null stays null;
    // adding 1 to it would start a count at 1.
    if (article.visits !== null) article.visits += 1;
    const related = store
      .of(newsSeed)
      .articles.filter((one) => one !== article && isPublished(one) && one.category.id === article.category.id);
    return ok({
      newsDetails: detailsRecord(received, article),
      comments: article.comments
        .slice(0, FIRST_COMMENTS)
        .map((comment) => commentRecord(received, 'news', article.id, comment)),
      relatedNews: related.slice(0, RELATED).map((one) => articleRecord(received, one)),
    });
  }),

  saveUnSaveNews: onArticle(({ savers }, { member }) => {
    // `delete` tells whether the member was among the savers, so one call both checks and removes.
    // Sending the request twice restores the first state.
    if (savers.delete(member!.id)) return said('No longer saved.');
    savers.add(member!.id);
    return said('Saved.');
  }),
  // A saved article that goes back to draft disappears from this list but keeps its savers, so it
  // returns once it is published again.
  savedNewsList: (received) =>
    articlePage(
      received,
      received.store.of(newsSeed).articles.filter((one) => isPublished(one) && one.savers.has(received.member!.id)),
    ),
  // Waiting articles aren't drafts: their author finds them on the author page instead.
  draftNewsList: (received) =>
    articlePage(
      received,
      received.store
        .of(newsSeed)
        .articles.filter(({ state, author }) => state === 'draft' && author === received.member!.id),
    ),

  newsAuthorDetails(received) {
    const { store, member, origin, values } = received;
    const author = store.of(membersSeed).byId(values.author_id);
    if (!author) return refuse('This author has left the club.');
    const { name, email, phone, shown, city, district, state, pincode } = author;
    // Drafts are left out even for the author. Waiting articles show only when authors look at
    // their own page.
    const written = store
      .of(newsSeed)
      .articles.filter((one) => one.author === author.id && one.state !== 'draft' && isSeenBy(member, one));
    const { items, total } = page(written, values.page);
    // This is how the app learns that the page before was the last: the reply has no `loadMore`.
    if (items.length === 0 && Number(values.page) > 1) return refuse('No data found');
    // An author without articles still gets this reply for page 1, with an empty list, so that the
    // details can be shown.
    return ok(
      {
        authorDetails: {
          name,
          email: shown.includes('email_visibility') ? email : null,
          phone: shown.includes('phone_number_visibility') ? phone : null,
          profile_url: portrait(origin, author),
          location: { city, district, state, pincode },
        },
        authorNewsList: items.map((article) => articleRecord(received, article)),
      },
      { total },
    );
  },
  requestForAuthor({ member, values }) {
    // Any type other than "request" withdraws. The right to write, `is_news_author`, isn't touched
    // here.
    member!.author_request = values.type === 'request' ? 1 : 0;
    return said(member!.author_request ? 'The club will look at your request.' : 'Your request has been withdrawn.');
  },

  createUpdateNews(received) {
    const { store, member, values } = received;
    if (!member!.is_news_author) return refuse('Only news authors can write articles.');
    if (/lotter(y|ies)/i.test(text(values.title))) return refuse("News about lotteries isn't allowed.");
    // Both functions are called without their object, so they must work without `this`.
    const { find, add } = store.of(newsSeed);
    if (!values.id)
      return said('Your article has been saved.', { id: add({ ...told(received), author: member!.id }).id });
    const article = find(values.id);
    // An unknown id gives undefined here, which is no member's id, so it is refused in the same
    // way as someone else's article.
    if (article?.author !== member!.id) return refuse('This article isn’t yours.');
    // The stored object itself is changed. Its id, author, visits, savers and comments stay,
    // because `told` doesn't return them.
    Object.assign(article, told(received, article));
    return said('Your article has been saved.', { id: article.id });
  },

  saveUserInterestinNews({ store, member, values }) {
    const { category_ids, states, district } = values;
    // Lists become one text, such as "704, 702", which `byInterest` splits again. Saving replaces
    // all earlier interests.
    const interests = { category_ids: text(category_ids), states: text(states), district: text(district) };
    store.of(newsSeed).interests.set(member!.id, interests);
    return said('Your interests have been saved.', [
      { name: 'category', value: interests.category_ids },
      { name: 'states', value: interests.states },
      { name: 'district', value: interests.district },
    ]);
  },
};
