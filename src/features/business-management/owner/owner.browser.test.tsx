import { beforeEach, expect, test, vi } from 'vitest';
import type { Owners } from '@/api/businesses';
import { MyApp } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { takePhoto } from '@/platform/photos';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { said } from '@/testing/openPage';
import { showStack } from '@/testing/showStack';
import { directorySeed } from '../../../../backend/data/directory';
import { AddOwnerInfoScreen } from '..';

vi.mock('@/platform/photos', async (original) => ({
  ...(await original<typeof import('@/platform/photos')>()),
  takePhoto: vi.fn(),
}));

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  await signInAs(1);
});

/** Asha as the editor knows her, which is older than what the back end has. */
const asha: Owners = {
  id: 101,
  name: 'Asha Patel',
  email: 'old@example.com',
  image_url: null,
  country_code: '+91',
  phone: '9876500000',
};

async function openForm(owner?: Owners) {
  const closed = vi.fn();
  rootStack.reset(<p>editor</p>);
  rootStack.open('page', <AddOwnerInfoScreen businessId="1" owner={owner} known={[]} />, { callback: closed });
  const screen = await showStack();
  const button = (name: string) => screen.getByRole('button', { name, exact: true });
  const field = (name: string) => screen.getByRole('textbox', { name, exact: true });
  return { button, field, closed };
}

test('an edited owner keeps what nobody has touched, and the child that another phone has added', async () => {
  backend().store.of(directorySeed).find(1)!.owners[0]!.country_code = '+999';
  backend().trouble('getOwnerInfo', { status: 500 });
  const { button, field, closed } = await openForm(asha);
  await expect.element(button('Retry')).toBeVisible();
  await expect.element(button('Save')).not.toBeInTheDocument();
  await button('Retry').click();

  await button('Edit: Diya').click();
  await field('Children').fill('Diya Patel');
  await button('Add: Children').click();
  await button('Delete: Kabir').click();
  await button('Add: Children').click();
  // Typed, but not added: it is saved all the same.
  await field('Children').fill('Mira');
  // Saved on another phone meanwhile.
  const stored = backend().store.of(directorySeed).find(1)!.owners[0]!;
  stored.designation = 'Master weaver';
  stored.children.push({ id: 77, children_name: 'Tara' });
  await button('Save').click();
  await said('The owner has been saved.');

  const { values } = backend().received.at(-1)!;
  expect(values).toMatchObject({
    id: '101',
    business_id: '1',
    dob: '1986-05-07',
    designation: 'Master weaver',
    gender: '2',
    email_id: 'asha@example.com',
    country_code: '+999',
    mobile: '9876543210',
  });
  const children = backend().store.of(directorySeed).find(1)!.owners[0]!.children;
  expect(children.map(({ children_name }) => children_name)).toEqual(['Tara', 'Diya Patel', 'Mira']);
  expect(children[0]!.id).toBe(77);
  expect(JSON.parse(String(values.social_activities))).toEqual([
    { id: expect.any(Number), activity_title: expect.any(String), operation: 'update' },
  ]);
  const photo = expect.stringContaining('Asha%20Patel');
  expect(closed).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ id: 101, photo_thumbnail: photo }));
});

test('a new owner needs a name, an address, a number and a photo, in this order', async () => {
  const { button, field, closed } = await openForm();
  const refuses = async (text: string) => {
    await button('Save').click();
    await said(text);
  };
  await refuses('Please enter the name');
  await field('Full name *').fill('Ravi');
  await refuses('Please enter a valid e-mail address');
  await field('E-mail *').fill('ravi@example.com');
  await refuses('Please enter the mobile number');
  await field('Mobile number').fill('12345');
  await refuses('Please enter a valid mobile number');
  await field('Mobile number').fill('+91 98123 45678');
  await expect.element(field('Mobile number')).toHaveValue('9812345678');
  await field('Mobile number').fill('+1 415 555 0100');
  await refuses('Please choose a photo');
  expect(backend().received.filter(({ path }) => path === 'addOwner')).toEqual([]);

  vi.mocked(takePhoto).mockResolvedValue(new File(['x'], 'ravi.jpg'));
  await button('Choose a picture').click();
  await button('Save').click();
  const photo = expect.stringContaining('/photo');
  const ravi = expect.objectContaining({ full_name: 'Ravi', photo_thumbnail: photo });
  await expect.poll(() => closed).toHaveBeenCalledWith(ravi);
  const [{ values }] = sent('addOwner') as [ReturnType<typeof sent>[0]];
  expect(values).toMatchObject({ country_code: '+1', mobile: '4155550100' });
});
