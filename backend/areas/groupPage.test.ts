/*
 * Tests the group page through the same requests that the app sends: members, requests to join,
 * messages, removal, invitation codes and collections. Each test starts signed in as member 1 and
 * switches to another member where rights matter. A refusal from the backend makes ask reject, so
 * refusals are checked by their messages. One test also looks straight into the backend's store.
 */
import { beforeEach, expect, test } from 'vitest';
import { ask } from '@/api/ask';
import {
  acceptInvitation,
  cancelRequest,
  designationList,
  pendingJoinMembers,
  removeGroupMember,
  searchSiteMembers,
  sendMessage,
  siteMembers,
  siteMembersModel,
  siteRoles,
  suggestSiteMembers,
} from '@/api/groupPage';
import { generateInvitationCode, getSite, joinOrLeaveSite, joinOrLeaveSiteWithCode } from '@/api/groups';
import { paymentDetails } from '@/api/payments';
import { parse } from '@/core/record';
import { signInAs, startBackend } from '@/testing/backend';
import { chatSeed } from '../data/chat';

const backend = startBackend();
beforeEach(() => signInAs(1));

/**
 * Gives the first page only, which is enough for the counts and names checked below.
 */
const membersOf = async (site_id: string) => (await ask(siteMembers, { site_id, page: '1' })).data;
const namesOf = (people: { name: string }[]) => people.map(({ name }) => name);

test('members come by name, ten at a time, beside those who run the group', async () => {
  const pages = await Promise.all(
    [1, 2, 3, 4].map((page) => ask(searchSiteMembers, { site_id: '6', searchText: '', page })),
  );
  const names = pages.flatMap(({ data }) => namesOf(data.members));
  // Three full pages and a fourth with one member make 31 plain members. loadMore is 1 until the
  // last page, where it is 0.
  expect(pages.map(({ data, loadMore }) => [data.members.length, loadMore])).toEqual([
    ...[1, 2, 3].map(() => [10, 1]),
    [1, 0],
  ]);
  // The names of all four pages are joined first, so the order must also hold from one page to the
  // next.
  expect(names).toEqual(names.toSorted((a, b) => a.localeCompare(b)));
  // A reply that goes through JSON and the model once more must come out the same, so the model
  // has to cover its fields.
  expect(parse(JSON.stringify(pages[0]), siteMembersModel)).toEqual(pages[0]);

  const { creator, managements } = pages[0]!.data;
  expect([creator, managements].map(namesOf)).toEqual([['Lakshmi Nair'], ['Amit Bhatt', 'Hansa Doshi']]);
  // The first manager has a designation from the list, the second one in the group's own words
  // with id 0. Ids are strings here although the handler makes numbers.
  const designations = managements.map((one) => [
    one.designation_id,
    one.designation_name || one.custom_designation_name,
  ]);
  expect(designations).toEqual([
    ['11', 'President'],
    ['0', 'Keeper of the tea'],
  ]);
  expect((await ask(designationList, { site_id: '6' })).data[0]).toMatchObject({ id: '11', name: 'President' });
  expect((await ask(siteRoles, { site_id: '6' })).data[1]).toMatchObject({ id: managements[0]!.role_id });

  // The blank and the capitals check that the search trims and ignores case: ' VIK' becomes 'vik'.
  const { data } = await ask(searchSiteMembers, { site_id: '6', searchText: ' VIK', page: 1 });
  expect(namesOf(data.members)).toEqual(['Vikram Rathod']);
  // Lakshmi Nair is the creator, and suggestions find her because they don't separate people by
  // role.
  expect(namesOf((await ask(suggestSiteMembers, { site_id: '6', searchText: 'laks' })).data)).toEqual(['Lakshmi Nair']);
});

test('those who run a group decide who joins, once for each request', async () => {
  // Counts the requests on all pages, and rejects for members who don't run the group.
  const waiting = async () => (await ask(pendingJoinMembers, { site_id: '5', page: 1 })).total;
  expect((await membersOf('7')).totalPendingRequest).toBe(2);
  await signInAs(2);
  await ask(joinOrLeaveSite, { site_id: '5', type: 'join' });
  // Member 2 doesn't run group 5. The list of requests is refused outright, while the member list
  // still comes, with a total of 0.
  await expect(waiting()).rejects.toThrow('creator and managers');
  expect((await membersOf('5')).totalPendingRequest).toBe(0);

  await signInAs(1);
  expect((await membersOf('5')).totalPendingRequest).toBe(13);
  const pages = await Promise.all([1, 2].map((page) => ask(pendingJoinMembers, { site_id: '5', page })));
  const requests = pages.flatMap(({ data }) => data);
  // Thirteen different ids over two pages prove that no request is repeated or lost where the
  // pages meet.
  expect(new Set(requests.map(({ id }) => id)).size).toBe(13);
  const documents = requests.map(({ group_document }) => group_document.front_full_url.split('.').at(-1));
  // A request without a document has an empty ending, which the filter drops. Two documents
  // remain, in the order of the requests.
  expect(documents.filter(Boolean)).toEqual(['svg', 'pdf']);
  expect(requests.some(({ singlebusiness }) => singlebusiness.id === '')).toBe(true);
  expect(requests.some(({ location }) => location.city === '')).toBe(true);
  expect(requests.some(({ associated_groups }) => associated_groups.length > 1)).toBe(true);

  const [rohan, second] = requests;
  expect(rohan).toMatchObject({ name: 'Rohan Mehta', location: { city: 'Ahmedabad' } });
  // These are functions because each is sent twice: the first time it settles the request, the
  // second time it must fail.
  const accept = () => ask(acceptInvitation, { id: rohan!.request_id, user_id: rohan!.id, site_id: '5' });
  const decline = () => ask(cancelRequest, { site_id: '5', user_id: second!.id, reason: 'Unknown' });
  expect((await accept()).message).toBe('Rohan Mehta is a member now.');
  await decline();
  for (const again of [accept, decline]) await expect(again()).rejects.toThrow('This request is no longer there.');
  // One request accepted and one declined leave 13 - 2 = 11.
  expect(await waiting()).toBe(11);
  expect(namesOf((await membersOf('5')).members)).toContain('Rohan Mehta');
});

test('what a member writes to another from the group’s page stands in their chat', async () => {
  await ask(sendMessage, { message: 'May I come on Saturday?', user_id: '6' });
  // Reads the chat from the store instead of asking for it, so the test covers what sendMessage
  // wrote and not how chats are shown. The newest message stands last.
  const { messages } = backend().store.of(chatSeed).between(1, 6)!;
  expect(messages.at(-1)).toMatchObject({ from: 1, text: 'May I come on Saturday?' });
});

test('a creator removes members, but nobody the creator', async () => {
  const remove = (user_id: string) => ask(removeGroupMember, { site_id: '5', user_id, reason: 'Moved away' });
  // Member 1 is the creator of group 5 and passes the first check, so this refusal comes from the
  // second.
  await expect(remove('1')).rejects.toThrow('The group’s creator can’t be removed.');
  await remove('6');
  expect(namesOf((await membersOf('5')).members)).not.toContain('Vikram Rathod');
  await signInAs(166);
  // The check for the creator comes before the search for the member, so it doesn't matter whether
  // 169 belongs to the group.
  await expect(remove('169')).rejects.toThrow('Only the group’s creator');
});

test('a new code takes the place of the old one, and a code alone doesn’t make a group ask for it', async () => {
  // Only the creator can make a new code or read it in the group's record, and for group 12 that
  // is member 124.
  await signInAs(124);
  const { code } = await ask(generateInvitationCode, { id: '12' });
  expect((await ask(getSite, { id: '12' })).data.security_code).toBe(code);
  await signInAs(1);
  const joinWith = (security_code: string) =>
    ask(joinOrLeaveSiteWithCode, { site_id: '12', security_code, dynamic_field_value: '' });
  // 'banyan' was the code of this group until the new one replaced it.
  await expect(joinWith('banyan')).rejects.toThrow('This code is wrong.');
  await joinWith(code);
  // Group 5 has a code but doesn't ask for it: the code and the wish for it are stored apart.
  expect((await ask(getSite, { id: '5' })).data).toMatchObject({
    security_code: expect.stringMatching(/^\d{6}$/),
    is_security_code: false,
  });
});

test('a collection tells its state and its button; most groups have none', async () => {
  const collection = async (site_id: string) => (await ask(paymentDetails, { site_id })).data;
  expect(await collection('5')).toMatchObject({ status: '0' });
  expect(await collection('6')).toMatchObject({ status: '1', payment_button_name: 'Pay yearly fee' });
  // A group without a collection gets a refusal, not an empty record.
  await expect(collection('8')).rejects.toThrow('doesn’t collect money');
});
