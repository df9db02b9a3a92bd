/*
 * Runs the carousel in a browser: each test puts a page on the root stack, waits until the
 * carousel is up, and reads its state from labels, classes and loaded images. The timing test
 * fakes timeouts only after that wait and returns to real ones before it clicks.
 */
import type { Swiper } from 'swiper';
import { afterEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { rootStack } from '@/navigation/PageStack';
import { showStack } from '@/testing/showStack';
import { pictureUrl } from '../../../backend/pictures';
import { CarouselImageList } from './CarouselImageList';

const views = (count: number) =>
  Array.from({ length: count }, (_, index) => pictureUrl(location.origin, 'view', `Lake ${index + 1}`));

const show = (page: React.ReactNode) => {
  rootStack.reset(<main>{page}</main>);
  return showStack();
};

// Restores real timers even if a test fails halfway, so the next one doesn't wait on a stopped
// clock.
afterEach(() => vi.useRealTimers());

test('of thousands of pictures, a carousel draws those near the one in view, however far it turns, in either direction', async () => {
  const many = Array.from({ length: 10_000 }, (_, index) => views(7)[index % 7]!);
  const screen = await show(<CarouselImageList images={many} />);
  const current = () => screen.container.querySelector('.swiper-slide-active button')?.getAttribute('aria-label');
  await expect.poll(current).toBe('View picture: Photo 1 of 10000');
  const { swiper } = screen.container.querySelector<HTMLElement & { swiper: Swiper }>('.swiper')!;
  // Going back from photo 1, 31 steps lead to 9970, beyond the 25 pages drawn at that side. The
  // way forward starts there and passes 10000 on its way to 30.
  for (const [way, last] of [
    ['slidePrev', 9970],
    ['slideNext', 30],
  ] as const) {
    while (current() !== `View picture: Photo ${last} of 10000`) {
      swiper[way](0);
      // A frame between steps lets React draw the pages around the new middle.
      await new Promise(requestAnimationFrame);
    }
    // The carousel draws 50 pages here, from 25 before the middle to 24 after it.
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
  // Five rests of 4 seconds pass, but the timer is set only while the page is on top.
  await vi.advanceTimersByTimeAsync(20_000);
  expect(current()).toBe('Photo 1 of 3');

  rootStack.back();
  // Uncovering the page begins a full rest: 3900 ms fall short of 4000, and 200 more pass it.
  await vi.advanceTimersByTimeAsync(3_900);
  expect(current()).toBe('Photo 1 of 3');
  await vi.advanceTimersByTimeAsync(200);
  await vi.waitFor(() => expect(current()).toBe('Photo 2 of 3'));

  vi.useRealTimers();
  // The page's button, "View picture: Photo 3 of 3", matches this name too; the dot comes after
  // it.
  await screen.getByRole('button', { name: 'Photo 3 of 3' }).last().click();
  await expect.poll(current).toBe('Photo 3 of 3');
  await userEvent.click(screen.container.querySelector('.swiper-slide-active button')!);
  await expect.element(screen.getByText('3 / 3')).toBeVisible();
  anyMotion.mockRestore();
});

test('pictures as wide as their carousel are there before they move in', async () => {
  const screen = await show(<CarouselImageList isCover images={views(3)} />);
  for (const place of ['prev', 'next']) {
    const picture = () => screen.container.querySelector<HTMLImageElement>(`.swiper-slide-${place} img`);
    await expect.poll(() => picture()?.naturalWidth).toBeGreaterThan(0);
  }
});
