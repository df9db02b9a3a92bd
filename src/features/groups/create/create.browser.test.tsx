import { beforeEach, expect, test, vi } from 'vitest';
import { MyApp, messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { choosePhotos, takePhoto } from '@/platform/photos';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { said } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { groupsSeed } from '../../../../backend/data/groups';
import { CreateGroup } from './CreateGroup';

vi.mock('@/platform/photos', async (original) => ({
  ...(await original<typeof import('@/platform/photos')>()),
  takePhoto: vi.fn(),
  choosePhotos: vi.fn(),
}));

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  vi.mocked(takePhoto).mockResolvedValue(photo());
  await signInAs(2);
});

const photo = () => new File(['picture'], 'photo.jpg');

async function openForm() {
  rootStack.reset(<p>groups</p>);
  rootStack.open('page', <CreateGroup />);
  const screen = await showStack();
  const tap = (name: string) => screen.getByRole('button', { name, exact: true }).click();
  return {
    screen,
    tap,
    async fill(name: string) {
      await screen.getByLabelText('Group Name').fill(name);
      await screen.getByLabelText('Group Category').selectOptions('Sport');
      await screen.getByLabelText('Write Description').fill('Runs and rests');
    },
    async pick(what: string, source: 'Capture Image From Camera' | 'Take Image From Gallery') {
      await tap(`Click here to upload - ${what}`);
      await tap(source);
    },
  };
}

test('a private group goes to the club with its rules and pictures, however many tries it takes', async () => {
  const { screen, tap, fill, pick } = await openForm();
  await tap('Next');
  await said('Group name should not be blank');
  await expect.element(screen.getByText('Group category is required !')).toBeVisible();
  await fill('Chess Club');
  await screen.getByRole('combobox', { name: 'Privacy' }).selectOptions('Private');
  await screen.getByLabelText('Join Request').click();
  await screen.getByLabelText('Security Code').click();
  await screen.getByLabelText('Add Extra Fields').fill('Shoe size');
  await tap('Next');

  await tap('Create Group');
  await said('Group Logo cannot be blank');
  await pick('logo', 'Capture Image From Camera');
  await tap('Create Group');
  await said('Please accept terms & conditions before creating the group');
  expect(sent('createOrUpdateSite')).toEqual([]);
  await screen.getByLabelText('I agree to the').click();
  await tap('Create Group');
  await said('A group of this name exists already.');
  rootStack.back();
  await screen.getByLabelText('Group Name').fill('Chess Society');
  await tap('Next');
  await tap('Create Group');
  await expect.element(screen.getByText('Group is under review...')).toBeVisible();
  expect(sent('createOrUpdateSite').at(-1)!.values).toMatchObject({
    name: 'Chess Society',
    asset_type_id: '32',
    description: 'Runs and rests',
    visibility: 'true',
    is_enable_request: 'true',
    is_post_moderate: '0',
    is_security_code: '1',
    dynamic_field_label: 'Shoe size',
    is_user_document_required: '0',
    is_idcard_enable: '0',
  });
  rootStack.back();
  await tap('OK');
  expect(rootStack.present).toHaveLength(1);
});

test('who can have no more groups is told so, and keeps what was entered', async () => {
  const { screen, tap, fill, pick } = await openForm();
  await fill('One Too Many');
  await tap('Next');
  await pick('logo', 'Take Image From Gallery');
  await screen.getByLabelText('I agree to the').click();
  backend().trouble('createOrUpdateSite', { body: { status: 0, message: '', data: null } });
  await tap('Create Group');
  await expect.element(screen.getByText('You have exceeded the maximum limit for group create')).toBeVisible();
  await tap('OK');
  await expect.poll(() => rootStack.present).toHaveLength(3);
  await tap('Create Group');
  await expect.element(screen.getByText('Group is under review...')).toBeVisible();
  expect(sent('createOrUpdateSite').at(-1)!.values.name).toBe('One Too Many');
});

test('a group that has arrived isn’t made anew, though nobody heard so at first', async () => {
  const { screen, tap, fill, pick } = await openForm();
  await fill('Night Readers');
  await tap('Next');
  await pick('logo', 'Take Image From Gallery');
  await screen.getByLabelText('I agree to the').click();
  const bringBack = loseReply('/createOrUpdateSite', { goesDown: true });
  await tap('Create Group');
  await said('No connection. Please check your internet and try again.');
  bringBack();
  await tap('Create Group');
  await expect.element(screen.getByText('Group is under review...')).toBeVisible();
  expect(sent('createOrUpdateSite')).toHaveLength(1);
});

test('the gallery fills the covers up to twenty, and the camera adds to them', async () => {
  const { screen, tap, fill, pick } = await openForm();
  await fill('Photographers');
  await tap('Next');
  const covers = screen.getByRole('img', { name: /^Photo/ });
  const choose = async (count: number, total: number) => {
    vi.mocked(choosePhotos).mockResolvedValueOnce(Array.from({ length: count }, photo));
    await pick('cover', 'Take Image From Gallery');
    await expect.poll(() => covers.all()).toHaveLength(total);
  };
  await choose(18, 18);
  expect(messages.value).toEqual([]);
  await choose(5, 20);
  await said('you can upload maximum 20 images.');
  await pick('cover', 'Capture Image From Camera');
  await expect.poll(() => covers.all()).toHaveLength(21);
  await tap('Remove: Photo 1 of 21');

  await pick('logo', 'Take Image From Gallery');
  await screen.getByLabelText('I agree to the').click();
  await tap('Create Group');
  await tap('OK');
  expect(backend().store.of(groupsSeed).groups.at(-1)).toMatchObject({ name: 'Photographers', covers: { length: 20 } });
});
