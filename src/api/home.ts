import { json, list, looseFields, optional, type Read, record } from '@/core/record';
import { get, olderPost, post, replyWith } from './operation';

export const breakingNewsList = list(
  record({
    ...looseFields('id', 'application_id', 'name', 'visits', 'user_id', 'asset_type_id', 'category_id'),
    ...looseFields('business_logo', 'created_at', 'business_slug', 'entity_type', 'categories'),
    ...looseFields('business_logo_url', 'created_at_diff'),
    user: json,
  }),
);
export type BreakingNewsList = Read<typeof breakingNewsList>[number];

const instructionData = record({
  ...looseFields('id', 'application_id', 'user_id', 'button_name', 'navigatetype', 'navigateto', 'target_audience'),
  ...looseFields('start_date', 'end_date', 'status', 'created_at', 'updated_at', 'full_url', 'banner_fullurl'),
});
/** A message of the club's office to every member, with a target to open. */
export type InstructionData = Read<typeof instructionData>;

export const getInstructions = post('instructions', {}, { reply: replyWith(optional(instructionData)) });
export const getBrandingData = get('getBrandingData', {}, { token: false });

export const homepage = olderPost('/api/homepage');
