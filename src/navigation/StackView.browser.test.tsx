/*
 * Checks how pages, sheets and dialogs behave together once a `PageStack` is drawn in a browser:
 * focus, taps, back presses, results and failed loading. Each test gives its stack a first page
 * before `showStack` draws it, then opens and closes entries through the stack or the drawn
 * buttons. The stack's own state changes at once, so `present` is checked directly, while anything
 * drawn has to be awaited.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { MyApp, messages } from '@/core/MyApp';
import { pauses } from '@/core/pauses';
import { showStack } from '@/testing/showStack';
import { useBackGuard, useClose, useOnTop } from './hooks';
import { lazyScreen } from './lazyScreen';
import { PageStack } from './PageStack';

/**
 * Its text tells whether the page is in use. React doesn't control the field, so typed text lasts
 * only as long as the element stays mounted, which is how the tests notice a page that was drawn
 * from scratch.
 */
function Page({ name }: { name: string }) {
  const close = useClose<string>();
  return (
    <div style={{ flex: 1 }}>
      <h1>{name}</h1>
      <p>{useOnTop() ? `${name} in use` : `${name} waits`}</p>
      <input aria-label={`${name} text`} />
      <button type="button" onClick={() => close(`from ${name}`)}>
        close {name}
      </button>
    </div>
  );
}

test('what lies below stays as it was and gets the result, the focus and the taps back', async () => {
  const stack = new PageStack();
  stack.reset(<Page name="first" />);
  const screen = await showStack(stack);
  await screen.getByLabelText('first text').fill('half written');

  const callback = vi.fn();
  stack.open('sheet', <Page name="sheet" />, { callback });
  await expect.element(screen.getByText('first waits')).toBeInTheDocument();
  // The first field in the container is the first page's. It is still mounted, but inside an inert
  // entry that takes neither focus nor taps.
  expect(screen.container.querySelector('input')!.closest('[inert]')).not.toBeNull();
  stack.open('page', <Page name="second" />);
  MyApp.showSnackBar('about the second page');
  stack.replaceTop(<Page name="third" />);
  // `replaceTop` closes the second page, and a page closed on top takes its messages with it.
  expect(messages.value).toEqual([]);
  MyApp.showSnackBar('about the third page');
  await screen.getByRole('button', { name: 'close third' }).click();
  expect(messages.value).toEqual([]);
  await expect.element(screen.getByText('sheet in use')).toBeInTheDocument();
  // Closing the third page calls no callback but its own, and it has none. The sheet's waits for
  // the sheet.
  expect(callback).not.toHaveBeenCalled();

  await screen.getByRole('button', { name: 'close sheet' }).click();
  expect(callback).toHaveBeenCalledExactlyOnceWith('from sheet');
  await expect.element(screen.getByText('first in use')).toBeInTheDocument();
  await expect.element(screen.getByLabelText('first text')).toHaveValue('half written');
  await expect.element(screen.getByLabelText('first text')).toHaveFocus();
});

test('a button that takes itself away passes the focus on to the next one, and never to a field', async () => {
  function Photos() {
    const [photos, setPhotos] = useState(['Lake', 'Loom']);
    return (
      <>
        {photos.map((photo) => (
          <button key={photo} type="button" onClick={() => setPhotos(photos.filter((one) => one !== photo))}>
            Remove {photo}
          </button>
        ))}
        <input aria-label="Text" />
        <button type="button">Send</button>
      </>
    );
  }
  const stack = new PageStack();
  stack.reset(<Photos />);
  const screen = await showStack(stack);
  const button = (name: string) => screen.getByRole('button', { name });
  // Focus and Enter stand for a member at the keyboard: the pressed button vanishes while it has
  // the focus.
  (button('Remove Lake').element() as HTMLElement).focus();
  await userEvent.keyboard('{Enter}');
  await expect.element(button('Remove Loom')).toHaveFocus();

  // The same if a dialog asks before the button is removed.
  const question = stack.open('dialog', <button type="button">Yes</button>);
  await expect.element(button('Yes')).toBeVisible();
  // A click from script reaches the covered button although its entry is inert, and leaves the
  // focus in the dialog. So the button to return to is gone before the dialog closes.
  (screen.container.querySelector('button') as HTMLElement).click();
  await expect.poll(() => screen.container.textContent).not.toContain('Loom');
  stack.close(question);
  // The text field comes first in the order, but is passed over for the next button.
  await expect.element(button('Send')).toHaveFocus();
});

test('a page whose button went off meanwhile has the focus itself', async () => {
  const stack = new PageStack();
  stack.reset(<Page name="first" />);
  const screen = await showStack(stack);
  const button = screen.getByRole('button', { name: 'close first' }).element() as HTMLButtonElement;
  button.focus();
  // Holds the entry's id, which `stack.close` takes below.
  const close = stack.open('page', <Page name="second" />);
  await expect.element(screen.getByText('second in use')).toBeInTheDocument();
  button.disabled = true;
  stack.close(close);
  // A disabled button can't take the focus, so it goes to the element with `tabIndex` -1 that
  // `StackView` draws around the entry.
  await expect.poll(() => document.activeElement).toBe(button.closest('[tabindex="-1"]'));
});

test('a back press asks the screen first, then closes one thing; a dialog that has to be answered stays', async () => {
  const stack = new PageStack();
  let holds = true;
  function Guarded() {
    // The guard reads `holds` when it is asked, so changing the variable later needs no new
    // drawing.
    useBackGuard(() => holds);
    return <Page name="guarded" />;
  }
  stack.reset(<Page name="first" />);
  stack.open('page', <Guarded />);
  const screen = await showStack(stack);
  const dialog = stack.open('dialog', <Page name="question" />, { dismissible: false });
  await expect.element(screen.getByText('question in use')).toBeInTheDocument();
  await userEvent.keyboard('{Escape}');
  // True means that the press was dealt with, not that something closed: the dialog isn't
  // dismissible and stays.
  expect(stack.back()).toBe(true);
  expect(stack.top?.id).toBe(dialog);

  stack.close(dialog);
  // The entry is already leaving, so the second call does nothing and the guarded page below stays
  // open.
  stack.close(dialog);
  expect(stack.back()).toBe(true);
  expect(stack.present).toHaveLength(2);
  holds = false;
  expect(stack.back()).toBe(true);
  expect(stack.present).toHaveLength(1);
  // One page is left, so `isAtStart` holds and the press is handed back to the caller.
  expect(stack.back()).toBe(false);
});

test('nothing opens in the place of a page that was left a moment before', async () => {
  const stack = new PageStack();
  stack.reset(<Page name="first" />);
  await showStack(stack);
  const second = stack.open('page', <Page name="second" />);
  stack.back();
  // The second page may still be drawn while it moves away, but `replace` looks among the present
  // entries and finds nothing to replace.
  stack.replace(second, <Page name="third" />);
  expect(stack.present).toHaveLength(1);
});

test('a tap beside a sheet that has to be answered does nothing, also where a back press leaves it', async () => {
  const stack = new PageStack();
  function Question() {
    const close = useClose();
    // Guards are asked before `dismissible` is looked at. This one closes the sheet itself and
    // returns true, so `back` stops there.
    useBackGuard(() => {
      close();
      return true;
    });
    return <Page name="question" />;
  }
  stack.reset(<Page name="first" />);
  stack.open('sheet', <Question />, { dismissible: false });
  const screen = await showStack(stack);
  await expect.element(screen.getByText('question in use')).toBeInTheDocument();
  // This is the sheet's backdrop, which has no click handler when the entry isn't dismissible.
  screen.container.querySelector<HTMLElement>('[aria-hidden="true"]')!.click();
  expect(stack.present).toHaveLength(2);
  stack.back();
  expect(stack.present).toHaveLength(1);
});

test('a double tap opens or closes one thing, and presses nothing in what it meets then', async () => {
  const stack = new PageStack();
  const pressed = vi.fn();
  // The button fills the area, so the second tap falls on whatever the first one has brought
  // there.
  const all = (name: string, onClick: () => void) => (
    <button type="button" style={{ position: 'absolute', inset: 0 }} onClick={onClick}>
      {name}
    </button>
  );
  function Second() {
    const close = useClose<string>();
    return all('second', () => {
      pressed();
      close();
    });
  }
  stack.reset(all('first', () => stack.open('page', <Second />)));
  const screen = await showStack(stack);
  await screen.getByRole('button', { name: 'first' }).dblClick({ delay: 60 });
  // Two entries mean that the first tap opened one page. Had the second tap counted, it would have
  // opened another or pressed the new button.
  expect(stack.present).toHaveLength(2);
  expect(getSelection()!.toString()).toBe('');
  expect(pressed).not.toHaveBeenCalled();
  await screen.getByRole('button', { name: 'second' }).dblClick({ delay: 60 });
  // Had the second tap reached the first page, its button would have opened a page again and made
  // this 2.
  expect(stack.present).toHaveLength(1);
  expect(pressed).toHaveBeenCalledOnce();
});

test('the second tap of a double tap leaves the focus, and with it the keyboard, in the field that has opened', async () => {
  const stack = new PageStack();
  // The dialog is dismissible by default, so a second tap that counted could also close it through
  // the backdrop.
  const open = () => stack.open('dialog', <input aria-label="Name" data-autofocus />);
  stack.reset(
    <button type="button" style={{ position: 'absolute', inset: 0 }} onClick={open}>
      open
    </button>,
  );
  const screen = await showStack(stack);
  await screen.getByRole('button').dblClick({ delay: 60 });
  await expect.element(screen.getByRole('textbox')).toHaveFocus();
});

// Each row gives the words for the test's name, the outcome of the first load, and the message
// expected in the sheet.
test.each([
  ['fails', () => Promise.reject(new TypeError('Failed to fetch')), /went wrong/],
  ['never comes', () => new Promise<never>(() => {}), /No connection/],
])('a screen whose file %s opens after Retry, and what lies below keeps its text', async (_, first, reason) => {
  // The load in the second row never settles, so a time limit has to bring its message.
  pauses.screen = 50;
  const load = vi.fn(async () => ({ Page }));
  // Replaces the first call only. Later calls resolve with `Page`, so Retry can succeed.
  load.mockImplementationOnce(first);
  const Late = lazyScreen(load, 'Page');
  const stack = new PageStack();
  stack.reset(<Page name="form" />);
  const screen = await showStack(stack);
  await screen.getByLabelText('form text').fill('half written');
  stack.open('sheet', <Late name="sheet" />);
  await expect.element(screen.getByText(reason)).toBeVisible();
  await screen.getByRole('button', { name: 'Retry' }).click();
  await screen.getByRole('button', { name: 'close sheet' }).click();
  // The failure stayed within the sheet's own `ScreenBoundary`. A reload or a new mounting of the
  // form would have emptied the field.
  await expect.element(screen.getByLabelText('form text')).toHaveValue('half written');
});
