import { beforeEach, expect, test } from 'vitest';
import { loginData } from '@/core/LoginData';
import { MyApp, messages } from '@/core/MyApp';
import { showMember } from '@/core/member';
import { Pref } from '@/core/Pref';
import { acceptSession } from '@/features/authentication/shared';
import { jobVisible, openMenu } from '@/features/dashboard/shared';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { directorySeed } from '../../../backend/data/directory';

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  const asha = loginData({ id: 1, name: 'Asha Patel', email: 'asha@example.com', loginToken: '1.sample' });
  await acceptSession(asha);
  showMember(asha);
});

async function showMenu() {
  rootStack.reset(<p>dashboard</p>);
  openMenu();
  const screen = await showStack();
  const button = (name: string) => screen.getByRole('button', { name, exact: true });
  await expect.element(button('Home')).toBeVisible();
  return { screen, button };
}

test('the menu has what the club offers, and still lies below the pages that it opened', async () => {
  jobVisible.set(true);
  const { button } = await showMenu();
  await expect.element(button('Jobs')).toBeVisible();
  await expect.element(button('News')).not.toBeInTheDocument();

  await button('About us').click();
  await expect.poll(() => rootStack.present.map(({ kind }) => kind)).toEqual(['page', 'drawer', 'page']);
  rootStack.back();
  await expect.element(button('About us')).toHaveAttribute('aria-current');
  await button('Events').click();
  expect(rootStack.present.map(({ kind }) => kind)).toEqual(['page', 'page']);
});

test('a business under review says so, until the back end has approved it', async () => {
  await Pref.setString(Pref.isCommunityPerson, '1');
  const business = { business_id: 1, business_name: 'Patel Handlooms', membership_type_icon: '' };
  backend().trouble('getprofile', { body: { status: 1, message: '', data: { ...business, business_approved: 0 } } });
  const { screen, button } = await showMenu();
  await button('Patel Handlooms').click();
  await expect.element(screen.getByText('Your business is under review.')).toBeVisible();
  await button('OK').click();

  openMenu();
  await expect.element(button('Information')).not.toBeInTheDocument();
  await expect.poll(() => Pref.getString(Pref.businessApproved)).toBe('1');
  await button('Patel Handlooms Premium').click();
  await expect.poll(() => rootStack.present.map(({ kind }) => kind)).toEqual(['page', 'page']);

  // Another device changes the name.
  backend()
    .store.of(directorySeed)
    .businesses.find(({ id }) => id === 1)!.name = 'Patel Weavers';
  openMenu();
  await expect.element(button('Patel Weavers Premium')).toBeVisible();
});

test('a message that the club refuses stays, and a sent one leads back to the dashboard', async () => {
  const { screen, button } = await showMenu();
  await button('Contact us').click();
  const email = screen.getByRole('textbox', { name: 'E-mail address' });
  const description = screen.getByRole('textbox', { name: 'Description' });
  await expect.element(email).toHaveValue('asha@example.com');
  await email.fill('asha@my-shop.in and more');
  await description.fill('Where do we meet?');
  await button('SUBMIT').click();
  await expect.poll(() => messages.value[0]?.text).toBe('Invalid email address');
  await email.fill('asha@my-shop.in');
  backend().trouble('contactUs', { body: { status: 0, message: 'Please write later' } });
  await button('SUBMIT').click();
  await expect.poll(() => messages.value[0]?.text).toBe('Please write later');
  await expect.element(description).toHaveValue('Where do we meet?');

  // If this reply gets lost, nothing tells whether the message has arrived.
  loseReply('/contactUs');
  await button('SUBMIT').click();
  await expect.poll(() => messages.value[0]?.text).toContain('may have arrived');
  await expect.element(description).toHaveValue('Where do we meet?');

  await button('SUBMIT').click();
  await expect.poll(() => rootStack.present.length).toBe(1);
  const sent = { email: 'asha@my-shop.in', description: 'Where do we meet?', phone: '' };
  expect(backend().received.at(-1)!.values).toMatchObject(sent);
});
