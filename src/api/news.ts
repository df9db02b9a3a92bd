import { globals } from '@/core/globals';
import { isOn, numberOf, type Read, type Reader, record, recordOrEmpty, rows, textOf, texts } from '@/core/record';
import { byNewId } from './again';
import { allRows } from './allRows';
import { ask } from './ask';
import { isSameText } from './isSameText';
import type { Arguments, Scalar } from './keys';
import { file, fixed, idsOnView, joined, keys, number, oneOf, wanted } from './keys';
import { commonResponse, post, read, replyWith, upload } from './operation';
import { getProfile } from './profile';

const page = keys({ page: number, limit: fixed('10') });

/** Empty texts once the person has left the club. */
const person = recordOrEmpty(texts('id', 'name', 'profile_url'));

const articleFields = {
  /** `name` is the headline, `categories` the name of its category, `created_at_diff` its age in words. */
  ...texts('id', 'name', 'visits', 'category_id', 'categories', 'business_logo_url', 'created_at', 'created_at_diff'),
  user: person,
};
export const newsArticle = record(articleFields);
/** An article as every list has it, also the device's copy of the breaking news. */
export type NewsArticle = Read<typeof newsArticle>;

const newsLists = recordOrEmpty({
  breakingNewsList: rows(newsArticle),
  featuredNewsList: rows(newsArticle),
  forYou: rows(newsArticle),
});
type NewsLists = Read<typeof newsLists>;
/** Reads the lists of news. A village has only one, which becomes `forYou`. */
const newsData: Reader<NewsLists> = (value, at) => newsLists(Array.isArray(value) ? { forYou: value } : value, at);
/** The category "" is all news. Each page has all breaking and featured ones. */
export const newsList = read(
  'newsList',
  keys('category_id', { page: number, limit: oneOf('5', '10') }, 'searchText', { isMyVillage: oneOf('', '1') }),
  { reply: replyWith(newsData) },
);
export const savedNewsList = read('savedNewsList', page, { reply: replyWith(rows(newsArticle)) });
export const draftNewsList = read('draftNewsList', keys(page, { searchText: fixed('') }), {
  reply: replyWith(rows(newsArticle)),
});

const replyFields = {
  ...texts('id', 'comment', 'file', 'file_url', 'created_at_diff'),
  user: person,
};
const newsComment = record({ ...replyFields, replies: rows(record(replyFields)) });
/** A comment has a picture only if `file` names one, whatever `file_url` says. */
export type NewsComment = Read<typeof newsComment>;
export type NewsReply = NewsComment['replies'][number];

const newsDetailsRecord = record({
  ...articleFields,
  /** HTML from outside. */
  description: textOf,
  comment_allowed: (value: unknown) => textOf(value) === '' || isOn(value),
  totalComment: (count: unknown) => numberOf(count),
  is_user_news_saved: isOn,
  /** What only the editor needs; `locations` are names with commas between them, and `save_status` marks a draft. */
  news: recordOrEmpty({
    ...texts('category_id', 'locations'),
    is_breaking: isOn,
    is_featured: isOn,
    save_status: isOn,
  }),
});
export type NewsDetails = Read<typeof newsDetailsRecord>;
const newsDetailsModel = replyWith(
  record({ newsDetails: newsDetailsRecord, comments: rows(newsComment), relatedNews: rows(newsArticle) }),
);
export const newsDetails = read('newsDetails', keys('news_id'), { reply: newsDetailsModel });
/** Saves the article for the member, or removes it from the saved ones if it is there. */
export const saveUnSaveNews = post('saveUnSaveNews', keys('news_id', { isSaved: wanted }), {
  again: {
    isDone: async ({ news_id, isSaved }) =>
      (await ask(newsDetails, { news_id })).data.newsDetails.is_user_news_saved === isSaved,
  },
  reply: commonResponse,
});

/**
 * What the member wants to read: "category", "states" and "district", each with its values and commas between them.
 * Also reads the copy stored on the device.
 */
export const newsInterests = rows(record(texts('name', 'value')));
export type NewsInterests = Read<typeof newsInterests>;
export const saveUserInterestinNews = post(
  'saveUserInterestinNews',
  keys({ states: joined, category_ids: joined, district: joined }),
  { again: 'harmless', reply: replyWith(newsInterests) },
);

// Comments, which posts have too
export const newsCommentLists = read(
  'newsCommentLists',
  keys('news_id', { page: number, type: oneOf('news', 'post') }),
  { reply: replyWith(rows(newsComment)) },
);
/**
 * `public_post_comment_id` names the comment to answer, and `before` the answers that it had. Without it, the text is a
 * new comment.
 */
const commentKeys = keys('post_id comment public_post_comment_id', {
  type: oneOf('news', 'post'),
  before: idsOnView,
});
export const commentPostWithoutFile = post('commentPost', commentKeys, {
  about: ['type', 'post_id', 'public_post_comment_id'],
  again: (said) =>
    byNewId(
      async () =>
        (await neighboursOf(said))
          .filter(({ user, comment }) => user.id === globals.userID && isSameText(comment, said.comment))
          .map(({ id }) => id),
      undefined,
      textOf(said.public_post_comment_id) === '' ? undefined : said.before,
    ),
  reply: commonResponse,
});
/** Returns the comments among which a new one will stand: the newest, or the answers to the same comment. */
async function neighboursOf(said: Arguments<typeof commentKeys>): Promise<NewsReply[]> {
  const { post_id: news_id, type, public_post_comment_id: answered } = said;
  // Nobody answers comments further down, and the back end may never stop sending pages.
  for (let page = 1, more = true; more && page <= 20; page += 1) {
    const { data, loadMore } = await ask(newsCommentLists, { news_id, type, page });
    if (textOf(answered) === '') return data;
    const comment = data.find(({ id }) => id === textOf(answered));
    if (comment) return comment.replies;
    more = Number(loadMore) === 1;
  }
  return [];
}

// Authors
const newsAuthor = recordOrEmpty({
  authorDetails: recordOrEmpty({
    ...texts('name', 'email', 'phone', 'profile_url'),
    location: recordOrEmpty(texts('city', 'district', 'state', 'pincode')),
  }),
  authorNewsList: rows(newsArticle),
});
export type NewsAuthor = Read<typeof newsAuthor>;
/** Articles on a page of an author's. A page with fewer is the last. */
export const AUTHOR_PAGE = 10;
export const newsAuthorDetails = read(
  'newsAuthorDetails',
  keys('author_id', { searchText: fixed(''), page: number, limit: fixed(AUTHOR_PAGE) }),
  { reply: replyWith(newsAuthor) },
);
export const requestForAuthor = post('requestForAuthor', keys({ type: oneOf('request', 'cancel') }), {
  again: { isDone: async ({ type }) => isOn((await ask(getProfile)).data.author_request) === (type === 'request') },
  reply: commonResponse,
});
/**
 * Saves an article. A `save_status` of "1" makes it a draft, "0" publishes it. The banner must be sent even if it
 * hasn't changed.
 */
export const createUpdateNews = upload(
  'createUpdateNews',
  keys(
    'category_id title description id comment_allowed',
    { locations: joined },
    'is_breaking is_featured save_status',
    { banner_image: file },
  ),
  {
    about: ['id'],
    async again({ id, title, save_status }) {
      const isPublished = textOf(save_status) !== '1';
      if (textOf(id) !== '') {
        if (!isPublished || !(await isDraft(id))) return 'harmless';
        return { isDone: async () => !(await isDraft(id)) && { data: { id: textOf(id) } } };
      }
      // An article that waits for the club may stand in no list, so nothing tells whether it has arrived.
      if (isPublished) return 'unclear';
      return byNewId(
        () => draftsCalled(textOf(title)),
        (draft) => ({ data: { id: draft } }),
      );
    },
    reply: replyWith(recordOrEmpty(texts('id'))),
  },
);
const isDraft = async (news_id: Scalar): Promise<boolean> =>
  (await ask(newsDetails, { news_id })).data.newsDetails.news.save_status;
const draftsCalled = async (title: string): Promise<string[]> =>
  (await allRows((page) => ask(draftNewsList, { page })))
    .filter(({ name }) => isSameText(name, title))
    .map(({ id }) => id);
