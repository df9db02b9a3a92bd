import { beforeEach, expect, test, vi } from 'vitest';
import { ask } from '@/api/ask';
import { getSite } from '@/api/groups';
import { MyApp, messages } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { groupsSeed } from '../../../../backend/data/groups';
import { EditGroupDetails } from './EditGroupDetails';

const backend = startBackend();
beforeEach(() => MyApp.hideMessage());

const said = (text: string) => expect.poll(() => messages.value[0]?.text).toBe(text);
const sent = () => backend().received.filter(({ path }) => path === 'createOrUpdateSite');

async function openSettings(member: number, id: number) {
  await Pref.setString(Pref.loginToken, `${member}.sample`);
  const { data } = await ask(getSite, { id });
  rootStack.reset(<p>group</p>);
  rootStack.open('page', <EditGroupDetails group={data} isIdCardEnabled={data.is_idcard_enable} />);
  const screen = await showStack();
  const tap = (name: string) => screen.getByRole('button', { name, exact: true }).click();
  const open = (name: string) => screen.getByRole('tab', { name, exact: true }).click();
  return {
    screen,
    tap,
    open,
    group: backend()
      .store.of(groupsSeed)
      .groups.find((one) => one.id === id)!,
  };
}

test('a save from any tab checks all of them, and closes only once the back end has agreed', async () => {
  const { screen, tap, open, group } = await openSettings(1, 5);
  await screen.getByLabelText('Group (Site) Name').fill('');
  await tap('Remove: Photo 1 of 3');
  await tap('Remove: Photo 2 of 2');
  await open('Social Profiles');
  await screen.getByLabelText('LinkedIn page').fill('linkedin.com/weavers');
  await open('Contact Details');
  await screen.getByLabelText('Contact Number').fill('987654321');
  await open('Privacy');

  await tap('Save');
  await said('Group name should not be blank');
  await expect.element(screen.getByLabelText('Group (Site) Name')).toHaveFocus();
  await screen.getByLabelText('Group (Site) Name').fill('Weavers');
  await tap('Save');
  await said('Please enter valid linkedin URL');
  await screen.getByLabelText('LinkedIn page').fill('');
  await tap('Save');
  await said('Please enter a valid mobile number');
  await screen.getByLabelText('Contact Number').fill('');
  expect(sent()).toEqual([]);

  backend().trouble('createOrUpdateSite', { body: { status: 0, message: 'Not today' } });
  await tap('Save');
  await said('Not today');
  expect(rootStack.present).toHaveLength(2);
  await tap('Save');
  await expect.poll(() => rootStack.present).toHaveLength(1);
  expect(sent().at(-1)!.values).toMatchObject({
    ...{ id: '5', visibility: 'true', is_enable_request: 'true', is_post_moderate: '1', is_security_code: '0' },
    ...{ mobile_no: '', pincode: '380001', location_id: '1', delete_image_ids: '[500, 502]', is_idcard_enable: '1' },
  });
  expect(group).toMatchObject({ name: 'Weavers', covers: [{ id: 501 }], socials: { linkedin: '' } });
});

test('a public group can become private, and needs a logo', async () => {
  const { screen, tap, open, group } = await openSettings(7, 8);
  await open('Privacy');
  await expect.element(screen.getByLabelText('Join Request')).not.toBeInTheDocument();
  await screen.getByRole('combobox', { name: 'Privacy' }).selectOptions('Private');
  await expect.element(screen.getByLabelText('Join Request')).not.toBeChecked();
  await screen.getByLabelText('Join Request').click();
  await tap('Save');
  await said('Group Logo cannot be blank');
  rootStack.back();
  await tap('Cancel');
  expect(sent()).toEqual([]);
  expect(group).toMatchObject({ logo: null, visibility: 'Public' });
});

test('a logo that can’t be had is asked for again', async () => {
  const realFetch = globalThis.fetch;
  const lost = vi.fn((input: RequestInfo | URL, init?: RequestInit) =>
    String(input instanceof Request ? input.url : input).includes('/api/')
      ? realFetch(input, init)
      : Promise.reject(new TypeError('No connection')),
  );
  await Pref.setString(Pref.loginToken, '1.sample');
  globalThis.fetch = lost as typeof fetch;
  const { tap, screen } = await openSettings(1, 32);
  await expect.element(screen.getByText(/could not be loaded/)).toBeInTheDocument();
  await tap('Save');
  await said('Group Logo cannot be blank');
  globalThis.fetch = realFetch;
  await tap('Retry');
  await expect.element(screen.getByText(/could not be loaded/)).not.toBeInTheDocument();
  await tap('Save');
  await expect.poll(() => rootStack.present).toHaveLength(1);
});
