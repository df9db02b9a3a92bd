/*
 * Tests how groups are joined, created and changed, and which of them offer a card, all through
 * the app's own requests. Each test starts as member 1 and signs in as somebody else to check what
 * others may see or do. Most calls go through ask, which rejects on a refusal; creation uses the
 * client directly, because the test needs the status of refused replies.
 */
import { beforeEach, expect, test } from 'vitest';
import { Apis } from '@/api/Apis';
import { ask } from '@/api/ask';
import { getBusinessDoc, getGroupUserIdCard } from '@/api/documents';
import {
  createOrUpdateSite,
  createSite,
  getSite,
  joinOrLeaveSite,
  joinOrLeaveSiteWithCode,
  joinOrLeaveSiteWithCodeDocument,
  myGroupLists2,
  sites,
} from '@/api/groups';
import { signInAs, startBackend } from '@/testing/backend';

startBackend();
beforeEach(() => signInAs(1));

/**
 * Serves as logo, cover and document alike, since these tests don't look at its content.
 */
const file = new File(['…'], 'logo.png');
const directory = (searchText = '') => ask(sites, { sortBy: 'relevance', page: 1, searchText });
const groupOf = async (id: string) => (await ask(getSite, { id })).data;

test('joining follows the rules of the group, and can be taken back', async () => {
  // Sends neither a code nor a document, so it succeeds only where the group wants neither.
  const plain = (type: 'join' | 'cancel' | 'exit', site_id: string) => ask(joinOrLeaveSite, { site_id, type });
  // Reads the two marks as a pair: belongs to the group, and waits to be let in.
  const marks = async (id: string) => {
    const { is_joined_user, is_joined_request } = await groupOf(id);
    return [is_joined_user, is_joined_request];
  };
  await plain('join', '8');
  // Group 8 takes members at once, without a request.
  expect(await marks('8')).toEqual([true, false]);
  expect((await ask(getGroupUserIdCard, { site_id: '8' })).data).toMatchObject({ user: { name: 'Asha Patel' } });
  await plain('exit', '8');
  expect(await marks('8')).toEqual([false, false]);
  await plain('cancel', '14');
  await plain('join', '14');
  // Group 14 has to approve its members, so joining leaves a request and no membership.
  expect(await marks('14')).toEqual([false, true]);

  const withCode = { site_id: '12', security_code: 'oak', dynamic_field_value: '17' };
  await expect(ask(joinOrLeaveSiteWithCode, withCode)).rejects.toThrow('This code is wrong.');
  // The code is accepted with a capital and a blank at its end. Even the right code leads only to
  // a request, as the marks show.
  await ask(joinOrLeaveSiteWithCode, { ...withCode, security_code: 'Banyan ' });
  expect(await marks('12')).toEqual([false, true]);
  // The plain request is refused for lack of a document. The one that carries a file gets through
  // and leaves a request.
  await expect(plain('join', '13')).rejects.toThrow('Please add a document.');
  const withDocument = { site_id: '13', security_code: '', dynamic_field_value: '', user_document: file };
  await ask(joinOrLeaveSiteWithCodeDocument, withDocument);
  expect(await marks('13')).toEqual([false, true]);

  await expect(plain('join', '11')).rejects.toThrow('This group is full.');
  await expect(plain('join', '9')).rejects.toThrow('Only its creator');
  // Member 1 is the creator of group 5 and so can't leave it.
  await expect(plain('exit', '5')).rejects.toThrow('manage');
});

/**
 * The parts below are shared by the forms of two tests. Creation adds only a name, while the
 * change adds contact, socials and the covers to delete.
 */
const told = { asset_type_id: '31', description: 'Stars', is_idcard_enable: '0', logo: file, images: [file] };
/**
 * The values are strings because the handler compares them with 'true' and '1'. The const
 * assertion keeps their literal types.
 */
const closed = { visibility: 'true', is_enable_request: 'true', is_post_moderate: '1', is_security_code: '1' } as const;
const rules = { ...closed, dynamic_field_label: 'House number', is_user_document_required: '0' };

test('a new group waits for the club, and nobody has more than two that wait', async () => {
  const create = (name: string) => Apis.getApiClient().send(createSite, { ...told, ...rules, name });
  // This attempt adds no group, so it doesn't count towards the limit.
  expect(await create('chess club')).toMatchObject({ status: 2, message: 'A group of this name exists already.' });
  const { data } = await create('Star Gazers');
  expect(await groupOf(data!.id)).toMatchObject({
    is_approved: 'Pending',
    security_code: expect.stringMatching(/^\d{6}$/),
  });
  // The directory lists approved groups only, while the creator finds the waiting group among
  // their own.
  expect((await directory('star')).data).toEqual([]);
  expect((await ask(myGroupLists2, { page: 1 })).data.yourGroup.map(({ name }) => name)).toContain('Star Gazers');
  const limit = 'You have exceeded the maximum limit for group create';
  // Star Gazers was still allowed and the next one isn't, so with a limit of two, member 1 had one
  // group waiting already.
  expect(await create('Moon Gazers')).toMatchObject({ status: 0, message: limit });
  await signInAs(2);
  // Others get the same answer as for a group that doesn't exist.
  await expect(groupOf(data!.id)).rejects.toThrow('This group is no longer there.');
});

test('its creator changes a group as a whole, but doesn’t open a private one to everybody', async () => {
  const before = await groupOf('5');
  // The first cover is deleted and the others must stay in their order.
  const [first, ...others] = before.images;
  const contact = { contact_name: 'Asha', mobile_no: '9876543210', address: '', pincode: '380009', location_id: '4' };
  const socials = { facebook: '', twitter: '', linkedin: '', instagram: 'https://example.com/weavers' };
  const form = {
    ...told,
    ...rules,
    ...contact,
    socials,
    id: '5',
    name: 'Weavers',
    link: '',
    delete_image_ids: [first!.id],
  };
  await ask(createOrUpdateSite, form);
  const after = await groupOf('5');
  // The city isn't in the form: it comes from the place with location_id 4.
  expect(after).toMatchObject({ name: 'Weavers', socials, contact: { city: 'Navrangpura', pincode: '380009' } });
  // The newly sent image stands last, so it is cut off before the comparison.
  expect(after.images.map(({ id }) => id).slice(0, -1)).toEqual(others.map(({ id }) => id));
  expect(after.members_count).toBe(before.members_count);
  await expect(ask(createOrUpdateSite, { ...form, visibility: 'false' })).rejects.toThrow('can’t become public');
  // Member 6 isn't the creator of group 5, so even a form that was accepted before is refused.
  await signInAs(6);
  await expect(ask(createOrUpdateSite, form)).rejects.toThrow('Only its creator');
});

test('one group has a card for those who join it', async () => {
  const templates = async (business_id: string) => {
    const wanted = { document_type: 'document', type: 'group', template_subtype: 'joinGroupTemplate' };
    return (await ask(getBusinessDoc, { ...wanted, business_id, page: '1', limit: '100' })).data;
  };
  expect(await templates('8')).toEqual([]);
  const [template] = await templates('6');
  // Fetches the card's address to show that it leads to a real picture.
  expect((await fetch(template!.front_full_url)).headers.get('content-type')).toBe('image/svg+xml');
});
