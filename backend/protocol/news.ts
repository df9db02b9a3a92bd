/*
 * Declares the requests for news, their comments, authors and drafts, and for magazines.
 */
import { form, post } from './notation';

/**
 * Here `isMyVillage=|1` has no "#", so it takes the text "1", unlike in the lists of events and
 * jobs. `limit=10` and `limit=10#` differ in the same way. `states` and `category_ids` are plain
 * keys, so a JSON list would be refused for them.
 */
export const protocol = [
  post('newsList', 'newsList', 'category_id page# limit=5|10 searchText isMyVillage=|1'),
  post('newsDetails', 'newsDetails', 'news_id'),
  post('savedNewsList', 'savedNewsList', 'page# limit=10'),
  post('saveUnSaveNews', 'saveUnSaveNews', 'news_id'),
  post('saveUserInterestinNews', 'saveUserInterestinNews', 'states category_ids district'),
  post('newsCommentLists', 'newsCommentLists', 'news_id page# type=news|post'),
  post('commentPostWithoutFile', 'commentPost', 'post_id comment public_post_comment_id type'),
  post('newsAuthorDetails', 'newsAuthorDetails', 'author_id searchText= page# limit=10#'),
  post('requestForAuthor', 'requestForAuthor', 'type=request|cancel'),
  post('draftNewsList', 'draftNewsList', 'page# limit=10 searchText='),
  form(
    'createUpdateNews',
    'createUpdateNews',
    `category_id title description id comment_allowed=0|1 locations is_breaking=0|1 is_featured=0|1 save_status=0|1
     @banner_image`,
  ),

  post('magazineList', 'magazineList', 'page# limit=10#'),
  post('magazineDetail', 'magazineDetail', 'magazine_id'),
];
