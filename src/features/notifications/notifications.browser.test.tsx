import { beforeEach, expect, test, vi } from 'vitest';
import { LocalDatabase } from '@/core/LocalDatabase';
import { loginData } from '@/core/LoginData';
import { messages } from '@/core/MyApp';
import { acceptSession } from '@/features/authentication/shared';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { ErroLogScreen, NotificationList } from '.';
import { notificationsRefresh } from './shared';

const backend = startBackend();
beforeEach(() => acceptSession(loginData({ id: 1, loginToken: '1.test' })));

async function show(page: React.ReactNode) {
  rootStack.reset(<i />);
  rootStack.open('page', page);
  return showStack();
}

const pagesAsked = () =>
  backend()
    .received.filter(({ operation }) => operation === 'notificationList')
    .map(({ values }) => values.page);

test('45 notifications come in three pages, also after a refused one; each kind has its own buttons', async () => {
  const screen = await show(<NotificationList />);
  await expect.element(screen.getByRole('heading', { name: 'New enquiry' }).first()).toBeVisible();
  const cards = [...document.querySelectorAll('article')].slice(0, 6);
  expect(cards.map((card) => [...card.querySelectorAll('button')].map(({ textContent }) => textContent))).toEqual([
    // Where a chat answers, the title opens it.
    ['New enquiry'],
    ['Call', 'View business', 'Message'],
    ['Call', 'View business'],
    ['Answer to your advertisement'],
    [],
    ['Your enquiry was answered', 'Call', 'View business'],
  ]);

  const toEnd = () => document.querySelector('article')!.closest('main')!.scrollTo(0, 1e6);
  backend().trouble('notificationList', { body: { status: 0, message: 'Come back later' } });
  await vi.waitFor(() => {
    toEnd();
    expect(screen.getByText('Come back later').elements()).toHaveLength(1);
  });
  await screen.getByRole('button', { name: 'Retry' }).click();
  await vi.waitFor(() => {
    toEnd();
    expect(document.querySelectorAll('article')).toHaveLength(45);
  });
  toEnd();
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(pagesAsked()).toEqual(['1', '2', '3']);
});

test('a refusal that says nothing can be tried again too', async () => {
  backend().trouble('notificationList', { body: { status: 0, message: null } });
  const screen = await show(<NotificationList />);
  await screen.getByRole('button', { name: 'Retry' }).click();
  await expect.element(screen.getByRole('heading', { name: 'New enquiry' }).first()).toBeVisible();
});

test('the open list shows what has just arrived, and what came while the phone was put away', async () => {
  const screen = await show(<NotificationList />);
  await expect.element(screen.getByRole('heading', { name: 'New enquiry' }).first()).toBeVisible();
  const bring = (title: string) => {
    const notifications = [{ id: 1000, title }];
    backend().trouble('notificationList', { body: { status: 1, data: { notificationsCount: 1, notifications } } });
  };
  bring('Six stars');
  notificationsRefresh.raise();
  await expect.element(screen.getByRole('heading', { name: 'Six stars' })).toBeVisible();
  const before = pagesAsked().length;
  bring('Seven stars');
  rootStack.open('page', <p>A business</p>);
  await expect.element(screen.getByText('A business')).toBeVisible();
  document.dispatchEvent(new Event('visibilitychange'));
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(pagesAsked()).toHaveLength(before);
  rootStack.back();
  await expect.element(screen.getByRole('heading', { name: 'Seven stars' })).toBeVisible();
});

test('a message stays written until it has been sent', async () => {
  const screen = await show(<NotificationList />);
  await screen.getByRole('button', { name: 'Message' }).first().click();
  await expect.element(screen.getByText('Re: Your business was viewed')).toBeVisible();
  await screen.getByRole('button', { name: 'Submit' }).click();
  const field = screen.getByRole('textbox');
  await field.fill('Please call me');
  backend().trouble('sendEnquiryToCustomer', { status: 500 });
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.poll(() => messages.value[0]?.text).toContain('may have arrived');
  await expect.element(field).toHaveValue('Please call me');
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.element(field).not.toBeInTheDocument();
  const sent = backend().received.filter(({ operation }) => operation === 'sendEnquiryToCustomer');
  expect(sent.map(({ values }) => values)).toEqual([{ message: 'Please call me', customer_id: '4' }]);
});

test('where nobody knows whether a message has arrived, the member is warned before they send it again', async () => {
  const screen = await show(<NotificationList />);
  await screen.getByRole('button', { name: 'Message' }).first().click();
  await screen.getByRole('textbox').fill('Please call me');
  loseReply('/sendEnquiryToCustomer');
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.poll(() => messages.value[0]?.text).toContain('may have arrived');
  await expect.element(screen.getByRole('textbox')).toHaveValue('Please call me');
});

test('the error log goes to the club as plain text', async () => {
  await new LocalDatabase().addErrorLogs('login', 'no reply');
  const screen = await show(<ErroLogScreen />);
  await expect.element(screen.getByText('no reply')).toBeVisible();
  await screen.getByRole('button', { name: 'Report' }).click();
  await vi.waitFor(() => expect(backend().received.at(-1)?.operation).toBe('appDebugLogs'));
  const { values } = backend().received.at(-1)!;
  expect(values.error_log).toMatch(/^\[\{screen_name: login, error_desc: no reply, createdOn: [\d/]+ [\d:]+\}\]$/);
  expect(values.device_data).toMatch(/^\{device_type: android, sdk_version: .+, build_num: [\d.]+\(\d+\)\}$/);
});
