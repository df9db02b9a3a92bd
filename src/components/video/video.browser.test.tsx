import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { PageStack } from '@/navigation/PageStack';
import { StackView } from '@/navigation/StackView';
import { CardSlider } from './CardSlider';
import sample from './sample.webm';
import { VideoPlayer } from './VideoPlayer';

test('a video stops when something covers its page', async () => {
  const stack = new PageStack();
  stack.reset(<VideoPlayer address={sample} autoPlay muted />);
  const { container } = await render(<StackView stack={stack} />);
  const video = () => container.querySelector('video')!;
  await expect.poll(() => video().paused).toBe(false);
  stack.open('sheet', <p>covers it</p>);
  await expect.poll(() => video().paused).toBe(true);
  expect(video().ended).toBe(false);
});

test('a slider stops at its ends and opens the card on show', async () => {
  const onOpen = vi.fn();
  const screen = await render(
    <CardSlider items={['Weaving', 'Dyeing']} onOpen={onOpen}>
      {(name) => name}
    </CardSlider>,
  );
  const cards = screen.container.querySelector('ul')!;
  await screen.getByRole('button', { name: 'Previous' }).click();
  expect(cards.scrollLeft).toBe(0);
  await screen.getByRole('button', { name: 'Next' }).click();
  await expect.poll(() => cards.scrollLeft).toBe(cards.clientWidth);
  await screen.getByRole('button', { name: 'Next' }).click();
  expect(cards.scrollLeft).toBe(cards.clientWidth);
  await expect.poll(() => cards.querySelector('li:last-child')!.hasAttribute('inert')).toBe(false);
  cards.querySelector<HTMLElement>('li:last-child button')!.click();
  expect(onOpen).toHaveBeenCalledExactlyOnceWith('Dyeing');
});
