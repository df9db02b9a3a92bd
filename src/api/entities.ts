import { type Read, record, recordOrEmpty, rows, texts } from '@/core/record';
import { fixed, keys } from './keys';
import { commonResponse, mobile, post, read, replyWith } from './operation';

/** What the page of a place or a person shows beyond its record. A `language` is its name, as "english", not a code. */

const entities = record({
  ...texts('id', 'name', 'business_slug', 'description', 'avg_rating', 'total_review', 'entity_type', 'categories'),
  ...texts('business_logo_url'),
});
/** Places and people nearby, grouped under a title. */
const entityNearData = record({ ...texts('id', 'title'), entities: rows(entities) });

const knowMoreData = record(texts('id', 'entity_id', 'language', 'title', 'description', 'created_at', 'updated_at'));
export type KnowMoreData = Read<typeof knowMoreData>;
const titledTexts = replyWith(rows(knowMoreData));

const videoData = record(texts('id', 'title', 'description', 'thumbnail_url', 'created_at'));
export type VideoData = Read<typeof videoData>;
const video = record({ ...texts('video_url', 'title', 'description', 'created_at'), relatedVideos: rows(videoData) });

export const getEntityNearBy = read('getEntityNearBy', keys('entity_id'), {
  token: false,
  reply: replyWith(rows(entityNearData)),
});
export const getEntityKnowMore = read('getEntityKnowMore', keys('entity_id language'), {
  token: false,
  reply: titledTexts,
});
export const getEntityCustomDetails = read('getEntityCustomDetails', keys('entity_id language'), {
  token: false,
  reply: titledTexts,
});
export const getEntityInOtherLang = read('getEntityInOtherLang', keys('entity_id language'), {
  token: false,
  reply: replyWith(recordOrEmpty(texts('description', 'short_description'))),
  // The page waits for this reply, but can do without it.
  timeout: 5000,
});
export const getEntityVideo = read('getEntityVideo', keys('entity_id'), {
  token: false,
  reply: replyWith(rows(videoData)),
});
export const getVideoById = read('getVideoById', keys('id'), { token: false, reply: replyWith(video) });
/** Tells which sections the page of a place or a person has: "1" for those that it has. */
export const getSubAssetTypeFields = read('getSubAssetTypeFields', keys('category_id asset_type_id'), {
  token: false,
  reply: replyWith(recordOrEmpty(texts('know_more', 'near_by', 'rating', 'custom_component', 'video'))),
});
export const suggestDescription = post(
  'suggestDescription',
  keys('entity_id', { entity_know_more_id: fixed('0') }, 'description'),
  { again: 'unclear', headers: mobile, reply: commonResponse },
);
