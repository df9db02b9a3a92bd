import type { Images, Site } from '@/api/groups';
import { type Problem, type SocialNetwork, socialNetworks } from '@/components/fields';
import type { Address } from '@/components/pincode';
import { isPincode } from '@/core/isPincode';
import { label } from '@/core/LanguageLabels';
import { linkProblem } from '@/core/linkProblem';
import { Validations } from '@/core/Validations';
import { fetchPicture } from '@/platform/pictureFiles';
import { categoryProblem, type GroupSettings, nameProblem, settingsToSend } from './groupSettings';
import { type Logo, logoProblem } from './PictureFields';

/** All that the settings of a group hold until they are saved. */
export interface SiteDraft extends GroupSettings, Record<SocialNetwork, string> {
  website: string;
  contactPerson: string;
  contactNumber: string;
  streetAddress: string;
  place: Address;
  covers: readonly (Images | File)[];
  logo: Logo;
}

export function draftOf(site: Site): SiteDraft {
  const { contact } = site;
  const isPrivate = site.visibility.toLowerCase() === 'private';
  return {
    groupName: site.name,
    groupDescription: site.description,
    categoryId: site.asset_type.id,
    groupPrivacy: isPrivate ? 'Private' : 'Public',
    isIdCard: site.is_idcard_enable,
    isJoinRequest: isPrivate && site.is_enable_request,
    isPostModerate: site.is_post_moderate,
    isGroupDocument: site.is_user_document_required,
    isSecurityCode: site.is_security_code,
    extraFieldLabel: site.dynamic_field_label,
    website: site.link,
    ...site.socials,
    contactPerson: contact.name,
    contactNumber: contact.mobile_no,
    streetAddress: contact.address,
    place: {
      pincode: contact.pincode,
      country: contact.country,
      state: contact.state,
      district: '',
      city: contact.city,
      location_id: contact.location_id,
    },
    covers: site.images,
    logo: site.logo,
  };
}

/** Returns what a save sends, but for the pictures. */
export const siteToSend = (id: string, draft: SiteDraft) => ({
  ...settingsToSend(draft),
  id,
  link: draft.website,
  contact_name: draft.contactPerson,
  mobile_no: draft.contactNumber,
  address: draft.streetAddress,
  pincode: draft.place.pincode,
  location_id: draft.place.location_id,
  socials: Object.fromEntries(socialNetworks.map((network) => [network, draft[network]])),
});

/**
 * Values that are saved together: a street and its town, the code and its question. The description is a group of its
 * own, so that the member is asked if another device has changed it, too.
 */
export const TOGETHER = [
  ['streetAddress', 'place'],
  ['isSecurityCode', 'extraFieldLabel'],
  ['groupDescription'],
] as const;

/** Returns what members read of a group of `TOGETHER`. */
export function toldOf(site: SiteDraft, [first]: readonly (keyof SiteDraft)[]): string {
  if (first === 'groupDescription') return site.groupDescription;
  if (first === 'streetAddress') return `${site.streetAddress} ${site.place.pincode}`.trim();
  const state = site.isSecurityCode ? label('app_str_yes', 'Yes') : label('app_str_no', 'No');
  return `${label('app_str_security_code', 'Security Code')}: ${[state, site.extraFieldLabel].filter(Boolean).join(', ')}`;
}

/**
 * Finds the covers that were `sent` and stored though the reply got lost. They are among those `added` since the form
 * was opened, as are covers from other devices: only the size of the files tells them apart.
 */
export async function arrivedAmong(added: readonly Images[], sent: readonly File[]): Promise<Map<File, Images>> {
  const arrived = new Map<File, Images>();
  if (sent.length === 0) return arrived;
  const pictures = await Promise.all(added.map(({ url }) => fetchPicture(url)));
  for (const [index, { size }] of pictures.entries()) {
    const file = sent.find((one) => one.size === size && !arrived.has(one));
    if (file) arrived.set(file, added[index]!);
  }
  return arrived;
}

/**
 * Returns what a save tells of the covers: only what was taken out and added here, so that those of other devices stay.
 */
export function coversToSend(start: readonly Images[], covers: SiteDraft['covers'], arrived: Map<File, Images>) {
  const files = covers.filter((cover) => cover instanceof File);
  const kept = [...covers, ...files.map((file) => arrived.get(file))];
  return {
    delete_image_ids: [...start, ...arrived.values()].filter((image) => !kept.includes(image)).map(({ id }) => id),
    images: files.filter((file) => !arrived.has(file)),
  };
}

const socialProblem = (network: SocialNetwork, address: string): Problem =>
  Validations.validateSocailProfileURL.problem(address, {
    isBlank: true,
    msg: label('app_str_invalid_social_url', 'Please enter valid {network} URL').replace('{network}', network),
  });

const SHORTEST_NUMBER = 10;
const numberProblem = (number: string): Problem =>
  number !== '' &&
  number.length < SHORTEST_NUMBER &&
  label('app_str_sign_up_mobile_no_error', 'Please enter a valid mobile number');

/** Half a pincode is refused. None is fine, as a group can do without an address. */
const placeProblem = (place: Address): Problem =>
  place.pincode !== '' && !isPincode(place) && Validations.validatePincode.problem('');

/** Checks only what the member has changed. An older text that is wrong by now would keep them from saving anything. */
export const problemsSince = (start: SiteDraft) => ({
  website: (website: string): Problem => website !== start.website && linkProblem(website),
  social: (network: SocialNetwork, address: string): Problem =>
    address !== start[network] && socialProblem(network, address),
  number: (number: string): Problem => number !== start.contactNumber && numberProblem(number),
  place: (place: Address): Problem => place.pincode !== start.place.pincode && placeProblem(place),
});
export type Problems = ReturnType<typeof problemsSince>;

const problems = {
  general: ({ groupName, categoryId, website, logo }, since) => [
    nameProblem(groupName),
    categoryProblem(categoryId),
    since.website(website),
    logoProblem(logo),
  ],
  social: (draft, since) => socialNetworks.map((network) => since.social(network, draft[network])),
  privacy: () => [],
  contact: ({ contactNumber, place }, since) => [since.number(contactNumber), since.place(place)],
} satisfies Record<string, (draft: SiteDraft, since: Problems) => Problem[]>;

export type SettingsTab = keyof typeof problems;
export const settingsTabs = Object.keys(problems) as SettingsTab[];

/** Returns the first tab with something that can't be saved. */
export const firstWrongTab = (draft: SiteDraft, since: Problems): SettingsTab | undefined =>
  settingsTabs.find((tab) => problems[tab](draft, since).some(Boolean));
