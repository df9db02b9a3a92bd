import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { MyApp } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { pauses } from '@/core/pauses';
import { spoken } from '@/core/spoken';
import { verification } from '@/features/dashboard/shared';
import { rootStack } from '@/navigation/PageStack';
import { chooseFile } from '@/platform/photos';
import { signInAs, startBackend } from '@/testing/backend';
import { button, toldText } from '@/testing/openPage';
import { holdReply, loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { groupsSeed } from '../../../backend/data/groups';
import { GroupListTabs, MyGroupList, SearchResultGroupList } from '.';
import { myGroupsRefresh } from './shared';

vi.mock(import('@/platform/photos'), { spy: true });
const backend = startBackend();
pauses.typing = 300;

const group = (name: string) => page.getByRole('article').filter({ hasText: name });
const joining = (name: string) => group(name).getByRole('button').last();
const names = () =>
  [...document.querySelectorAll('article [class*=name]:not([inert] *)')].map(({ textContent }) => textContent);
const requests = (operation: string) => backend().received.filter((request) => request.operation.startsWith(operation));

async function open(screen: ReactNode, member = 1): Promise<void> {
  await signInAs(member);
  rootStack.reset(screen);
  await showStack();
}
async function openAll(member?: number): Promise<void> {
  await open(<GroupListTabs noBack />, member);
  await page.getByRole('tab', { name: 'All' }).click();
  await button('Sort by').click();
  await button('A-Z').click();
}
async function search(text: string): Promise<void> {
  await page.getByRole('textbox').fill(text);
}

beforeEach(() => MyApp.hideMessage());
afterEach(() => {
  verification.isRequired.set(false);
  verification.state.set('');
});

test('who tries to take a request back that has been accepted meanwhile finds the way into the group', async () => {
  await open(<SearchResultGroupList />);
  await search('photo');
  await expect.element(joining('Photo Friends')).toHaveTextContent('Cancel Request');
  const photo = backend()
    .store.of(groupsSeed)
    .groups.find(({ name }) => name === 'Photo Friends')!;
  const [request] = photo.requests.splice(
    photo.requests.findIndex(({ member }) => member === 1),
    1,
  );
  photo.members.push({ ...request!, since: new Date().toISOString() });
  await joining('Photo Friends').click();
  await expect.poll(toldText).toContain('changed meanwhile');
  await expect.element(joining('Photo Friends')).toHaveTextContent('Visit');
});

test('the button of a group follows what the member is to it', async () => {
  await openAll();
  const scrollOn = () => {
    [...document.querySelectorAll('article:not([inert] *)')].at(-1)?.scrollIntoView();
    return names().length;
  };
  await expect.poll(scrollOn).toBe(27);
  const expected = {
    'Chess Club': 'Join Group',
    'Photo Friends': 'Cancel Request',
    // A member, the creator, and a group that nobody can ask to join
    'Sunday Walkers': 'Visit',
    'Weavers Circle': 'Visit',
    'Founders Table': 'Visit',
    'Step Wells Of Gujarat': 'Join Group',
  };
  for (const [name, text] of Object.entries(expected)) await expect.element(joining(name)).toHaveTextContent(text);
});

test('what the member does shows at once, and is taken back with the reason where it fails', async () => {
  await open(<SearchResultGroupList />);
  await search('photo');
  const photo = joining('Photo Friends');
  const steps = [
    { before: 'Cancel Request', meanwhile: 'Join Group', trouble: { status: 500 }, after: 'Cancel Request' },
    { before: 'Cancel Request', meanwhile: 'Join Group', trouble: {}, after: 'Join Group' },
    { before: 'Join Group', meanwhile: 'Cancel Request', trouble: {}, after: 'Cancel Request' },
    // Back to what the member has done before, not to what the list said at first
    { before: 'Cancel Request', meanwhile: 'Join Group', trouble: { status: 500 }, after: 'Cancel Request' },
  ];
  for (const { before, meanwhile, trouble, after } of steps) {
    await expect.element(photo).toHaveTextContent(before);
    backend().trouble('joinOrLeaveSite', trouble);
    const answer = holdReply('/joinOrLeaveSite');
    await photo.click();
    await expect.element(photo).toHaveTextContent(meanwhile);
    await answer();
    await expect.element(photo).not.toHaveAttribute('aria-disabled');
    await expect.element(photo).toHaveTextContent(after);
  }
  expect(toldText()).toContain('went wrong');

  await search('full');
  await joining('Full House').click();
  await expect.poll(toldText).toContain('This group is full.');
  await expect.element(joining('Full House')).toHaveTextContent('Join Group');
});

test('a new member of an open group gets the card in the tab, but not in the search', async () => {
  await openAll();
  await joining('Chess Club').click();
  await expect.element(page.getByRole('dialog', { name: 'Chess Club' })).toBeVisible();
  expect(spoken.value.text).toBe('Welcome to Chess Club!');
  rootStack.back();
  await expect.element(joining('Chess Club')).toHaveTextContent('Visit');
  // The member's own groups have it, too.
  await page.getByRole('tab', { name: 'Your Groups' }).click();
  await expect.poll(names).toContain('Chess Club');

  await button('Search groups').click();
  await search('debates');
  await joining('Evening Debates').click();
  await expect.element(joining('Evening Debates')).toHaveTextContent('Visit');
  expect(requests('getGroupUserIdCard')).toHaveLength(1);
  rootStack.back();
  await page.getByRole('tab', { name: 'All' }).click();
  await expect.element(joining('Evening Debates')).toHaveTextContent('Visit');
});

test('the sheet of a group with a code stays until the code is right', async () => {
  await open(<SearchResultGroupList />);
  await search('classmates');
  await joining('Old Classmates').click();
  const code = page.getByRole('textbox', { name: 'Please enter code' });
  await expect.element(code).toHaveFocus();
  rootStack.back();
  await userEvent.keyboard('{Escape}');
  await button('Submit').click();
  await expect.element(code).toHaveAccessibleDescription('Please enter code');
  expect(requests('joinOrLeave')).toEqual([]);

  await code.fill('oak');
  await page.getByRole('textbox', { name: 'Roll Number' }).fill('17');
  await button('Submit').click();
  await expect.poll(toldText).toContain('This code is wrong.');
  await expect.element(group('Old Classmates')).toHaveTextContent('Join Group');
  await code.fill('banyan');
  await button('Submit').click();
  await expect.element(joining('Old Classmates')).toHaveTextContent('Cancel Request');
  const told = { site_id: '12', security_code: 'banyan', dynamic_field_value: '17' };
  await expect.poll(() => requests('joinOrLeave').at(-1)!.values).toMatchObject(told);
});

test('a group that wants a document gets it, and a closed sheet asks for nothing', async () => {
  await open(<SearchResultGroupList />);
  await search('lake view');
  const tenants = joining('Lake View Tenants');
  await tenants.click();
  await button('Close').click();
  await expect.element(tenants).toHaveTextContent('Join Group');
  await tenants.click();
  await button('Submit').click();
  await expect.poll(toldText).toBe('Upload document');
  vi.mocked(chooseFile).mockResolvedValue(new File(['%PDF-1.4'], 'lease.pdf'));
  await button('Click here to upload').click();
  await expect.element(button('Upload document: lease.pdf')).toBeVisible();
  await button('Submit').click();
  await expect.element(tenants).toHaveTextContent('Cancel Request');
  const asking = () =>
    backend()
      .store.of(groupsSeed)
      .groups.find(({ id }) => id === 13)!.requests;
  await expect.poll(asking).toMatchObject([{ member: 1, document: expect.stringContaining('lease.pdf') }]);
  await expect.poll(toldText).toContain('sent');
  await tenants.click();
  await expect.element(tenants).toHaveTextContent('Join Group');
  expect(toldText()).not.toContain('sent');
});

test('what the member has done to join isn’t asked for again, though the reply got lost', async () => {
  vi.mocked(chooseFile).mockResolvedValue(new File(['%PDF-1.4'], 'lease.pdf'));
  const steps = [
    { name: 'Chess Club', after: 'Visit' },
    { name: 'Photo Friends', after: 'Join Group' },
    { name: 'Photo Friends', after: 'Cancel Request' },
    { name: 'Old Classmates', after: 'Cancel Request', fill: () => page.getByLabelText('enter code').fill('banyan') },
    { name: 'Lake View Tenants', after: 'Cancel Request', fill: () => button('Click here to upload').click() },
  ];
  await open(<SearchResultGroupList />);
  for (const [index, { name, after, fill }] of steps.entries()) {
    await search(name);
    loseReply('/joinOrLeaveSite');
    await joining(name).click();
    if (fill) {
      await fill();
      await button('Submit').click();
    }
    await expect.element(joining(name)).toHaveTextContent(after);
    await expect.element(joining(name)).not.toHaveAttribute('aria-disabled');
    expect(requests('joinOrLeave')).toHaveLength(index + 1);
    expect(toldText()).not.toContain('connection');
  }
});

test('where the club verifies its members, only verified ones join an open group', async () => {
  verification.isRequired.set(true);
  await open(<SearchResultGroupList />, 4);
  await search('chess');
  for (const [state, answer] of [
    ['0', 'request your profile verification'],
    ['1', 'verification is in progress'],
  ] as const) {
    verification.state.set(state);
    await joining('Chess Club').click();
    await expect.element(page.getByText(answer)).toBeVisible();
    await button('OK').click();
  }
  expect(requests('joinOrLeave')).toEqual([]);
  await search('photo');
  await joining('Photo Friends').click();
  await expect.element(joining('Photo Friends')).toHaveTextContent('Cancel Request');
});

test('only the latest text is searched for, and only the directory itself is kept on the device', async () => {
  await Pref.setString(Pref.groupListData, 'before');
  await open(<SearchResultGroupList />);
  const late = holdReply('/sites');
  await search('chess');
  await expect.poll(() => requests('sites').length).toBe(1);
  await search('kite');
  await expect.poll(names).toEqual(['Kite Makers']);
  await late();
  expect(names()).toEqual(['Kite Makers']);
  // Long enough for a busy machine to clear the field in time.
  pauses.typing = 5000;
  await search('quilt');
  await button('Clear').click();
  pauses.typing = 300;
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(names()).toEqual([]);
  expect(requests('sites').map(({ values }) => values.searchText)).toEqual(['chess', 'kite']);
  await search('nothing like it');
  await expect.element(page.getByText('No group found')).toBeVisible();
  expect(await Pref.getString(Pref.groupListData)).toBe('before');

  rootStack.reset(<GroupListTabs noBack />);
  await page.getByRole('tab', { name: 'All' }).click();
  await expect.poll(() => Pref.getString(Pref.groupListData)).toContain('Sunday Walkers');
  // The second page comes by itself, and would take one of the failures.
  await expect.poll(() => requests('sites').at(-1)!.values.page).toBe(2);

  backend().trouble('sites', { status: 500, times: 2 });
  rootStack.reset(<GroupListTabs noBack />);
  await page.getByRole('tab', { name: 'All' }).click();
  await expect.element(group('Sunday Walkers')).toBeVisible();
  await button('Sort by').click();
  await button('A-Z').click();
  await expect.element(group('Sunday Walkers')).not.toBeInTheDocument();
  await button('Retry').click();
  await expect.element(group('Archery Beginners')).toBeVisible();
});

test('somebody’s groups: after a failure they can be asked for again, and another’s are only to be looked at', async () => {
  backend().trouble('myGroupLists', { status: 500 });
  await open(<MyGroupList />);
  await button('Retry').click();
  const own = ['Weavers Circle', 'Old Town Traders', 'Craft School Fund', 'Sunday Walkers', 'River School'];
  await expect.poll(names).toEqual(own);
  await expect.element(button('New Group')).toBeVisible();
  myGroupsRefresh.raise();
  await expect.poll(() => requests('myGroupLists').length).toBe(2);

  await group('Craft School Fund').getByRole('button', { name: 'Visit' }).click();
  const changed = backend()
    .store.of(groupsSeed)
    .groups.find(({ name }) => name === 'Craft School Fund')!;
  changed.name = 'Craft Fund';
  rootStack.back();
  await expect.element(group('Craft Fund')).toBeVisible();
  changed.name = 'Craft School Fund';

  rootStack.reset(<MyGroupList userId="2" />);
  await expect.poll(names).toEqual(['Blood Helpers', 'Craft School Fund']);
  await expect.element(page.getByText('Manage this groups')).toBeVisible();
  expect(button('New Group').elements()).toEqual([]);
});

test('ticking a group tells its id and doesn’t open it', async () => {
  const told: unknown[] = [];
  await open(<MyGroupList selected={['6']} onSelect={(...choice) => told.push(choice)} />);
  await expect.element(page.getByRole('checkbox', { name: 'Sunday Walkers' })).toBeChecked();
  await page.getByRole('checkbox', { name: 'Sunday Walkers' }).click();
  await group('Weavers Circle').getByText('Hobby').click();
  expect(told).toEqual([
    ['6', false],
    ['5', true],
  ]);
  expect(rootStack.present).toHaveLength(1);
});
