import { createRef } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { cdp, userEvent } from 'vitest/browser';
import { messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { showStack } from '@/testing/showStack';
import { HtmlEditor, type HtmlEditorHandle } from './HtmlEditor';

const hostile = `<script>ran()</script><img src="x" onerror="ran()" alt=""><svg onload="ran()"></svg>
  <a href="javascript:ran()">Order</a><iframe srcdoc="<script>parent.ran()</script>"></iframe>`;

const ran = vi.fn();
beforeEach(() => {
  ran.mockReset();
  Object.assign(window, { ran });
});

async function openEditor(start = '', limits: { maxLength?: number; isLetter?: boolean } = {}) {
  const editor = createRef<HtmlEditorHandle>();
  const onChange = vi.fn();
  rootStack.reset(
    <HtmlEditor
      ref={editor}
      name="Description"
      hint="Your text"
      start={start}
      height={300}
      onChange={onChange}
      {...limits}
    />,
  );
  const screen = await showStack();
  const text = screen.getByRole('textbox', { name: 'Description' });
  return { screen, text, onChange, editor, html: () => editor.current!.html() };
}

function paste(into: Element, html: string): void {
  const clipboardData = new DataTransfer();
  clipboardData.setData('text/html', html);
  into.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
}

test('neither a stored text nor a pasted one runs, and a letter keeps its looks', async () => {
  const letter =
    '<table border="1" width="100%"><tbody><tr><td align="center" style="color: red">Dear</td></tr></tbody></table>';
  const { text, html } = await openEditor(letter + hostile);
  await text.click();
  paste(text.element(), `<p>Pasted</p>${hostile}<p>words</p>`);
  await expect.element(text.getByText('words')).toBeVisible();
  // Long enough for a broken picture to fail, which would run its script.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(ran).not.toHaveBeenCalled();
  expect(html()).toContain(letter);
  expect(html()).not.toMatch(/script|onerror|onload|iframe/);
});

test('a text without paragraphs is written on where it is tapped', async () => {
  const { text, html } = await openEditor('Dear Asha,<br>welcome<p>to the fair</p>and <b>bring</b> friends');
  await text.getByText('Dear Asha,').click();
  await userEvent.keyboard('{Control>}{Home}{/Control}{End} hello{Enter}and{Control>}{End}{/Control}!');
  expect(html()).toBe('<p>Dear Asha, hello</p><p>and<br>welcome</p><p>to the fair</p><p>and <b>bring</b> friends!</p>');
});

test('an emptied text is empty, and a full one takes no more letters', async () => {
  const { text, html, onChange } = await openEditor('', { maxLength: 10 });
  expect(html()).toBe('');
  expect(onChange).not.toHaveBeenCalled();
  await text.click();
  await userEvent.keyboard('One two three');
  expect(onChange).toHaveBeenCalled();
  expect(text.element().textContent).toBe('One two th');
  expect(messages.value.map((message) => message.text)).toEqual([expect.stringContaining('no room')]);
  paste(text.element(), 'ree and many more');
  await expect.element(text).toHaveTextContent('One two three and many more');
  await userEvent.keyboard('!{Backspace}');
  expect(html()).toBe('<p>One two three and many mor</p>');
  await userEvent.keyboard('{Control>}a{/Control}{Delete}');
  expect(html()).toBe('');
  await cdp().send('Input.insertText', { text: 'From a phone’s <keyboard>' });
  await expect.element(text).toHaveTextContent('From a phone’s <keyboard>');
});

test('a letter has no limit, and each step can be undone where it was made, its table untouched', async () => {
  const letter = `<table border="1"><tbody><tr><td>Day</td></tr></tbody></table><p>${'long '.repeat(60)}</p><p>Bye</p>`;
  const { text, html, editor } = await openEditor(letter, { isLetter: true });
  await text.getByText('Bye').click();
  await userEvent.keyboard('{End}');
  // Inserted at once, since a pause while typing would make two steps to undo.
  await cdp().send('Input.insertText', { text: ', all' });
  await expect.poll(html).toBe(letter.replace('Bye', 'Bye, all'));
  editor.current!.undo();
  expect(html()).toBe(letter);
  await userEvent.keyboard('!');
  expect(html()).toBe(letter.replace('Bye', 'Bye!'));

  editor.current!.clear();
  expect(html()).toBe('');
  editor.current!.undo();
  expect(html()).toBe(letter.replace('Bye', 'Bye!'));
  editor.current!.redo();
  expect(html()).toBe('');
});

test('a letter that was emptied first comes back as it was, and goes on from there', async () => {
  const letter = '<table border="1"><tbody><tr><td>Day</td></tr></tbody></table><p>Bye</p>';
  const { text, html, editor } = await openEditor(letter, { isLetter: true });
  editor.current!.clear();
  editor.current!.undo();
  expect(html()).toBe(letter);
  await text.getByText('Bye').click();
  await userEvent.keyboard('{End}');
  await cdp().send('Input.insertText', { text: ', all' });
  await expect.poll(html).toBe(letter.replace('Bye', 'Bye, all'));
  editor.current!.undo();
  expect(html()).toBe(letter);
  editor.current!.redo();
  expect(html()).toBe(letter.replace('Bye', 'Bye, all'));
});

test('keys pressed beside the text undo and redo whole steps', async () => {
  const { screen, text, html } = await openEditor();
  await text.click();
  await userEvent.keyboard('Two words');
  await expect.poll(html).toBe('<p>Two words</p>');
  (screen.getByRole('button', { name: 'Link' }).element() as HTMLElement).focus();
  await userEvent.keyboard('{Control>}z{/Control}');
  expect(html()).toBe('');
  await userEvent.keyboard('{Control>}{Shift>}z{/Shift}{/Control}');
  expect(html()).toBe('<p>Two words</p>');
});

test('Enter in an empty item ends a list, also in its first one', async () => {
  const { screen, text, html } = await openEditor();
  await text.click();
  await screen.getByRole('button', { name: 'Bulleted list', exact: true }).click();
  await userEvent.keyboard('{Enter}after');
  await expect.poll(html).toMatch(/^<p>after/);
});

test('arrows lead to the buttons beyond the edge', async () => {
  const { screen, text } = await openEditor();
  await text.click();
  const buttons = screen.container.querySelector('.se-btn-tray')!;
  const editor = buttons.closest('.sun-editor')!.parentElement!;
  editor.style.width = '300px';
  const arrows = () => editor.querySelectorAll<HTMLElement>('[aria-hidden="true"][tabindex="-1"]');
  await expect.poll(() => arrows().length).toBe(1);
  // The arrows are for a mouse alone, so they have no role to find them by.
  arrows()[0]!.click();
  await expect.poll(() => buttons.scrollLeft).toBeGreaterThan(100);
  await expect.poll(() => arrows().length).toBe(2);
});

test('chosen words become a link, and stop being one', async () => {
  const { screen, text, html } = await openEditor('<p>fair</p>');
  await text.click();
  await userEvent.keyboard('{Control>}a{/Control}');
  await screen.getByRole('button', { name: 'Link' }).click();
  await screen.getByPlaceholder('https://').fill('example.com:8080/fair');
  await screen.getByRole('button', { name: 'Save' }).click();
  await vi.waitFor(() => expect(html()).toContain('<a href="https://example.com:8080/fair">fair</a>'));
  await text.getByText('fair').click();
  await screen.getByRole('button', { name: 'Link' }).click();
  await screen.getByPlaceholder('https://').fill('');
  await screen.getByRole('button', { name: 'Save' }).click();
  await vi.waitFor(() => expect(html()).toBe('<p>fair</p>'));
});

test('a pasted picture travels inside of the text, as a small JPEG, and one goes on typing behind it', async () => {
  const { text, html } = await openEditor('<p>Look:</p>');
  const canvas = new OffscreenCanvas(3000, 1500);
  canvas.getContext('2d')!.fillRect(0, 0, 10, 10);
  const clipboardData = new DataTransfer();
  clipboardData.items.add(new File([await canvas.convertToBlob()], 'lake.png', { type: 'image/png' }));
  await text.click();
  text.element().dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
  await vi.waitFor(() => expect(html()).toContain('<img src="data:image/jpeg;base64,'));
  await expect.poll(() => text.element().querySelector('img')!.naturalWidth).toBe(1200);

  await userEvent.keyboard('!');
  expect(html()).toMatch(/^<p>Look:<img [^>]+>!/);
  await userEvent.keyboard('{Backspace}{Backspace}');
  expect(html()).not.toContain('img');
  expect(html()).toContain('Look:');
});

test('an open menu gives way to a question above the page', async () => {
  const { screen } = await openEditor('Hello');
  await screen.getByRole('button', { name: 'Style' }).click();
  const choice = screen.getByText('Heading 1');
  await expect.element(choice).toBeVisible();
  rootStack.open('dialog', <p>Leave?</p>);
  await expect.element(screen.getByText('Leave?')).toBeVisible();
  await expect.element(choice).not.toBeVisible();
});

test('a page can close just when its editor gets another width', async () => {
  const errors: unknown[] = [];
  const note = (event: ErrorEvent) => event.error && errors.push(event.error);
  window.addEventListener('error', note);
  const { screen } = await openEditor();
  // The editor starts to watch its width only after a moment.
  await new Promise((resolve) => setTimeout(resolve, 50));
  const editor = screen.container.querySelector<HTMLElement>('.sun-editor')!;
  editor.style.width = '250px';
  await new Promise((resolve) => new ResizeObserver(resolve).observe(editor));
  await screen.unmount();
  await new Promise((resolve) => setTimeout(resolve, 50));
  window.removeEventListener('error', note);
  expect(errors).toEqual([]);
});
