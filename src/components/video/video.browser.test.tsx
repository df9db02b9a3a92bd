/*
 * Plays a real clip on a page, opens a sheet above it and checks that the clip pauses.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { PageStack } from '@/navigation/PageStack';
import { StackView } from '@/navigation/StackView';
import sample from './sample.webm';
import { VideoPlayer } from './VideoPlayer';

test('a video stops when something covers its page', async () => {
  const stack = new PageStack();
  // Browsers commonly refuse to start a video with sound by itself, hence `muted`.
  stack.reset(<VideoPlayer address={sample} autoPlay muted />);
  const { container } = await render(<StackView stack={stack} />);
  const video = () => container.querySelector('video')!;
  // It must be playing first, or the check for a pause could pass without one.
  await expect.poll(() => video().paused).toBe(false);
  stack.open('sheet', <p>covers it</p>);
  await expect.poll(() => video().paused).toBe(true);
  // A clip that has run out counts as paused, too; this rules that out.
  expect(video().ended).toBe(false);
});
