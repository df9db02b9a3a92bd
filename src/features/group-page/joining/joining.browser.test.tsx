import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/api/ask';
import { getSite } from '@/api/groups';
import { doubtRefresh } from '@/api/sendChange';
import { MyApp, messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { asked, signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { groupsSeed } from '../../../../backend/data/groups';
import { JoinButton } from './JoinButton';
import { PendingReqListingScreen } from './PendingReqListingScreen';

const backend = startBackend();
const onChange = vi.fn();
const lastMessage = () => messages.value.at(-1)?.text;

/** Shows the button as the group's page does after each change: with a new record. */
async function showJoinButton(id: string): Promise<void> {
  const { data } = await ask(getSite, { id });
  rootStack.reset(
    <main key={Math.random()}>
      <JoinButton group={data} onChange={onChange} />
    </main>,
  );
}

beforeEach(async () => {
  onChange.mockClear();
  MyApp.hideMessage();
  rootStack.reset(null);
  await showStack();
});

test('the join button tells the page of every success, and of nothing else', async () => {
  await signInAs(2);
  await showJoinButton('5');
  backend().trouble('joinOrLeaveSite', { status: 500 });
  await button('Join Group').click();
  await expect.poll(lastMessage).toContain('went wrong');
  await expect.element(button('Join Group')).toBeVisible();
  expect(onChange).not.toHaveBeenCalled();

  await button('Join Group').click();
  await expect.element(button('Cancel Request')).toBeVisible();
  await expect.poll(() => onChange.mock.calls.length).toBe(1);
  await showJoinButton('5');
  await button('Cancel Request').click();
  await expect.element(button('Join Group')).toBeVisible();
  await expect.poll(() => onChange.mock.calls.length).toBe(2);
});

test('nobody joins a group that the club has not approved yet', async () => {
  await signInAs(2);
  const { data } = await ask(getSite, { id: '8' });
  rootStack.reset(<JoinButton group={{ ...data, is_approved: 'Pending' }} onChange={onChange} />);
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(page.getByRole('button').elements()).toEqual([]);
});

test('answered requests go, and nobody behind them is skipped', async () => {
  await signInAs(1);
  rootStack.reset(<PendingReqListingScreen siteId="5" question="" onChange={onChange} />);
  const names = () =>
    page
      .getByRole('button', { name: /^Cancel: / })
      .elements()
      .map((one) => one.getAttribute('aria-label')!.replace('Cancel: ', ''));
  await expect.poll(() => names().length).toBeGreaterThanOrEqual(10);
  expect(page.getByText('Verify Document').elements()).toHaveLength(2);
  const [first, second, third, fourth] = names();
  /** Waits until the list takes taps again, after one of its rows has gone. */
  const rowGone = (name: string) =>
    expect
      .element(button(`Cancel: ${name}`))
      .not.toBeInTheDocument()
      .then(() => new Promise((resolve) => setTimeout(resolve, 800)));

  backend().trouble('acceptInvitation', { body: { status: 0, message: 'This group is full.' } });
  await button(`Confirm: ${first}`).click();
  await expect.poll(lastMessage).toBe('This group is full.');
  await expect.element(button(`Confirm: ${first}`)).toBeVisible();
  expect(onChange).not.toHaveBeenCalled();

  await button(`Confirm: ${first}`).click();
  await expect.poll(lastMessage).toBe(`${first} is a member now.`);
  await rowGone(first!);
  loseReply('/acceptInvitation');
  await button(`Confirm: ${second}`).click();
  await expect.poll(lastMessage).toBe('Done');
  await rowGone(second!);
  for (const name of [third!, fourth!]) {
    await button(`Cancel: ${name}`).click();
    await button('Submit').click();
    await expect.element(page.getByRole('textbox')).toHaveAccessibleDescription(/valid reason/);
    await page.getByRole('textbox').fill('We don’t know you');
    loseReply('/joinOrLeaveSite');
    await button('Submit').click();
    await rowGone(name);
  }
  expect(onChange).toHaveBeenCalledTimes(4);
  const scrollOn = () => {
    document.querySelector('main')!.scrollBy(0, 5000);
    return names().length;
  };
  await expect.poll(scrollOn).toBe(8);
  expect(new Set(names()).size).toBe(8);

  // Another manager may have been quicker.
  const { requests } = backend()
    .store.of(groupsSeed)
    .groups.find(({ id }) => id === 5)!;
  const [last] = names().slice(-1);
  requests.splice(0);
  await button(`Confirm: ${last}`).click();
  await expect.poll(names).toEqual([]);
});

test('a request tells the answer to the group’s question, and its sheet closes once somebody else has decided', async () => {
  await signInAs(1);
  rootStack.reset(<PendingReqListingScreen siteId="7" question="Roll number" onChange={onChange} />);
  await expect.element(page.getByText('Roll number: 27')).toBeVisible();
  await button(/^Cancel: /)
    .first()
    .click();
  await page.getByRole('textbox').fill('We don’t know you');
  backend()
    .store.of(groupsSeed)
    .groups.find(({ id }) => id === 7)!
    .requests.splice(0);
  await button('Submit').click();
  await expect.poll(lastMessage).toBe('This request is no longer there.');
  await expect.element(page.getByRole('textbox')).not.toBeInTheDocument();
  await expect.element(button(/^Cancel: /)).not.toBeInTheDocument();
});

test('a tap lets in nobody who has just taken the place of somebody else', async () => {
  await signInAs(1);
  rootStack.reset(<PendingReqListingScreen siteId="5" question="" onChange={onChange} />);
  await expect.element(button(/^Confirm: /).first()).toBeVisible();
  const { requests } = backend()
    .store.of(groupsSeed)
    .groups.find(({ id }) => id === 5)!;
  const second = button(/^Confirm: /)
    .nth(1)
    .element() as HTMLElement;
  requests.pop();
  doubtRefresh.raise();
  await expect
    .poll(() =>
      button(/^Confirm: /)
        .first()
        .element(),
    )
    .toBe(second);
  second.click();
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(asked('acceptInvitation')).toEqual([]);
  second.click();
  await expect.poll(() => asked('acceptInvitation')).toHaveLength(1);
});
