import type { Swiper } from 'swiper';
import { afterEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { showStack } from '@/testing/showStack';
import { pictureUrl } from '../../../backend/pictures';
import { CarouselImageList } from './CarouselImageList';
import { CustomCollagePhotos } from './CustomCollagePhotos';

const views = (count: number) =>
  Array.from({ length: count }, (_, index) => pictureUrl(location.origin, 'view', `Lake ${index + 1}`));

const show = (page: React.ReactNode) => {
  rootStack.reset(<main>{page}</main>);
  return showStack();
};

afterEach(() => vi.useRealTimers());

test('seven pictures fill four square tiles; the counter opens the viewer at the fourth, which it saves', async () => {
  const screen = await show(<CustomCollagePhotos images={views(7)} />);
  const tiles = screen.getByRole('button').elements();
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
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    saved.push(this.href);
  });
  await screen.getByRole('button', { name: 'Save to phone' }).click();
  await expect.poll(() => messages.value[0]?.text).toBe('Photo saved to this device');
  expect(await (await fetch(saved[0]!)).text()).toBe(await (await fetch(views(5)[4]!)).text());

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
  await screen.getByRole('button', { name: 'Save to phone' }).click();
  await expect.poll(() => messages.value[0]?.text).toMatch('could not be saved');
});

test('of thousands of pictures, a carousel draws those near the one in view, however far it turns, in either direction', async () => {
  const many = Array.from({ length: 10_000 }, (_, index) => views(7)[index % 7]!);
  const screen = await show(<CarouselImageList images={many} />);
  const current = () => screen.container.querySelector('.swiper-slide-active button')?.getAttribute('aria-label');
  await expect.poll(current).toBe('Photo 1 of 10000');
  const { swiper } = screen.container.querySelector<HTMLElement & { swiper: Swiper }>('.swiper')!;
  for (const [way, last] of [
    ['slidePrev', 9970],
    ['slideNext', 30],
  ] as const) {
    while (current() !== `Photo ${last} of 10000`) {
      swiper[way](0);
      await new Promise(requestAnimationFrame);
    }
    expect(screen.getByRole('button').elements().length).toBeLessThan(60);
    await expect.element(screen.getByText(`${last} / 10000`)).toBeVisible();
  }
});

test('a carousel moves on every four seconds while its page is in use, and opens at its current picture', async () => {
  // The tests' browser asks for as little motion as possible.
  const anyMotion = vi.spyOn(window, 'matchMedia').mockReturnValue({ matches: false } as MediaQueryList);
  const screen = await show(<CarouselImageList images={views(3)} />);
  await expect.element(screen.getByRole('button', { name: 'Photo 1 of 3' }).first()).toBeVisible();
  const current = () => screen.container.querySelector('[aria-current=true]')?.getAttribute('aria-label');
  await expect.poll(() => screen.container.querySelector('.swiper-initialized')).not.toBeNull();

  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  rootStack.open('dialog', <p>covers it</p>);
  await vi.waitFor(() => expect(screen.container.textContent).toContain('covers it'));
  await vi.advanceTimersByTimeAsync(20_000);
  expect(current()).toBe('Photo 1 of 3');

  rootStack.back();
  await vi.advanceTimersByTimeAsync(3_900);
  expect(current()).toBe('Photo 1 of 3');
  await vi.advanceTimersByTimeAsync(200);
  await vi.waitFor(() => expect(current()).toBe('Photo 2 of 3'));

  vi.useRealTimers();
  await screen.getByRole('button', { name: 'Photo 3 of 3' }).last().click();
  await expect.poll(current).toBe('Photo 3 of 3');
  await userEvent.click(screen.container.querySelector('.swiper-slide-active button')!);
  await expect.element(screen.getByText('3 / 3')).toBeVisible();
  anyMotion.mockRestore();
});
