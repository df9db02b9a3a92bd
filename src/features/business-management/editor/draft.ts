import type { BusinessDataList, HoursOperation } from '@/api/businesses';
import type { SaveBusinessReq } from '@/api/businessManagement';
import { saysTheSame } from '@/api/saysTheSame';
import type { Address } from '@/components/pincode';
import { namesIn, textOf } from '@/core/record';
import { allEntries, type Entries, type Entry, entriesOf } from '../fields/entries';
import { type Links, linksOf } from '../fields/SocialLinks';
import { plainText } from './description';
import { weekOf, workingHours } from './hours';

/** The texts of the form, by the wire's keys. */
export type TextKey =
  | ('name' | 'phone' | 'email_id' | 'description' | 'establishment_year' | 'website_url')
  | ('address' | 'latitude' | 'longitude' | 'street_address' | 'locality' | 'taluka');

/** What the editor holds until it is saved as a whole. */
export interface Draft extends Record<TextKey, string>, Links {
  place: Address;
  activities: Entries;
  /** Those that the member began with. */
  knownActivities: readonly Entry[];
  week: readonly HoursOperation[];
  timezone: string;
  tags: readonly string[];
  /** Stands in the input below them. */
  newTag: string;
}

export function draftOf(business: BusinessDataList): Draft {
  const { pincode, country, state, district, city } = business;
  return {
    name: textOf(business.name),
    phone: textOf(business.phone),
    email_id: textOf(business.email),
    description: plainText(textOf(business.descriptions)),
    establishment_year: textOf(business.year_of_establishment),
    website_url: textOf(business.website),
    address: textOf(business.full_address) || textOf(business.address),
    latitude: textOf(business.latitude),
    longitude: textOf(business.longitude),
    street_address: textOf(business.street_address),
    locality: textOf(business.locality),
    taluka: textOf(business.taluka),
    place: {
      pincode: textOf(pincode),
      country: textOf(country),
      state: textOf(state),
      district: textOf(district),
      city: textOf(city),
      location_id: '0',
    },
    activities: entriesOf(activitiesOf(business)),
    knownActivities: activitiesOf(business),
    week: weekOf(business.hoursOperation),
    timezone: textOf(business.timezone),
    ...linksOf(business.social_profiles),
    tags: tagsIn(textOf(business.metatags)),
    newTag: '',
  };
}

/** A place goes with its position, as the opening hours with their time zone. */
export const TOGETHER = [
  ['place', 'address', 'latitude', 'longitude', 'street_address', 'locality', 'taluka'],
  ['week', 'timezone'],
  ['activities', 'knownActivities'],
] as const;

/** The tags of a text, each of them once. */
export const tagsIn = (text: string): string[] => [...new Set(namesIn(text))];

/** The tags with what stands in the input. */
export const allTags = ({ tags, newTag }: Draft): string[] => tagsIn([...tags, newTag].join(','));

const activitiesOf = ({ business_activities }: BusinessDataList): Entry[] =>
  business_activities.map(({ id, activity_title }) => ({ id, text: textOf(activity_title) }));

/** Those that the member has left alone go as the business has them by now. */
function activitiesToSend(business: BusinessDataList, { activities, knownActivities }: Draft) {
  const stored = activitiesOf(business);
  const known = new Map(knownActivities.map(({ id, text }) => [id, text]));
  const entries = allEntries(activities);
  /** A new one may be there already: only the reply to an earlier save has got lost. */
  const idOf = (text: string) => stored.find((one) => !known.has(one.id) && saysTheSame(one.text, text))?.id ?? 0;
  const kept = entries.flatMap(({ id, text }) =>
    known.get(id) === text ? stored.filter((one) => one.id === id) : { id: id || idOf(text), text },
  );
  const removed = stored.filter(({ id }) => known.has(id) && !entries.some((entry) => entry.id === id));
  const row =
    (operation: '' | 'delete') =>
    ({ id, text }: Entry) => ({ id, activity_title: text, operation });
  return [...kept.map(row('')), ...removed.map(row('delete'))];
}

/** What a save sends, with whatever still stands in an input that adds to a list. */
export function requestOf(business: BusinessDataList, draft: Draft): SaveBusinessReq {
  const { place, activities, knownActivities, week, timezone, tags, newTag, description, ...texts } = draft;
  const stored = textOf(business.descriptions);
  return {
    id: business.id,
    user_id: business.user_id,
    parent_category: business.parent_category_name,
    mobile: textOf(business.mobile),
    ...texts,
    // Keyboards put a blank after the address that they fill in.
    email_id: draft.email_id.trim(),
    // Untouched, it keeps its formatting.
    description: description === plainText(stored) ? stored : description,
    ...place,
    location_id: place.location_id || '0',
    metatags: allTags(draft).join(', ').replace(/[[\]]/g, ''),
    business_activities: activitiesToSend(business, draft),
    working_hours: workingHours(week, timezone),
  };
}

/** The keys whose values a save would change. */
export function unsavedKeys(business: BusinessDataList, draft: Draft): (keyof SaveBusinessReq)[] {
  const stored = requestOf(business, draftOf(business));
  const sent = requestOf(business, draft);
  const keys = Object.keys(sent) as (keyof SaveBusinessReq)[];
  return keys.filter((key) => JSON.stringify(sent[key]) !== JSON.stringify(stored[key]));
}
