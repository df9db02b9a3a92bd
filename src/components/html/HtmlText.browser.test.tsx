/*
 * Draws `HtmlText` in a real browser, since the checks rest on clicks, measured heights and which
 * element lies on top. They follow a text from `cleanHtml` through the drawn markup to `follow`,
 * which hands on the address of a tapped link.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { said } from '@/testing/openPage';
import { HtmlText } from './HtmlText';

test('a text from outside shows what it says and runs nothing', async () => {
  const ran = vi.fn();
  // Inline handlers and `javascript:` addresses look names up on `window`, so a call that survived
  // the cleaning would reach this spy.
  Object.assign(window, { ran });
  const screen = await render(
    <HtmlText
      html={`<p>Fresh <b>bread</b></p><script>ran()</script><img src="x" onerror="ran()" alt="">
        <a href="javascript:ran()">Order</a><form action="https://example.com"><input name="password"></form>
        <audio autoplay src="data:,"></audio>`}
    />,
  );
  await expect.element(screen.getByText('Fresh bread')).toBeVisible();
  await expect.element(screen.getByText('Fresh bread')).toContainHTML('<b>bread</b>');
  await screen.getByText('Order').click();
  // A picture fails to load some time after it is drawn. Without the wait, the check below could
  // pass before its handler had a turn.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(ran).not.toHaveBeenCalled();
  expect(screen.container.querySelector('script, form, input, [autoplay]')).toBeNull();
});

test('links leave the app through the system, or are plain text; one that may not is told of', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const html = '<a href="https://example.com/fair">the fair</a> <a href="tel:*21*1%23">our office</a>';
  const screen = await render(<HtmlText html={html} />);
  await screen.getByRole('link', { name: 'the fair' }).click();
  expect(open).toHaveBeenCalledExactlyOnceWith('https://example.com/fair', '_blank', 'noopener');
  await screen.getByRole('link', { name: 'our office' }).click();
  await said('Nothing on this device can open this.');
  // `noLinks` makes `HtmlText` clean the text again. DOMPurify drops the `a` tags but keeps the
  // words in them.
  await screen.rerender(<HtmlText html={html} noLinks />);
  await expect.element(screen.getByText('the fair')).toBeVisible();
  expect(screen.container.querySelector('a')).toBeNull();
});

test('a text without tags keeps its lines; a caller may follow links itself', async () => {
  const onLink = vi.fn();
  const screen = await render(<HtmlText html={'Open daily\nexcept Monday'} />);
  const height = screen.container.firstElementChild!.clientHeight;
  await screen.rerender(<HtmlText html="<a href='tel:1'>Open daily</a>" onLink={onLink} />);
  expect(height).toBeGreaterThan(1.5 * screen.container.firstElementChild!.clientHeight);
  await screen.getByRole('link').click();
  expect(onLink).toHaveBeenCalledExactlyOnceWith('tel:1');
});

test('a text’s own styles neither cover nor move what stands around it', async () => {
  const covers = [
    'position: fixed; inset: 0; z-index: 9999',
    'margin: -300px; padding: 600px',
    'float: left; width: 900px; height: 900px; margin-top: -500px; transform: translateY(-90px)',
  ];
  const screen = await render(
    <>
      <button type="button">Above</button>
      <HtmlText html={covers.map((style) => `<div style="${style}">Free money</div>`).join('')} />
    </>,
  );
  const button = screen.getByRole('button').element();
  const { left, top } = button.getBoundingClientRect();
  // The point lies just inside the button's corner. A text drawn over it would be found instead,
  // and a button pushed out of view would give null.
  expect(document.elementFromPoint(left + 5, top + 5)).toBe(button);
});
