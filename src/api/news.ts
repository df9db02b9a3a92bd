import { file, fixed, joined, keys, number, oneOf } from './keys';
import { post, upload } from './operation';

const page = keys({ page: number, limit: fixed('10') });

export const newsList = post(
  'newsList',
  keys('category_id', { page: number, limit: oneOf('5', '10') }, 'searchText', { isMyVillage: oneOf('', '1') }),
);
export const newsDetails = post('newsDetails', keys('news_id'));
export const savedNewsList = post('savedNewsList', page);
/** Saves the article, or drops it from the saved ones. */
export const saveUnSaveNews = post('saveUnSaveNews', keys('news_id'));
export const saveUserInterestinNews = post(
  'saveUserInterestinNews',
  keys({ states: joined, category_ids: joined, district: joined }),
);

// Comments, which posts have too
export const newsCommentLists = post(
  'newsCommentLists',
  keys('news_id', { page: number, type: oneOf('news', 'post') }),
);
export const commentPostWithoutFile = post('commentPost', keys('post_id comment public_post_comment_id type'));

// Authors
export const newsAuthorDetails = post(
  'newsAuthorDetails',
  keys('author_id', { searchText: fixed(''), page: number, limit: fixed(10) }),
);
export const requestForAuthor = post('requestForAuthor', keys({ type: oneOf('request', 'cancel') }));
export const draftNewsList = post('draftNewsList', keys(page, { searchText: fixed('') }));
/** The banner goes along even if it didn't change. */
export const createUpdateNews = upload(
  'createUpdateNews',
  keys(
    'category_id title description id comment_allowed',
    { locations: joined },
    'is_breaking is_featured save_status',
    { banner_image: file },
  ),
);
