import type { BusinessDataList } from '@/api/businesses';
import type { SaveBusinessReq } from '@/api/businessManagement';
import type { Address } from '@/components/pincode';
import { plainText } from '@/core/plainText';
import { namesIn, textOf } from '@/core/record';
import { rowsOf } from '../fields/entries';
import { type Links, linksOf } from '../fields/SocialLinks';
import { descriptionToSend } from './description';
import { type Week, weekOf, workingHours } from './hours';

/** The texts of the form, by the wire's keys. */
export type TextKey =
  | ('name' | 'phone' | 'email_id' | 'description' | 'establishment_year' | 'website_url')
  | ('address' | 'latitude' | 'longitude' | 'street_address' | 'locality' | 'taluka');

/** The values in the editor that only Save will save. */
export interface Draft extends Record<TextKey, string>, Links, Week {
  place: Address;
  activities: readonly string[];
  timezone: string;
  tags: readonly string[];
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
    activities: activitiesOf(business).map(({ text }) => text),
    ...weekOf(business.hoursOperation),
    timezone: textOf(business.timezone),
    ...linksOf(business.social_profiles),
    tags: tagsIn(textOf(business.metatags)),
  };
}

/** Returns the tags in a text, each of them once. */
export const tagsIn = (text: string): string[] => [...new Set(namesIn(text.replace(/[[\]]/g, '')))];

const activitiesOf = ({ business_activities }: BusinessDataList) =>
  business_activities.map(({ id, activity_title }) => ({ id, text: textOf(activity_title) }));

function activitiesToSend(business: BusinessDataList, activities: readonly string[]) {
  const { rows, gone } = rowsOf(activities, activitiesOf(business));
  const row =
    (operation: '' | 'delete') =>
    ({ id, text }: (typeof rows)[number]) => ({ id, activity_title: text, operation });
  return [...rows.map(row('')), ...gone.map(row('delete'))];
}

/** Returns what Save sends: the stored business with the values of the draft. */
export function requestOf(business: BusinessDataList, draft: Draft): SaveBusinessReq {
  const { place, activities, tags, description, ...texts } = draft;
  const stored = textOf(business.descriptions);
  return {
    id: business.id,
    user_id: business.user_id,
    parent_category: business.parent_category_name,
    mobile: textOf(business.mobile),
    ...texts,
    // Keyboards put a blank after the address that they fill in.
    email_id: draft.email_id.trim(),
    // A description that hasn't been changed keeps its formatting.
    description: description === plainText(stored) ? stored : descriptionToSend(description),
    ...place,
    location_id: place.location_id || '0',
    metatags: tags.join(', '),
    business_activities: activitiesToSend(business, activities),
    working_hours: workingHours(draft, draft.timezone),
  };
}

/** Whether the business has moved to another city, but still has its old address; without one, its old position. */
export function isAddressLeftBehind(business: BusinessDataList, draft: Draft): boolean {
  const stored = draftOf(business);
  const key = stored.address ? 'address' : 'latitude';
  const hasMoved = stored.place.city !== '' && draft.place.city !== stored.place.city;
  return hasMoved && stored[key] !== '' && draft[key] === stored[key];
}

/** Returns the keys whose values Save would change. */
export function unsavedKeys(business: BusinessDataList, draft: Draft): (keyof SaveBusinessReq)[] {
  const stored = requestOf(business, draftOf(business));
  const sent = requestOf(business, draft);
  const keys = Object.keys(sent) as (keyof SaveBusinessReq)[];
  return keys.filter((key) => JSON.stringify(sent[key]) !== JSON.stringify(stored[key]));
}
