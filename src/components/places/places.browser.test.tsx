/*
 * Runs the place search and the map in a real browser against the test backend. The search test
 * opens the page on a stack of its own and puts a wrapper around fetch that records the search
 * texts and holds back the answer to one of them, so that answers can arrive out of order. The map
 * tests read the result from the DOM: the addresses of the tiles, the boxes of the pins, and
 * whether a wheel event was cancelled.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { PageStack } from '@/navigation/PageStack';
import { StackView } from '@/navigation/StackView';
import { startBackend } from '@/testing/backend';
import { GetGoogleMap, SearchPlaceGoglePlugin } from '.';

startBackend();

test('every key asks for places, the latest answer counts, and the chosen place comes back', async () => {
  const answer = globalThis.fetch;
  const asked: (string | null)[] = [];
  // Releases the latest held answer. Each request for "Ti" replaces it, so it does nothing until
  // the first of them is sent.
  let answerLate = () => {};
  globalThis.fetch = async (input, init) => {
    const text = new URL(String(input)).searchParams.get('input');
    // Requests without an `input` parameter aren't searches; they pass through uncounted.
    if (text !== null) asked.push(text);
    if (text === 'Ti') await new Promise<void>((resolve) => (answerLate = resolve));
    return answer(input, init);
  };
  const stack = new PageStack();
  stack.reset(<p>form</p>);
  const screen = await render(<StackView stack={stack} />);
  const open = () => {
    const callback = vi.fn();
    stack.open('page', <SearchPlaceGoglePlugin />, { callback });
    return callback;
  };

  let callback = open();
  // Locators look the element up at each use, so `search` and `place` also serve the pages that
  // are opened later.
  const search = screen.getByRole('textbox', { name: 'Search place here' });
  await expect.element(search).toHaveFocus();
  await userEvent.keyboard('Tim');
  const place = screen.getByRole('button', { name: /Times Square/ });
  await expect.element(place).toBeVisible();
  answerLate();
  // That something does not appear can't be polled for, so the late answer to "Ti" first gets time
  // to do its harm.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(screen.getByRole('button', { name: /Sabarmati/ }).query()).toBeNull();
  // One request per key, with none skipped or merged.
  expect(asked).toEqual(['T', 'Ti', 'Tim']);
  await place.click();
  await vi.waitFor(() =>
    expect(callback).toHaveBeenCalledExactlyOnceWith(
      '{"main_text":"Times Square","secondary_text":"New York, NY, USA","lat":"40.758","lng":"-73.9855","pincode":"10036"}',
    ),
  );

  callback = open();
  await expect.element(search).toHaveValue('Tim');
  await expect.element(place).toBeVisible();
  // Left before the answer came, the page asks again when it opens.
  await userEvent.keyboard('Ti');
  stack.back();
  // Only the form is left, so the search page is gone before its answer is released.
  await vi.waitFor(() => expect(stack.entries.value).toHaveLength(1));
  answerLate();
  const late = answerLate;
  callback = open();
  // A new function here means that the reopened page has sent its own request for "Ti". Released
  // any earlier, the call would reach the old request again.
  await vi.waitFor(() => expect(answerLate).not.toBe(late));
  answerLate();
  await expect.element(screen.getByRole('button', { name: /Sabarmati/ })).toBeVisible();
  await userEvent.keyboard('India');
  await screen.getByRole('button', { name: 'India', exact: true }).click();
  await vi.waitFor(() => expect(callback).toHaveBeenCalledOnce());
  expect(JSON.parse(callback.mock.calls[0]![0])).toMatchObject({ secondary_text: '', pincode: '' });
});

test('a map holds its centre on the globe, and a pin shows its texts as they are', async () => {
  const onTap = vi.fn();
  // Longitude 190 is the same meridian as -170. The tags in the title have to show as plain
  // characters.
  const markers = [{ id: '1', latitude: 20, longitude: 190, title: '<i>Asha</i>', snippet: 'B+', onTap }];
  const screen = await render(
    <div style={{ height: 300 }}>
      <GetGoogleMap latitude={20} longitude={190} markers={markers} />
    </div>,
  );
  await screen.getByRole('button', { name: '<i>Asha</i>', exact: true }).click();
  await screen.getByRole('button', { name: '<i>Asha</i> B+' }).click();
  expect(onTap).toHaveBeenCalledOnce();
  // The last but one part of a tile's path is its column. Zoom 10 has 1024 columns, so -170 gives
  // (180 - 170) / 360 * 1024 = 28.4, column 28; an unwrapped 190 would give 1052.
  const columns = [...screen.container.querySelectorAll('img')].map((tile) => Number(tile.src.split('/').at(-2)));
  // 170 degrees west, at zoom 10
  expect(columns).toContain(28);
});

test('a map fits its pins, also into less room, and leaves the wheel to the page', async () => {
  const markers = [
    { id: '1', latitude: 23, longitude: 72.5, title: 'Asha' },
    { id: '2', latitude: 24.6, longitude: 73.7, title: 'Bela' },
  ];
  // The centre at 0, 0 is far from both pins, so they can only come into view by the fitting.
  const screen = await render(
    <div style={{ height: 300 }}>
      <GetGoogleMap latitude={0} longitude={0} markers={markers} fitsMarkers />
    </div>,
  );
  const frame = screen.container.firstElementChild as HTMLElement;
  const pins = () => [...frame.querySelectorAll('[title]')].map((pin) => pin.getBoundingClientRect());
  const areInside = () => {
    const { top, bottom, left, right } = frame.getBoundingClientRect();
    const isInside = (pin: DOMRect) => pin.top >= top && pin.bottom <= bottom && pin.left >= left && pin.right <= right;
    // The count matters, since `every` is also true for an empty list.
    return pins().length === 2 && pins().every(isInside);
  };
  await expect.poll(areInside).toBe(true);
  frame.style.height = '150px';
  await expect.poll(areInside).toBe(true);
  // It has to be cancelable: `dispatchEvent` returns false only if a listener prevents the
  // default, and that can't be done to other events.
  const wheel = new WheelEvent('wheel', { bubbles: true, cancelable: true, deltaY: 100 });
  expect(frame.querySelector('section')!.dispatchEvent(wheel)).toBe(true);
});
