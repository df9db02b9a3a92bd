/*
 * Draws a form of twelve fields and then fakes what the visual viewport reports, to see where the
 * root element ends up. `show` sets the values and fires `resize`, on which the listener of
 * `keepAboveKeyboard` sets or removes its style properties on the page. The test then measures the
 * root, the button and the field in use.
 */
import { afterEach, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { FormScreen } from '@/components/Form';
import { TextBorderFields } from '@/components/fields';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { keepAboveKeyboard } from './keepAboveKeyboard';
import { Root } from './Root';

startBackend();
const view = window.visualViewport!;

/** Sets what the browser reports: the height in view, how far the page has moved, and by how much it is enlarged. */
function show(height: number, { pageTop = 0, scale = 1 } = {}): void {
  // Own properties hide the browser's getters of the same names. They have to be configurable, or
  // `afterEach` couldn't delete them.
  for (const [name, value] of Object.entries({ height, pageTop, scale })) {
    Object.defineProperty(view, name, { configurable: true, value });
  }
  view.dispatchEvent(new Event('resize'));
}
afterEach(() => {
  // Without the own properties, the browser's real values show again. The event lets the listener,
  // which outlives the test, act on them.
  for (const name of ['height', 'pageTop', 'scale']) Reflect.deleteProperty(view, name);
  view.dispatchEvent(new Event('resize'));
});

test('a keyboard over the page leaves the field in use and the button below a form in view', async () => {
  const whole = document.documentElement.clientHeight;
  const fields = Array.from({ length: 12 }, (_, at) => `Field ${at}`);
  rootStack.reset(
    <FormScreen title="Form" submitText="Send" onSubmit={() => {}}>
      {fields.map((name) => (
        <TextBorderFields key={name} hint={name} value="" onChange={() => {}} />
      ))}
    </FormScreen>,
  );
  const root = document.createElement('div');
  root.id = 'root';
  document.body.append(root);
  const screen = await render(<Root />, { container: root });
  keepAboveKeyboard();
  const appears = () => {
    const { top, height } = root.getBoundingClientRect();
    return { top, height };
  };
  const low = screen.getByLabelText('Field 11').element() as HTMLElement;
  // The focus comes before the keyboard, because the listener scrolls the active element into view
  // when the height changes.
  low.focus();

  show(whole - 300, { pageTop: 120 });
  expect(appears()).toEqual({ top: 120, height: whole - 300 });
  const button = screen.getByRole('button', { name: 'Send' }).element().getBoundingClientRect();
  // The part in view begins at 120 and is `whole - 300` high, so it ends at `whole - 180`.
  expect(button.bottom).toBeLessThanOrEqual(whole - 180);
  const field = low.getBoundingClientRect();
  expect(field.top).toBeGreaterThan(120);
  expect(field.bottom).toBeLessThanOrEqual(button.top);

  // The page is enlarged with two fingers, first with the keyboard, then without it.
  show((whole - 300) / 2, { pageTop: 400, scale: 2 });
  // Half the height times a scale of 2 is `whole - 300` again, so the height stays. The top stays
  // at 120 rather than 400, because `--view-top` isn't set on an enlarged page.
  expect(appears()).toEqual({ top: 120, height: whole - 300 });
  show(whole / 2, { pageTop: 200, scale: 2 });
  // Here height times scale gives `whole`. The difference of 0 is below `LOWEST_KEYBOARD`, so the
  // properties are removed and `pageTop` isn't looked at.
  expect(appears()).toEqual({ top: 0, height: whole });
  root.remove();
});
