/*
 * Mounts collages of generated pictures and checks the pixel sizes of the tiles, the way into the
 * viewer and back, and the saving of a photo. The sizes rest on a page 390 pixels wide, two tiles
 * of 195 side by side.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { showStack } from '@/testing/showStack';
import { pictureUrl } from '../../../../backend/pictures';
import { CustomCollagePhotos } from './CustomCollagePhotos';

/**
 * Numbers the pictures from 1, so the one at index 4 is "Lake 5".
 */
const views = (count: number) =>
  Array.from({ length: count }, (_, index) => pictureUrl(location.origin, 'view', `Lake ${index + 1}`));

const show = (page: React.ReactNode) => {
  rootStack.reset(<main>{page}</main>);
  return showStack();
};

test('seven pictures fill four square tiles; the counter opens the viewer at the fourth, which it saves', async () => {
  const screen = await show(<CustomCollagePhotos images={views(7)} />);
  const tiles = screen.getByRole('button').elements();
  // Three tiles show a picture each, and the last one stands for the rest: 7 - 3 = 4.
  expect(tiles.map((tile) => tile.textContent)).toEqual(['', '', '', '4+']);
  for (const tile of tiles) {
    const { width, height } = tile.getBoundingClientRect();
    expect([width, height]).toEqual([195, 195]);
  }

  await screen.getByRole('button', { name: 'Photo 4 of 7, 4+' }).click();
  await expect.element(screen.getByRole('group', { name: 'Photo 4 of 7' })).toBeVisible();
  await userEvent.keyboard('{ArrowRight}');
  await expect.element(screen.getByText('5 / 7')).toBeVisible();

  const saved: string[] = [];
  // The replaced click keeps the browser from downloading and records the address instead.
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    saved.push(this.href);
  });
  await screen.getByRole('button', { name: 'Save to phone' }).click();
  await expect.poll(() => messages.value[0]?.text).toBe('Photo saved to this device');
  // The arrow key has moved on to the fifth photo, at index 4. Contents are compared, so the
  // address it was saved from does not matter.
  expect(await (await fetch(saved[0]!)).text()).toBe(await (await fetch(views(5)[4]!)).text());

  // Going back has to close just the viewer, with the collage still under it.
  expect(rootStack.back()).toBe(true);
  await expect.element(screen.getByText('4+')).toBeVisible();
});

test('three pictures: two squares over a tile as wide as both', async () => {
  const screen = await show(<CustomCollagePhotos images={views(3)} />);
  const sizes = screen
    .getByRole('button')
    .elements()
    .map((tile) => [tile.clientWidth, tile.clientHeight]);
  expect(sizes).toEqual([
    [195, 195],
    [195, 195],
    [390, 195],
  ]);
});

test('a photo that can not be had is not reported as saved', async () => {
  const screen = await show(<CustomCollagePhotos images={[`${location.origin}/files/none/none.svg`]} />);
  await screen.getByRole('button').click();
  await expect.element(screen.getByText('This photo could not be loaded')).toBeVisible();
  // Saving can still be tapped after the photo has failed to load, and has to tell of its own
  // failure.
  await screen.getByRole('button', { name: 'Save to phone' }).click();
  await expect.poll(() => messages.value[0]?.text).toMatch('could not be saved');
});
