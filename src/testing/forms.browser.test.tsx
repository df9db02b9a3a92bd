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

const features = import.meta.glob<Forms>('../**/*.forms.tsx', { eager: true, import: 'forms' });
const forms = Object.values(features)
  .flatMap((feature) => Object.entries(feature))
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
  // The member has a picture of her own, as the editor of quotes asks for one.
  const asha = { name: 'Asha Patel', email: 'asha@my-shop.in', phone: '98765', profile_url: '/original/asha.png' };
  await Pref.setString(Pref.userData, JSON.stringify(asha));
});

/** Fields for text. Passwords don't count, since they are typed again anyway. */
const WORDS = ':is(input:not([type=date], [type=time], [type=password]), textarea, [contenteditable=true]):read-write';
const CHOICES = ':is(select, [type=checkbox], [type=radio], [role=checkbox], [aria-pressed]):not([tabindex="-1"])';

const onView = (selector: string) =>
  [...document.querySelectorAll<HTMLInputElement>(`${selector}:not(:disabled, [inert] *)`)].filter((field) =>
    field.checkVisibility(),
  );

/** Waits until nothing is being fetched any more: only then does a page have all its fields. */
async function settled(): Promise<void> {
  for (let calm = 0; calm < 3; calm += 1) {
    await new Promise((resolve) => setTimeout(resolve, 5));
    if (requests > 0) calm = -1;
  }
}

/**
 * Whether a button can be pressed. One that submits has to wait until the form is valid, as with a file picked just
 * now.
 */
const isReady = (button: HTMLButtonElement) =>
  !button.disabled && (button.type !== 'submit' || button.form!.matches(':valid'));

/** Clicks without waiting until the element stands still, since its place doesn't matter here. */
async function tap(target: Locator): Promise<void> {
  const element = () => target.last().query() as HTMLButtonElement | null;
  await expect.poll(() => element() && isReady(element()!), { interval: 5, message: target.selector }).toBe(true);
  element()!.click();
  await settled();
}

async function open(form: FormToTry): Promise<void> {
  // The accessibility checker skips pages that are removed this way. The features' own tests check them.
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

/** Goes back until the app asks whether to leave the form. False if it never does, and the form is gone. */
function isAskedOnTheWayBack(): boolean {
  for (let presses = 0; presses < 9 && rootStack.present.length > 1; presses += 1) {
    const { length } = rootStack.present;
    rootStack.back();
    if (rootStack.present.length > length) return true;
  }
  return false;
}

/** Replaces the text of a field, as typing does. */
function write(field: HTMLInputElement, text: string): void {
  field.focus();
  if (field.isContentEditable) getSelection()!.selectAllChildren(field);
  else field.select();
  document.execCommand(text === '' ? 'delete' : 'insertText', false, text);
}

/** Returns the fields for text, or the last choice if there are none. */
function fields(): HTMLInputElement[] {
  const words = onView(WORDS).filter((field) => !field.matches('.sun-editor input'));
  return words.length > 0 ? words : onView(CHOICES).slice(-1);
}

test.each(forms)('%s: nothing that was typed gets lost unasked', async (_, form) => {
  await open(form);
  if (!form.steps && !form.unsent) expect(onView(CHOICES).map(nameOf), 'tell in its entry what they send').toEqual([]);
  for (let index = 0; index < fields().length; index += 1) {
    // Otherwise the app would ask because of the field before.
    if (browserAsks()) await open(form);
    const field = fields()[index]!;
    const name = field.ariaLabel || field.placeholder || field.labels?.[0]?.textContent;
    const before = field.value;
    const { length } = rootStack.present;
    if (field.matches(CHOICES)) field.click();
    else write(field, '7');
    await settled();
    if (rootStack.present.length > length) {
      // A tap on this field has opened a page of its own.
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
      // Some forms store what was typed for the next time.
      expect(fields()[index]?.value, `${name}: a back press loses it`).toBe('7');
    }
    await settled();
  }
  await cleanup();
});

const firstText = (element: Element) =>
  document.createTreeWalker(element, NodeFilter.SHOW_TEXT).nextNode()!.textContent!.replace(/\s/g, ' ');

/** Returns the name of a choice. Those that exclude one another share the name of their group. */
function nameOf(choice: HTMLInputElement): string {
  const alike = choice.type === 'radio' ? onView(`[name="${choice.name}"]`)[0]! : choice;
  const isOneOf = alike.type === 'radio' || alike.matches('[aria-pressed]');
  const label = (isOneOf && alike.closest('fieldset')) || alike.labels?.[0];
  return label ? firstText(label) : alike.ariaLabel || firstText(alike);
}
const choices = (name: string) => onView(CHOICES).filter((one) => nameOf(one) === name);

/** Changes a choice: takes another option of a list, or turns on what is off. */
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

/** Returns all values of a request, each with its path, as "address.city". */
function valuesIn(sent: unknown, path = ''): [string, string][] {
  const inside = typeof sent === 'string' && /^[{[]/.test(sent) ? JSON.parse(sent) : sent;
  if (typeof inside !== 'object' || inside === null || inside instanceof File) return [[path, String(inside)]];
  return Object.entries(inside).flatMap(([key, part]) => valuesIn(part, path ? `${path}.${key}` : key));
}

/** Fills in the form on view, saves it, and returns what was sent. With `isTurned`, its choices are changed first. */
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
    // Some forms have gone on to another step or tab.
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
