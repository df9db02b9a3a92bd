import { beforeEach, expect, test, vi } from 'vitest';
import { type Locator, page } from 'vitest/browser';
import { cleanup } from 'vitest-browser-react';
import { doubtRefresh } from '@/api/sendChange';
import { MyApp } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { chooseFile, takePhoto } from '@/platform/photos';
import { signInAs, startBackend } from './backend';
import type { Forms, FormToTry } from './forms';
import { toldText } from './openPage';
import { loseReply } from './replies';
import { showStack } from './showStack';

vi.mock(import('@/platform/photos'), { spy: true });

const rooms = import.meta.glob<Forms>('../**/*.forms.tsx', { eager: true, import: 'forms' });
const forms = Object.values(rooms)
  .flatMap((room) => Object.entries(room))
  .filter((entry): entry is [string, FormToTry] => typeof entry[1] !== 'string');

/** What forms without a request of their own have handed on. */
const handedOn: object[] = [];

const backend = startBackend();
let requests = 0;
beforeEach(async () => {
  const { fetch } = globalThis;
  globalThis.fetch = (...request) => {
    requests += 1;
    return fetch(...request).finally(() => {
      requests -= 1;
    });
  };
  const canvas = new OffscreenCanvas(40, 40);
  canvas.getContext('2d')!.fillRect(0, 0, 40, 40);
  vi.mocked(takePhoto).mockResolvedValue(new File([await canvas.convertToBlob()], 'photo.png', { type: 'image/png' }));
  vi.mocked(chooseFile).mockResolvedValue(new File(['%PDF'], 'plan.pdf'));
  forgetMember();
  await signInAs(1);
  thisBusinessId.set('1');
  // With a picture of her own, since the quotes ask for one.
  const asha = { name: 'Asha Patel', email: 'asha@my-shop.in', phone: '98765', profile_url: '/original/asha.png' };
  await Pref.setString(Pref.userData, JSON.stringify(asha));
});

/** Passwords are typed again anyway. */
const WORDS = ':is(input:not([type=date], [type=time], [type=password]), textarea, [contenteditable=true]):read-write';
const CHOICES = ':is(select, [type=checkbox], [type=radio], [role=checkbox], [aria-pressed]):not([tabindex="-1"])';

const onView = (selector: string) =>
  [...document.querySelectorAll<HTMLInputElement>(`${selector}:not(:disabled, [inert] *)`)].filter((field) =>
    field.checkVisibility(),
  );

/** A page has all its fields once nothing is being fetched any more. */
async function settled(): Promise<void> {
  for (let calm = 0; calm < 3; calm += 1) {
    await new Promise((resolve) => setTimeout(resolve, 5));
    if (requests > 0) calm = -1;
  }
}

/** A button that submits waits for what is still missing, such as a file that was picked just now. */
const isReady = (button: HTMLButtonElement) =>
  !button.disabled && (button.type !== 'submit' || button.form!.matches(':valid'));

/** At once: where things stand on the screen doesn't matter here. */
async function tap(target: Locator): Promise<void> {
  const element = () => target.last().query() as HTMLButtonElement | null;
  await expect.poll(() => element() && isReady(element()!), { interval: 5, message: target.selector }).toBe(true);
  element()!.click();
  await settled();
}

async function open(form: FormToTry): Promise<void> {
  // Pages that are taken away this way aren't looked at by the outside checker: the rooms' own tests do that.
  await cleanup();
  MyApp.hideMessage();
  rootStack.reset(<p>Below</p>);
  await showStack();
  await openAbove(form);
}

async function openAbove({ open: draw, first }: FormToTry): Promise<void> {
  rootStack.open('page', await draw((entered) => handedOn.push(entered)));
  if (first) await tap(page.getByText(first, { exact: true }));
  await expect.poll(() => onView(`:is(${WORDS}, ${CHOICES})`), { interval: 5 }).not.toEqual([]);
  await settled();
}

const browserAsks = () => !dispatchEvent(new Event('beforeunload', { cancelable: true }));

/** Goes back until the app asks. False if it never does, and the form is gone. */
function isAskedOnTheWayBack(): boolean {
  for (let presses = 0; presses < 9 && rootStack.present.length > 1; presses += 1) {
    const { length } = rootStack.present;
    rootStack.back();
    if (rootStack.present.length > length) return true;
  }
  return false;
}

/** As by keyboard, in place of what stands there. */
function write(field: HTMLInputElement, text: string): void {
  field.focus();
  if (field.isContentEditable) getSelection()!.selectAllChildren(field);
  else field.select();
  document.execCommand(text === '' ? 'delete' : 'insertText', false, text);
}

/** What one can write in, or else the last thing to tick. */
function fields(): HTMLInputElement[] {
  const words = onView(WORDS).filter((field) => !field.matches('.sun-editor input'));
  return words.length > 0 ? words : onView(CHOICES).slice(-1);
}

test.each(forms)('%s: nothing that was typed gets lost unasked', async (_, form) => {
  await open(form);
  if (!form.steps && !form.unsent) expect(onView(CHOICES).map(nameOf), 'tell in its entry what they send').toEqual([]);
  for (let index = 0; index < fields().length; index += 1) {
    // Otherwise the question would come for the field before.
    if (browserAsks()) await open(form);
    const field = fields()[index]!;
    const name = field.ariaLabel || field.placeholder || field.labels?.[0]?.textContent;
    const before = field.value;
    const { length } = rootStack.present;
    if (field.matches(CHOICES)) field.click();
    else write(field, '7');
    await settled();
    if (rootStack.present.length > length) {
      // It leads to a page of its own.
      rootStack.back();
      continue;
    }
    const isAsked = browserAsks();
    if (isAskedOnTheWayBack()) {
      expect(isAsked, `${name}: a reload loses it`).toBe(true);
      rootStack.back();
      if (!field.matches(CHOICES)) write(field, before);
    } else {
      await open(form);
      // Some keep it for the next time.
      expect(fields()[index]?.value, `${name}: a back press loses it`).toBe('7');
    }
    await settled();
  }
  await cleanup();
});

const firstText = (element: Element) =>
  document.createTreeWalker(element, NodeFilter.SHOW_TEXT).nextNode()!.textContent!.replace(/\s/g, ' ');

/** The name of a choice, which those that exclude one another share. */
function nameOf(choice: HTMLInputElement): string {
  const alike = choice.type === 'radio' ? onView(`[name="${choice.name}"]`)[0]! : choice;
  const isOneOf = alike.type === 'radio' || alike.matches('[aria-pressed]');
  const label = (isOneOf && alike.closest('fieldset')) || alike.labels?.[0];
  return label ? firstText(label) : alike.ariaLabel || firstText(alike);
}
const choices = (name: string) => onView(CHOICES).filter((one) => nameOf(one) === name);

/** Sets a choice to what it isn't. */
function turn([first, ...others]: HTMLElement[]): void {
  if (first instanceof HTMLSelectElement) {
    const { options, value } = first;
    first.value = [...options].find((one) => !one.disabled && one.value !== '' && one.value !== value)!.value;
    first.dispatchEvent(new Event('change', { bubbles: true }));
    return;
  }
  const isOff = (one: HTMLElement) => !one.matches(':checked, [aria-pressed=true]');
  ([first!, ...others].find(isOff) ?? first!).click();
}

/** All values of a request by their paths in it. */
function valuesIn(sent: unknown, path = ''): [string, string][] {
  const inside = typeof sent === 'string' && /^[{[]/.test(sent) ? JSON.parse(sent) : sent;
  if (typeof inside !== 'object' || inside === null || inside instanceof File) return [[path, String(inside)]];
  return Object.entries(inside).flatMap(([key, part]) => valuesIn(part, path ? `${path}.${key}` : key));
}

/** Fills the form on view in, saves it and gives what was sent. */
async function save({ steps = [], sends }: FormToTry, isTurned: boolean): Promise<Map<string, string>> {
  const sent = () =>
    sends
      ? backend()
          .received.filter(({ path }) => path === sends)
          .map(({ values }) => values)
      : handedOn;
  const { length } = sent();
  const known = steps.flatMap(({ fill, turn: turned, leave }) => [...Object.keys({ ...fill, ...turned }), leave]);
  for (const { fill = {}, turn: turned = {}, press } of steps) {
    for (const [name, text] of Object.entries(fill)) {
      const field = page.getByLabelText(name, { exact: true }).last();
      if (text === '') await tap(field);
      else if (field.element().matches('select')) await field.selectOptions(text);
      else await field.fill(text);
    }
    for (const name of isTurned ? Object.keys(turned) : []) {
      await expect.poll(() => choices(name), { interval: 5, message: name }).not.toEqual([]);
      turn(choices(name));
      await settled();
    }
    const others = onView(CHOICES).filter((one) => one.matches('select, input') && !known.includes(nameOf(one)));
    expect(others.map(nameOf), 'tell in its entry what they send').toEqual([]);
    const isNamed = { name: press, exact: true };
    await tap(page.getByRole('button', isNamed).or(page.getByRole('tab', isNamed)));
  }
  await expect.poll(sent, { interval: 5 }).toHaveLength(length + 1);
  return new Map(valuesIn(sent()[length]));
}

test.each(forms.filter(([, { steps }]) => steps))('%s: each choice is sent as it was made', async (_, form) => {
  await open(form);
  const before = await save(form, false);
  await open(form);
  const after = await save(form, true);
  await cleanup();
  const changes = [...new Set([...before.keys(), ...after.keys()])]
    .filter((path) => before.get(path) !== after.get(path))
    .map((path) => `${path}: ${before.get(path) ?? 'none'} → ${after.get(path) ?? 'none'}`);
  const wanted = form.steps!.flatMap(({ turn: turned = {} }) => Object.values(turned).flat());
  expect(changes.sort()).toEqual(wanted.sort());
});

const editors = forms.filter(([, { edits }]) => edits);
test.each(editors)(
  '%s: a save undoes nothing of another device, and takes back what was sent in vain',
  async (_, form) => {
    const [ours, theirs] = form.edits!.map((name) => page.getByLabelText(name, { exact: true }).last());
    await open(form);
    const { id } = rootStack.top!;
    const before = (ours!.element() as HTMLInputElement).value;
    await openAbove(form);
    await theirs!.fill('2468');
    const saved = await save(form, false);
    while (rootStack.top!.id !== id) rootStack.close(rootStack.top!.id);

    await ours!.fill('1357');
    const bringBack = loseReply(`/${form.sends}`, { goesDown: true });
    await save(form, false);
    await expect.poll(toldText).toContain('No connection');
    bringBack();
    // Some have come to another step or tab by now.
    for (let step = 1; step < form.steps!.length && !ours!.query(); step += 1) {
      rootStack.back();
      await settled();
    }
    if (!onView(WORDS).includes(ours!.element() as HTMLInputElement)) await tap(page.getByRole('tab').first());
    await ours!.fill(before);
    doubtRefresh.raise();
    await settled();
    expect(await save(form, false)).toEqual(saved);
    await cleanup();
  },
);
