/*
 * Builds the full record of one group for the member who asks. It starts from the record that
 * lists use and adds settings, contact, covers and collection flags. Some fields depend on who
 * asks: the code goes to the creator alone, and the date of joining, designation and class are
 * those of the asking member. The date format is shared with the member list.
 */
import { type Handlers, ok, type Received } from '../call';
import type { Group } from '../data/groups';
import { userRecord } from '../data/members';
import { allPlaces } from '../data/places';
import { groupRecord, onGroup } from './groups';

/**
 * The fixed time zone keeps the day the same wherever the code runs: '2021-01-05T23:30:00Z' stays
 * on 5 January.
 */
export const dayOf = (time: string) =>
  new Date(time).toLocaleDateString('en-IN', { day: 'numeric', month: 'short', year: 'numeric', timeZone: 'UTC' });

/**
 * A group without a contact gets its empty value back unchanged. Country, state, city and pincode
 * are looked up from location_id and stay undefined if no place matches.
 */
function contactRecord({ id, contact, created }: Group) {
  const place = allPlaces.find((one) => one.id === contact?.location_id);
  return (
    contact && {
      id,
      site_id: id,
      ...contact,
      country: place?.country,
      state: place?.state,
      city: place?.city,
      pincode: place?.pincode,
      created_at: created,
      updated_at: created,
    }
  );
}

/** Returns the whole record of a group, for the member who asks. */
function siteRecord(received: Received, group: Group) {
  const { origin, member } = received;
  // The count is taken out here because this record carries it as members_count.
  const { totalMembers, ...record } = groupRecord(received, group);
  // Undefined for somebody who hasn't joined, which leads to an empty member_since and a null
  // designation and class.
  const own = group.members.find((one) => one.member === member!.id);
  const { collection } = group;
  return {
    ...record,
    application_id: 2,
    link: group.link,
    created_by: userRecord(received, group.creator),
    approved_by: null,
    is_approved: group.isApproved ? 'Approved' : 'Pending',
    status: 1,
    approved_at: group.isApproved ? group.created : null,
    updated_at: group.created,
    is_agree: 1,
    is_post_moderate: Number(group.isModerated),
    security_code: group.creator === member!.id ? group.code : null,
    is_delete_request: Number(group.deleteReason !== ''),
    delete_reason: group.deleteReason || null,
    members_count: totalMembers,
    member_since: own ? dayOf(own.since) : '',
    created_date: dayOf(group.created),
    custom_greeting_message: group.greeting || null,
    is_idcard_enable: Number(group.hasCards),
    is_recent_payees_donors: Number(collection?.showsRecent ?? false),
    is_top_payees_donors: Number(collection?.showsTop ?? false),
    designation_name: own?.designation ?? null,
    class_name: own?.class ?? null,
    is_payment_enable: Number(collection?.isEnabled ?? false),
    default_image: null,
    socials: group.socials,
    contact: contactRecord(group),
    images: group.covers.map(({ id, path }) => ({ id, site_id: group.id, url: origin + path })),
  };
}

export const handlers: Handlers = {
  getSite: onGroup((group, received) => ok(siteRecord(received, group))),
};
