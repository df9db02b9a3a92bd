import { optional, type Read, type Reader, record, rows, texts } from '@/core/record';
import { newsArticle } from './news';
import { get, olderRead, read, replyWith, wholeReply } from './operation';

/** Reads the breaking news, from a reply or from the copy stored on the device. */
export const breakingNewsList = rows(newsArticle);

const category = record(texts('id', 'name', 'category_slug', 'category_logo'));
const business = record(texts('id', 'name', 'description', 'business_logo_url', 'avg_rating'));
const advertisement = record(texts('id', 'name', 'descriptions', 'address', 'advertisement_images', 'ads_type_text'));
export type HomeCategory = Read<typeof category>;
export type HomeBusiness = Read<typeof business>;
export type HomeAdvertisement = Read<typeof advertisement>;

/** A list for one strip of the home page; empty if the reply has no list there, so that the other strips still show. */
const strip =
  <T>(item: Reader<T>): Reader<T[]> =>
  (value) =>
    Array.isArray(value) ? rows(item)(value) : [];

const homePage = record({
  breakingNews: breakingNewsList,
  category: strip(category),
  getRecommandedBusiness: strip(business),
  marketPlaceAds: strip(advertisement),
});
export type HomePage = Read<typeof homePage>;

/** What the home screens show of the whole club. */
export const homepage = olderRead('/api/homepage', {}, { reply: replyWith(homePage) });

const instruction = record({
  ...texts('id', 'application_id', 'user_id', 'button_name', 'navigatetype', 'navigateto', 'target_audience'),
  ...texts('start_date', 'end_date', 'status', 'created_at', 'updated_at', 'full_url', 'banner_fullurl'),
});
/** A message of the club's office to every member, with a target to open. */
export type InstructionData = Read<typeof instruction>;
export const instructionData = optional(instruction);

export const getInstructions = read('instructions', {}, { reply: replyWith(instructionData) });
export const getBrandingData = get('getBrandingData', {}, { token: false, reply: replyWith(wholeReply) });
