import { beforeEach, expect, test, vi } from 'vitest';
import { MyApp } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { choosePhotos, takePhoto } from '@/platform/photos';
import { signInAs, startBackend } from '@/testing/backend';
import { said } from '@/testing/openPage';
import { showStack } from '@/testing/showStack';
import { directorySeed } from '../../../../backend/data/directory';
import { AddEditProductOrServiceScreen } from '..';

vi.mock('@/platform/photos', async (original) => ({
  ...(await original<typeof import('@/platform/photos')>()),
  choosePhotos: vi.fn(),
  takePhoto: vi.fn(),
}));

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  await signInAs(1);
});

const photo = (name: string) => new File(['x'], name, { type: 'image/jpeg' });
const last = () => backend().received.at(-1)!;

async function openForm(isProduct: boolean, itemId = '') {
  const closed = vi.fn();
  rootStack.reset(<p>editor</p>);
  const form = <AddEditProductOrServiceScreen businessId="1" isProduct={isProduct} itemId={itemId} known={[]} />;
  rootStack.open('page', form, { callback: closed });
  const screen = await showStack();
  const button = (name: string) => screen.getByRole('button', { name, exact: true });
  const field = (name: string) => screen.getByRole('textbox', { name, exact: true });
  return { button, field, closed };
}

test('a product keeps its stored pictures, takes five in all, and sends the new ones only', async () => {
  backend().trouble('getProductDetails', { status: 500 });
  const { button, field, closed } = await openForm(true, '100');
  await button('Retry').click();
  await expect.element(field('Product name')).toHaveValue('Cotton saree');
  vi.mocked(choosePhotos).mockResolvedValue(['a.jpg', 'b.jpg', 'c.jpg'].map(photo));
  await button('Choose a picture').click();
  await said('At most 5 pictures');
  await expect.element(button('Remove: Photo 3 of 5')).not.toBeInTheDocument();
  await button('Remove: Photo 4 of 5').click();
  // Saved on another phone meanwhile.
  backend().store.of(directorySeed).find(1)!.products[0]!.cost = '1900';
  await button('SAVE').click();
  await expect.poll(() => closed).toHaveBeenCalledOnce();
  // Three pictures were stored before. One of the picked ones was not removed.
  expect(closed.mock.lastCall![0]).toMatchObject({ id: 100, product_images: { length: 4 } });
  expect(last().values).toMatchObject({ id: '100', business_id: '1', name: 'Cotton saree', cost: '1900' });
});

test('a service has one picture, and stays on the form until it has been saved', async () => {
  const { button, field, closed } = await openForm(false);
  await field('Service name').fill('Repairs');
  await button('SAVE').click();
  await said('Please enter a description');
  await field('Enter description').fill('Of looms');
  vi.mocked(takePhoto).mockResolvedValue(photo('loom.jpg'));
  await button('Choose a picture').click();
  await expect.element(button('Choose a picture')).not.toBeInTheDocument();
  backend().trouble('saveService', { body: { status: 0, message: 'Not now' } });
  await button('SAVE').click();
  await said('Not now');
  await button('SAVE').click();
  await expect.poll(() => closed).toHaveBeenCalledOnce();
  expect(closed.mock.lastCall![0]).toMatchObject({ name: 'Repairs', thumb_logo: expect.stringContaining('loom.jpg') });
  expect(last().values).toMatchObject({ id: '', cost: '', description: 'Of looms' });
});
