import type { Owners } from '@/api/businesses';
import type { OwnerData } from '@/api/businessManagement';
import { dayIn } from '@/core/dates';
import { textOf } from '@/core/record';
import { type Entry, rowsOf } from '../fields/entries';
import { linksOf } from '../fields/SocialLinks';

/**
 * Returns the values of an owner's form. E-mail address and number may be missing in the `profile`; they also stand in
 * the `owner` row of the business, which may be older.
 */
export function ownerDraft(owner?: Owners, profile?: OwnerData) {
  return {
    /** The stored photo by its address, or a new one as a file; empty for none. */
    photo: textOf(profile?.photo_thumbnail) as string | File,
    full_name: textOf(profile?.full_name),
    email_id: textOf(profile?.email_id) || textOf(owner?.email),
    /** Empty until a country is chosen or a number typed. Until then, the form shows the first country. */
    country_code: textOf(profile?.country_code) || textOf(owner?.country_code),
    mobile: textOf(profile?.mobile) || textOf(owner?.phone),
    dob: dayIn(profile?.dob),
    designation: textOf(profile?.designation),
    gender: textOf(profile?.gender),
    father_name: textOf(profile?.father_name),
    native_village: textOf(profile?.native_village),
    maternal_home: textOf(profile?.maternal_home),
    kul_gotra: textOf(profile?.kul_gotra),
    children: childrenOf(profile).map(({ text }) => text) as readonly string[],
    social_activities: activitiesOf(profile).map(({ text }) => text) as readonly string[],
    ...linksOf(profile?.social_profiles ?? {}),
  };
}
export type OwnerDraft = ReturnType<typeof ownerDraft>;

const childrenOf = (profile?: OwnerData): Entry[] =>
  (profile?.children ?? []).map(({ id, children_name }) => ({ id, text: textOf(children_name) }));
const activitiesOf = (profile?: OwnerData): Entry[] =>
  (profile?.social_activities ?? []).map(({ id, activity_title }) => ({ id, text: textOf(activity_title) }));

/** Returns the texts as rows to send, each to be added or updated. */
const rowsToSend = (texts: readonly string[], stored: readonly Entry[]) =>
  rowsOf(texts, stored).rows.map((row) => ({ ...row, operation: row.id === 0 ? 'add' : 'update' }) as const);

/** Returns what a save sends: the stored `profile` of the owner with the values of the draft. */
export function ownerRequest({ photo, children, social_activities, ...others }: OwnerDraft, profile?: OwnerData) {
  return {
    ...others,
    social_profiles: linksOf(others),
    photo: photo instanceof File ? photo : null,
    children: rowsToSend(children, childrenOf(profile)).map(({ id, text, operation }) => ({
      id,
      children_name: text,
      operation,
    })),
    social_activities: rowsToSend(social_activities, activitiesOf(profile)).map(({ id, text, operation }) => ({
      id,
      activity_title: text,
      operation,
    })),
  };
}
