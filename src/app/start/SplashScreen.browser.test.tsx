/*
 * Runs `beginStart` with the real page stack and a test back end, and checks which screen follows
 * the splash when other things lie above it: a page, an update dialog or a sign-in. `start` draws
 * the stack while the start is still under way, whereas one test waits for its end before anything
 * is drawn. The last test does without `beginStart` and stores new texts under an open page.
 */
import { expect, onTestFinished, test } from 'vitest';
import { ListRows } from '@/components/PaginationListing';
import { LanguageLabels, label } from '@/core/LanguageLabels';
import { Pref } from '@/core/Pref';
import { DashboardScreen } from '@/features/dashboard';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { beginStart } from './beginStart';
import { SplashScreen } from './SplashScreen';

const backend = startBackend();

async function start() {
  // Waiting here would keep the splash and its dialogs from being drawn. With a forced update it
  // would never end.
  void beginStart();
  return showStack();
}

function announceUpdate(forceUpdate: boolean): void {
  const data = { appUpdate: true, forceUpdate, languageLabelsVersion: '1' };
  backend().trouble('getAppUpdateStatus', { body: { status: 1, message: '', data } });
}

test('the first screen takes the place of the splash, below what has opened meanwhile', async () => {
  const screen = await start();
  rootStack.open('page', <h1>A group</h1>);
  // The splash has a button just for Retry, and the heading above it has none. More than three
  // mean that the first screen has arrived.
  await expect.poll(() => screen.container.querySelectorAll('button').length).toBeGreaterThan(3);
  // The splash's own entry is replaced, so the stack is neither higher nor in another order.
  expect(rootStack.present).toHaveLength(2);
  expect(rootStack.back()).toBe(true);
  await expect.element(screen.getByRole('button', { name: 'English' })).toBeInTheDocument();
  expect(rootStack.back()).toBe(false);
});

test('a start that is over before anything is drawn shows nothing but the first screen', async () => {
  await beginStart();
  expect(rootStack.entries.value).toHaveLength(1);
  expect(rootStack.top!.element).not.toMatchObject({ type: SplashScreen });
});

test('an update can be put off unless it is forced', async () => {
  announceUpdate(false);
  const screen = await start();
  // The label is in Hindi because the start makes sure of its texts before it offers the update.
  await screen.getByRole('button', { name: 'बाद में' }).click();
  // Nobody chose a language before the new start.
  await expect.element(screen.getByRole('button', { name: 'English' })).toBeVisible();
  expect(rootStack.present).toHaveLength(1);

  announceUpdate(true);
  void beginStart();
  await expect.element(screen.getByRole('alertdialog')).toBeVisible();
  expect(screen.getByRole('alertdialog').getByRole('button').elements()).toHaveLength(1);
  rootStack.back();
  // The dialog can't be dismissed, so going back leaves both the dialog and the splash below it.
  expect(rootStack.present).toHaveLength(2);
  // The start doesn't go on below the dialog, either.
  await new Promise((resolve) => setTimeout(resolve, 300));
  // The promise of a forced update never settles, so the start doesn't reach the step that
  // replaces the splash.
  expect(rootStack.present[0]!.element).toMatchObject({ type: SplashScreen });
});

test('who has to sign in above the splash comes to the dashboard, not to another sign-in', async () => {
  const started = beginStart();
  rootStack.cover(<h1>Sign in</h1>);
  // The start can't end while it is covered. Half a second lets it get as far as waiting for the
  // sign-in to go.
  await Promise.race([started, new Promise((resolve) => setTimeout(resolve, 500))]);
  // This has to be set before `uncover`, since the start then goes on and chooses its screen by
  // it.
  await Pref.setBool(Pref.isLoggedIn, true);
  onTestFinished(() => Pref.setBool(Pref.isLoggedIn, false));
  rootStack.uncover();
  await started;
  expect(rootStack.top!.element).toMatchObject({ type: DashboardScreen });
});

test('texts that come when pages are open already take the place of the others, and what was typed stays', async () => {
  const drawRow = (row: string) => `${row}: ${label('app_str_like', 'Like')}`;
  // The list and `drawRow` are made outside `Page` and stay the same objects, so nothing but the
  // new texts gives the row a reason to change.
  const rows = { items: ['Row'], idOf: (row: string) => row };
  const Page = () => (
    <main>
      <input aria-label={label('app_str_name', 'Name')} />
      <ListRows list={rows}>{drawRow}</ListRows>
    </main>
  );
  const sets = (name: string, like: string) => ({ app_str_name: name, app_str_like: like });
  const texts = { en: sets('Name', 'Like'), hi: sets('नाम', 'पसंद'), zv: {}, gu: sets('નામ', 'ગમ્યું') };
  await Pref.setString(Pref.currentAppLanguage, 'en');
  onTestFinished(() => Pref.setString(Pref.currentAppLanguage, ''));
  await LanguageLabels.store(texts, '1');
  rootStack.reset(<Page />);
  const screen = await showStack();
  await screen.getByLabelText('Name').fill('Asha');

  await Pref.setString(Pref.currentAppLanguage, 'gu');
  await LanguageLabels.store(texts, '2');
  // The field has no `value` from React, so "Asha" exists in the DOM element alone. It would be
  // lost, along with the focus, if the page were built anew.
  await expect.element(screen.getByLabelText('નામ')).toHaveValue('Asha');
  await expect.element(screen.getByLabelText('નામ')).toHaveFocus();
  await expect.element(screen.getByText('Row: ગમ્યું')).toBeVisible();
});
