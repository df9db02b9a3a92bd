import type { ComponentProps } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/api/ask';
import { getSite } from '@/api/groups';
import { LocalDatabase } from '@/core/LocalDatabase';
import { MyApp, messages } from '@/core/MyApp';
import { GroupListTabs } from '@/features/groups';
import { rootStack } from '@/navigation/PageStack';
import { asked, signInAs, startBackend } from '@/testing/backend';
import { button, said } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { makeCollection } from '../../../backend/data/collections';
import { groupsSeed } from '../../../backend/data/groups';
import { ViewGroup } from './ViewGroup';

const WEAVERS = '5';
const WALKERS = '6';
const SCHOOL = '7';
const CHESS_CLUB = '8';
const FOUNDERS_TABLE = '9';
const OLD_TOWN_TRADERS = '10';
const ASHA = 1;
const ROHAN = 2;

const backend = startBackend();
const database = new LocalDatabase();
const tab = (name: string) => page.getByRole('tab', { name, exact: true });

async function open(
  member: number,
  groupId: string,
  opening: Partial<ComponentProps<typeof ViewGroup>> = {},
  below = <p>Groups</p>,
) {
  await signInAs(member);
  rootStack.reset(below);
  rootStack.open('page', <ViewGroup groupId={groupId} {...opening} />);
}

/** Changes the collection of the walkers, whose members pay a fee. */
function changeCollection(change: Parameters<typeof makeCollection>[0]): void {
  const walkers = backend()
    .store.of(groupsSeed)
    .groups.find(({ id }) => id === 6)!;
  walkers.collection = makeCollection(change);
}

beforeEach(async () => {
  await database.forgetMember();
  MyApp.hideMessage();
  rootStack.reset(null);
  await showStack();
});

test('nobody is invited to a group before the club has approved it', async () => {
  await open(ASHA, WALKERS);
  await expect.element(button('Invite Relatives')).toBeVisible();
  await expect.element(button('Share').first()).toBeVisible();
  await open(ASHA, OLD_TOWN_TRADERS);
  await expect.element(page.getByText('The club still has to approve this group.')).toBeVisible();
  await expect.element(button('Invite Relatives')).not.toBeInTheDocument();
  await expect.element(page.getByRole('banner').getByRole('button', { name: 'Share' })).not.toBeInTheDocument();
});

test('nobody is invited to a private group that takes no requests', async () => {
  await open(6, FOUNDERS_TABLE);
  await button('Invite Relatives').click();
  await said('Nobody can join by a link until the group’s creator turns on “Join Request” in its settings.');
});

test('who leaves a group loses its content at once, and also in the copy on the device', async () => {
  await open(ASHA, WALKERS);
  await tab('Managers').click();
  await expect.element(page.getByText('Manager | President')).toBeVisible();
  await expect.poll(() => database.getGroupDetails(WALKERS)).toContain('"is_joined_user":true');

  const leave = async () => {
    await button('Group menu').click();
    await button('Exit Group').click();
    await expect.element(page.getByText('Are you sure you want to leave Sunday Walkers')).toBeVisible();
    await button('Leave Group').click();
  };
  backend().trouble('joinOrLeaveSite', { body: { status: 0, message: 'Pay your fee first.' } });
  await leave();
  await expect.poll(() => messages.value[0]?.text).toBe('Pay your fee first.');
  await expect.element(tab('Managers')).toBeVisible();

  backend().trouble('getSite', { status: 500, times: 2 });
  await leave();
  await expect.element(page.getByText('Join this group to view or post.')).toBeVisible();
  await expect.element(tab('Managers')).not.toBeInTheDocument();
  await expect.element(button('Pay yearly fee')).not.toBeInTheDocument();
  await expect.element(button('Blood Donors')).not.toBeInTheDocument();

  rootStack.reset(<ViewGroup groupId={WALKERS} />);
  await expect.element(page.getByText('This may be out of date.')).toBeVisible();
  await expect.element(page.getByText('Join this group to view or post.')).toBeVisible();
  await expect.element(page.getByRole('heading', { name: 'Featured' })).not.toBeInTheDocument();
});

test('the member’s own groups below follow when they leave one', async () => {
  await open(ASHA, WALKERS, {}, <GroupListTabs noBack />);
  await button('Group menu').click();
  await button('Exit Group').click();
  await button('Leave Group').click();
  await expect.element(page.getByText('Join this group to view or post.')).toBeVisible();
  rootStack.back();
  await expect.element(page.getByText('River School')).toBeVisible();
  await expect.element(page.getByText('Sunday Walkers')).not.toBeInTheDocument();
});

test('members can pay only while the creator lets them', async () => {
  await open(ASHA, WALKERS);
  await expect.element(button('Pay yearly fee')).toBeVisible();
  changeCollection({ isEnabled: false, fields: {} });
  await open(ASHA, WALKERS);
  await expect.element(button('Pay yearly fee')).not.toBeInTheDocument();
});

test('the fee’s button stays on every tab, and the last row can be scrolled clear of it', async () => {
  const fee = 'Pay what the walkers have agreed on for tea, maps and the bus home in the rain';
  changeCollection({ fields: { payment_button_name: fee } });
  await open(ASHA, WALKERS);
  await expect.element(button(fee)).toHaveAttribute('data-away', 'false');
  const scroller = button(fee).element().closest('main')!;
  // While a pane still lies over the new page, the click would be tried again, each time with the page scrolled
  // elsewhere.
  await tab('Documents').click({ scroll: 'none' });
  await expect.element(page.getByText('Minutes of the last meeting')).toBeVisible();
  await tab('About').click();
  await expect.poll(() => scroller.scrollTop).toBe(0);
  await tab('Documents').click();
  // The tab opens below the cover. That mustn't hide the button, as scrolling on does after a while.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(scroller.scrollTop).toBeGreaterThan(0);
  await expect.element(button(fee)).toHaveAttribute('data-away', 'false');

  const room = () => {
    scroller.scrollTop = scroller.scrollHeight;
    const rows = scroller.querySelectorAll('[role=tabpanel]:not([hidden]) li');
    return button(fee).element().getBoundingClientRect().top - [...rows].at(-1)!.getBoundingClientRect().bottom;
  };
  await expect.poll(room).toBeGreaterThanOrEqual(0);
});

test('the tabs wait for the group alone, and a back press leads to the first one before it leaves', async () => {
  for (const operation of ['siteMembers', 'paymentDetails']) backend().trouble(operation, { status: 500 });
  await open(ASHA, WALKERS);
  await expect.element(page.getByText('Some parts of this page didn’t load.')).toBeVisible();
  await tab('Managers').click();
  await expect.element(page.getByRole('alert')).toBeVisible();
  await button('Retry').click();
  await expect.element(page.getByText('Manager | President')).toBeVisible();

  rootStack.back();
  await expect.element(tab('About')).toHaveAttribute('aria-selected', 'true');
  rootStack.back();
  await expect.element(page.getByText('Groups', { exact: true })).toBeVisible();
});

test('a group that does not open can be asked for again, and one that is gone says so for good', async () => {
  backend().trouble('getSite', { status: 500 });
  await open(ASHA, WALKERS);
  await button('Retry').click();
  await expect.element(page.getByRole('heading', { name: 'Sunday Walkers' })).toBeVisible();

  // Once gone, the page asks once more, together with the list below.
  backend().trouble('getSite', { body: { status: 0, message: 'This group has been closed.' }, times: 3 });
  await open(ASHA, SCHOOL);
  await expect.element(page.getByText('This group has been closed.')).toBeVisible();
  await expect.element(button('Retry')).not.toBeInTheDocument();
});

test('join requests are only fetched for those who decide on them', async () => {
  await open(ASHA, WEAVERS, { openPendingRequests: true });
  await expect.poll(() => rootStack.present).toHaveLength(3);
  rootStack.back();
  await expect.element(button(/Group join requests/)).toHaveTextContent('12');

  await open(ASHA, SCHOOL);
  await expect.element(button(/Group join requests/)).toHaveTextContent('2');
  await expect.poll(() => asked('pendingJoinMembers').at(-1)).toMatchObject({ site_id: SCHOOL });

  const before = asked('pendingJoinMembers').length;
  await open(ASHA, WALKERS, { openPendingRequests: true });
  await expect.poll(() => database.getGroupMembers(WALKERS)).not.toBe('');
  expect(asked('pendingJoinMembers')).toHaveLength(before);
  expect(rootStack.present).toHaveLength(2);
});

test('the security code is for the creator, who can renew it, and never stays on the device', async () => {
  await open(ASHA, WEAVERS);
  await button('View more').click();
  const code = page.getByRole('status');
  await expect.element(code).toHaveTextContent(/./);
  const old = code.element().textContent!;
  expect(await database.getGroupDetails(WEAVERS)).toContain('"security_code":""');

  // Both the page and its details load the group: a late request would use up one of the failures.
  await expect.poll(() => asked('getSite')).toHaveLength(2);

  // Opened anew, the details have only the device's copy at first.
  backend().trouble('getSite', { status: 500, times: 2 });
  await open(ASHA, WEAVERS);
  await button('View more').click();
  await expect.element(page.getByText('The security code didn’t load.')).toBeVisible();
  await button('Retry').last().click();
  await expect.element(code).toHaveTextContent(old);

  const renew = async () => {
    await button('New code').click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'New code' }).click();
  };
  backend().trouble('generateInvitationCode', { status: 500 });
  await renew();
  await expect.poll(() => messages.value).toHaveLength(1);
  await expect.element(code).toHaveTextContent(old);
  const live = () =>
    backend()
      .store.of(groupsSeed)
      .groups.find(({ id }) => id === 5)!.code;
  loseReply('/generateInvitationCode');
  await renew();
  await expect.element(code).not.toHaveTextContent(old);
  expect(code.element().textContent).toBe(live());
  // If the reply gets lost with the connection, the page shows the new code once that is back.
  const bringBack = loseReply('/generateInvitationCode', { goesDown: true });
  await renew();
  await expect.poll(() => messages.value[0]?.text).toContain('No connection');
  bringBack();
  await ask(getSite, { id: WEAVERS });
  await expect.poll(() => code.element().textContent).toBe(live());

  await database.forgetMember();
  await open(ROHAN, WEAVERS);
  await button('View more').click();
  await expect.element(page.getByText('Group Privacy')).toBeVisible();
  for (const secret of ['Security Code', 'Contact Number', 'Address']) {
    await expect.element(page.getByText(secret)).not.toBeInTheDocument();
  }
});

test('of a private group’s members, others see its creator alone', async () => {
  const faces = () => button('Members').query()?.querySelectorAll('img').length;
  await open(ASHA, WEAVERS);
  await expect.poll(faces).toBe(5);
  await open(ROHAN, WEAVERS);
  await expect.poll(faces).toBe(1);
  await open(ROHAN, WALKERS);
  await expect.poll(faces).toBe(5);
});

test('where nobody can join, the page says why', async () => {
  const waits = page.getByText('The club still has to approve this group.', { exact: false });
  const invites = page.getByText('Nobody can join by themselves: members are invited.');
  await open(ASHA, OLD_TOWN_TRADERS);
  await expect.element(waits).toBeVisible();
  await open(ROHAN, FOUNDERS_TABLE);
  await expect.element(invites).toBeVisible();
  await expect.element(waits).not.toBeInTheDocument();
  await open(ROHAN, WEAVERS);
  await expect.element(button('Join Group')).toBeVisible();
  await expect.element(invites).not.toBeInTheDocument();
});

test('the club is asked to delete a group for a reason, which stays until the request is taken', async () => {
  await open(ASHA, WEAVERS);
  await button('Group menu').click();
  await expect.element(button('Exit Group')).not.toBeInTheDocument();
  await button('Delete Group').click();
  await page.getByRole('textbox').fill('  ');
  await button('Submit').click();
  expect(asked('removeGroupRequest')).toEqual([]);

  await page.getByRole('textbox').fill(' We meet elsewhere now');
  backend().trouble('removeGroupRequest', { status: 500 });
  await button('Submit').click();
  await expect.poll(() => messages.value[0]?.text).toContain('Something went wrong');
  await expect.element(page.getByRole('textbox')).toHaveValue(' We meet elsewhere now');
  loseReply('/removeGroupRequest');
  await button('Submit').click();
  await expect.element(page.getByText('Groups', { exact: true })).toBeVisible();
  expect(asked('removeGroupRequest')).toEqual([{ id: WEAVERS, reason: ' We meet elsewhere now' }]);
});

test('settings begin with what the back end has, their page follows them, and who leaves over a bad connection has left', async () => {
  await open(ASHA, WEAVERS);
  const menu = button('Group menu');
  await expect.element(menu).toBeVisible();
  const { groups } = backend().store.of(groupsSeed);
  Object.assign(groups.find(({ id }) => id === 5)!, { link: 'https://example.com/looms' });
  await menu.click();
  await button('Group Settings').click();
  await expect.element(page.getByLabelText('Website')).toHaveValue('https://example.com/looms');
  groups.find(({ id }) => id === 5)!.name = 'Weavers’ Guild';
  rootStack.back();
  await expect.element(page.getByRole('heading', { name: 'Weavers’ Guild' })).toBeVisible();

  await open(ASHA, WALKERS);
  await menu.click();
  await button('Exit Group').click();
  loseReply('/joinOrLeaveSite');
  await button('Leave Group').click();
  await expect.element(page.getByText('Join this group to view or post.')).toBeVisible();
  expect(messages.value).toEqual([]);
});

test('who was let in or has joined sees the card for new members, once', async () => {
  const letIn = { isJoinedNotification: true, showJoinedCard: true };
  await open(ASHA, WALKERS, letIn);
  await expect.element(page.getByRole('dialog', { name: 'Sunday Walkers' })).toBeVisible();
  await expect.poll(() => database.getJoinGroupIdFlag(WALKERS)).toBe('1');

  await open(ASHA, WALKERS, letIn);
  await expect.poll(() => asked('siteMembers')).toHaveLength(2);
  await expect.element(tab('Managers')).toBeVisible();
  expect(asked('getGroupUserIdCard')).toHaveLength(1);

  await open(ROHAN, CHESS_CLUB);
  await button('Join Group').click();
  await expect.element(page.getByRole('dialog', { name: 'Chess Club' })).toBeVisible();
  await expect.element(page.getByRole('heading', { name: 'Featured' })).toBeInTheDocument();
});
