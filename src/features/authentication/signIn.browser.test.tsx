import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { ask } from '@/api/ask';
import { onSessionEnded } from '@/api/authorization';
import { getProfile, saveProfilePicture } from '@/api/profile';
import { Root } from '@/app/Root';
import { pickPhoto } from '@/components/picking/pick';
import { globals } from '@/core/globals';
import { LocalDatabase } from '@/core/LocalDatabase';
import { loginData } from '@/core/LoginData';
import { act, MyApp, messages, overlays } from '@/core/MyApp';
import { endWaits, memberValue } from '@/core/memberValue';
import { Pref, storedText } from '@/core/Pref';
import { pauses } from '@/core/pauses';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator, setNamedPages } from '@/navigation/RouteGenerator';
import { putAside } from '@/platform/lifecycle';
import { takePhoto } from '@/platform/photos';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { codesSeed } from '../../../backend/data/codes';
import { membersSeed } from '../../../backend/data/members';
import { labelsIn } from '../../../backend/labels';
import {
  ChangePasswordScreen,
  ChooseLanguageScreen,
  ForgotPassScreen,
  LoginScreen,
  LoginWithMobile,
  SignupMobileScreen,
  UploadProfilePictureScreen,
  VerifyPhoneNumber,
} from '.';
import { nothingTold } from './RegisterBody';
import { acceptSession, isSignedIn, leaveEndedSession } from './shared';
import { providers } from './social/providers';

vi.mock('@/features/dashboard', () => ({
  DashboardScreen: ({ isFromRegistration }: { isFromRegistration: boolean }) => (
    <h1>{isFromRegistration ? 'Dashboard of a new member' : 'Dashboard'}</h1>
  ),
}));
vi.mock('@/features/business-management', () => ({ FreeBusinessListingScreen: () => <h1>Business form</h1> }));
vi.mock('@/platform/photos');
vi.mock('@/platform/lifecycle', { spy: true });

const backend = startBackend();
pauses.typing = 20;
const WAIT = 180_000;

beforeEach(async () => {
  // Replies to the last test's member may still be on their way, and would be stored for this one.
  endWaits();
  globals.languageLabelsString = JSON.stringify(labelsIn('en'));
  setNamedPages({ '/': () => null, '/login': () => rootStack.reset(<LoginScreen />) });
  const { isLoggedIn, loginToken, userData, country_code, loginFrom } = Pref;
  for (const key of [isLoggedIn, loginToken, userData, country_code, loginFrom]) await Pref.setString(key, '');
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
  MyApp.hideMessage();
});

async function open(page: ReactNode) {
  rootStack.reset(page);
  const screen = await render(<Root />);
  const button = (name: string | RegExp) => screen.getByRole('button', { name, exact: true });
  // The pages below may have fields of the same name.
  const field = (name: string) => screen.getByPlaceholder(name, { exact: true }).last();
  return {
    screen,
    button,
    field,
    press: (name: string | RegExp) => button(name).click(),
    sees: (name: string) => expect.element(screen.getByRole('heading', { name, exact: true })).toBeVisible(),
    async choosePlace() {
      await field('Pincode').fill('380009');
      await button('Navrangpura').click();
      await expect.element(button('City: Navrangpura')).toBeVisible();
    },
  };
}

const says = (text: string) => expect.poll(() => messages.value[0]?.text).toBe(text);
const sentCode = (phone: string) => backend().store.of(codesSeed).sentTo(phone);
const sent = (operation: string) => backend().received.filter((request) => request.operation === operation);

test('a language whose texts are missing is chosen by another start, which asks for them', async () => {
  setNamedPages({ '/': () => rootStack.reset(<h1>Start</h1>), '/login': () => null });
  await Pref.setString(Pref.languageLabelHindi, '');
  await Pref.setBool(Pref.firstTimeOpen, true);
  const { press, sees } = await open(<ChooseLanguageScreen />);
  await press('हिन्दी');
  await sees('Start');
  expect(await Pref.getString(Pref.currentAppLanguage)).toBe('hi');
  expect(await Pref.getBool(Pref.firstTimeOpen, true)).toBe(false);
});

test('the logo stands on the sign-in where it stood on the language choice', async () => {
  await Pref.setString(Pref.languageLabelEnglish, JSON.stringify(labelsIn('en')));
  const { screen, press, sees } = await open(<ChooseLanguageScreen />);
  const logo = screen.getByRole('img', { name: globals.app_name });
  const place = async () => {
    await expect.poll(() => (logo.element() as HTMLImageElement).complete).toBe(true);
    return logo.element().getBoundingClientRect().toJSON();
  };
  const before = await place();
  await press('English');
  await sees('Sign in');
  await expect.poll(place).toEqual(before);
});

test('a sign-up keeps all entries until the right code makes the account and lets the member in', async () => {
  const { screen, button, field, press, sees, choosePlace } = await open(<SignupMobileScreen />);
  await field('Full name').fill('Nisha Rao ');
  await field('Mobile number').fill('98765000011');
  await field('Password').fill('longenough');
  await field('Confirm password').fill('longenougH');
  await press('Sign up');
  await says('Please enter a valid mobile number');
  await expect.element(field('Mobile number')).toHaveFocus();
  await expect.element(field('Mobile number')).toHaveAccessibleDescription('Please enter a valid mobile number');
  await field('Mobile number').fill('9876500001');
  await press('Sign up');
  await says('The two passwords differ');
  await field('Confirm password').fill('longenough');
  await screen.getByRole('checkbox').click();
  await press('Sign up');
  await says('Please accept terms & Condition before register.');
  await screen.getByRole('checkbox').click();
  await press('Sign up');

  await press('Proceed');
  await says('Please enter a pincode of 6 digits');
  await choosePlace();
  await press('Female');
  await press('Close');
  await press('Sign up');
  await expect.element(button('City: Navrangpura')).toBeVisible();
  backend().trouble('sendRegisterOTP', { status: 500 });
  await press('Proceed');
  await says('Something went wrong. Please try again.');
  await press('Proceed');
  await sees('Verify your number');
  rootStack.back();
  await expect.element(button('City: Navrangpura')).toBeVisible();
  await expect.element(button('Female')).toHaveAttribute('aria-pressed', 'true');
  await expect.element(field('Full name')).toHaveValue('Nisha Rao ');
  await press('Proceed');

  await field('Code').fill('1');
  await press('Verify');
  await says('The code has 6 digits');
  await field('Code').fill(sentCode('9876500001') === '000000' ? '000001' : '000000');
  await press('Verify');
  await says('This code is wrong. Please check the text message.');
  expect(await isSignedIn()).toBe(false);
  // The next digits replace the wrong code.
  await expect.element(field('Code')).toHaveFocus();
  await userEvent.keyboard(sentCode('9876500001'));
  await expect.element(field('Code')).toHaveValue(sentCode('9876500001'));
  // The app must not register again: that would be refused, since the number has an account by then.
  const bringBack = loseReply('/register', { goesDown: true });
  await press('Verify');
  await says('No connection. Please check your internet and try again.');
  expect(await isSignedIn()).toBe(false);
  bringBack();
  await press('Verify');
  await sees('Business form');

  const { id, name, pincode } = backend().store.of(membersSeed).find('9876500001')!;
  expect(name).toBe('Nisha Rao');
  expect(await Pref.getString(Pref.pincode)).toBe(pincode);
  expect(await isSignedIn()).toBe(true);
  expect(await Pref.getString(Pref.userId)).toBe(String(id));
  expect(await storedText(Pref.businessId)).toBe('');
  rootStack.back();
  await sees('Profile picture');
  rootStack.back();
  await sees('Dashboard of a new member');
  expect(rootStack.back()).toBe(false);
});

test('another code, and going on as a guest, are offered once the wait is over', async () => {
  const { button, field, press, sees, choosePlace } = await open(<SignupMobileScreen />);
  await field('Full name').fill('Guest');
  await field('Mobile number').fill('9876500002');
  for (const name of ['Password', 'Confirm password']) {
    await field(name).fill('longenough');
  }
  await press('Sign up');
  await choosePlace();
  await press('No');
  await press('Proceed');
  const resend = button(/^Resend the code/);
  await expect.element(resend).toHaveTextContent('(03:00)');
  // A page takes no taps in its first moments.
  await expect.poll(() => getComputedStyle(resend.element()).pointerEvents).not.toBe('none');
  await resend.click({ force: true });
  expect(sent('sendRegisterOTP')).toHaveLength(1);
  await expect.element(button('Login as guest user.')).not.toBeInTheDocument();

  // As after a sleep: the clock has moved on, but the page hasn't ticked.
  vi.setSystemTime(Date.now() + WAIT);
  await expect.element(button('Login as guest user.')).toBeVisible();
  backend().trouble('sendRegisterOTP', { status: 500 });
  await resend.click();
  await says('Something went wrong. Please try again.');
  await resend.click();
  await expect.element(resend).toHaveTextContent('(03:00)');
  expect(sent('sendRegisterOTP')).toHaveLength(2);

  vi.setSystemTime(Date.now() + WAIT);
  await press('Login as guest user.');
  // Only members of the community get the business form.
  await sees('Profile picture');
  expect(sent('register')[0]!.values).toMatchObject({ is_verified_phone: '0', isVarnak: '0', gender: '0' });
});

test('a forgotten password is reset by a code, after which only the new one works', async () => {
  const { field, press, sees } = await open(<LoginWithMobile countries={[]} />);
  await field('Mobile number').fill('9876543299');
  await press('Forgot password?');
  await sees('Forgot password');
  await press('Send code');
  await says('This mobile number has no account.');
  await field('Mobile number').fill('9876543210');
  await press('Send code');
  await sees('Verify your number');
  // The message of the failed try would be wrong on this page.
  expect(messages.value).toEqual([]);
  await field('Code').fill(sentCode('9876543210'));
  await press('Verify');
  await sees('Change password');
  await field('Password').fill('brandnew1');
  await field('Confirm password').fill('brandnew1');
  // The code works only once, so the app must not send it again.
  loseReply('/resetpassword');
  await press('Verify');
  await press(/^Sign in with mobile/);

  await expect.element(field('Mobile number')).toHaveValue('9876543210');
  await field('Password').fill('member123');
  await press('Login');
  await says('The mobile number or the password is wrong.');
  await field('Password').fill('brandnew1');
  await press('Login');
  await sees('Dashboard');
  expect(rootStack.present).toHaveLength(1);
});

test('a changed password is told as changed, though the reply got lost', async () => {
  await signInAs(2);
  const { field, press, sees } = await open(<h1>Profile</h1>);
  const change = async (from: string, to: string) => {
    RouteGenerator.newPageWithouName(rootStack, <ChangePasswordScreen />);
    await field('Current password').fill(from);
    await field('New password').fill(to);
    await field('Confirm password').fill(to);
    await press('Change password');
  };
  loseReply('/changepassword');
  await change('member123', 'brandnew1');
  await says('Done');
  await sees('Profile');
  MyApp.hideMessage();
  // The old password is wrong now. A lost refusal must not count as success.
  loseReply('/changepassword');
  await change('member123', 'brandnew2');
  await says('No connection. Please check your internet and try again.');
  await press('Change password');
  await says('The current password is wrong.');
  expect(backend().store.of(membersSeed).byId(2)!.password).toBe('brandnew1');
});

test('a phone form can be used without the list of countries, and asks for it again', async () => {
  backend().trouble('getCountryCode', { status: 500 });
  const { screen, field, press, sees } = await open(<ForgotPassScreen />);
  expect(overlays.value).toEqual([]);
  await says('Something went wrong. Please try again.');
  await field('Mobile number').fill('9876543210');
  const picker = screen.getByRole('combobox');
  (picker.element() as HTMLSelectElement).focus();
  await expect.element(screen.getByRole('option', { name: 'Kenya +254' })).toBeInTheDocument();
  // The number being typed keeps its country until the member chooses another one.
  await expect.element(picker).toHaveDisplayValue('India +91');
  await picker.selectOptions('Kenya +254');
  await press('Send code');
  await says('This mobile number has no account.');
  await picker.selectOptions('India +91');
  await press('Send code');
  await sees('Verify your number');
  expect(sent('resetpasswordrequest').map(({ values }) => values.country_code)).toEqual(['+254', '+91']);
});

test('a number that is written with its country’s code or a zero is the one of the account, but not abroad', async () => {
  const { screen, field } = await open(<LoginWithMobile countries={[]} />);
  const number = field('Mobile number');
  for (const typed of ['+91 98765 43210', '0091 98765-43210', '09876543210']) {
    await number.fill(typed);
    await expect.element(number).toHaveValue('9876543210');
  }
  expect(messages.value).toEqual([]);
  for (const typed of ['9198765432', '0987654321', '009876543210']) {
    await number.fill(typed);
    await expect.element(number).toHaveValue(typed);
  }
  const country = screen.getByRole('combobox');
  await number.fill('+1 415 555 0100');
  await expect.element(number).toHaveValue('4155550100');
  await expect.element(country).toHaveDisplayValue('United States +1');
  await country.selectOptions('India +91');
  // Added by hand to a number that begins with the code of the United States.
  await number.fill('1987650000');
  await userEvent.type(number, '{Home}+91');
  await expect.element(number).toHaveValue('1987650000');
  await expect.element(country).toHaveDisplayValue('India +91');
  await number.fill('07123456789');
  await country.selectOptions('Kenya +254');
  await expect.element(number).toHaveValue('07123456789');
});

/** Sends a form again whenever the screen can be used while it's there, as an impatient member does. */
function tapAgain(form: HTMLFormElement): () => void {
  return overlays.subscribe(() => {
    setTimeout(() => overlays.value.length === 0 && form.isConnected && form.requestSubmit());
  });
}

test('a member whose account another one made is asked once for a new password', async () => {
  // Another member has used this device before. Removing their data takes a while.
  await Pref.setString(Pref.userData, '{"id":1}');
  // The back end says only once that a sign-in is the first, and that reply gets lost.
  loseReply('/login');
  for (const pages of [['Change password', 'Dashboard'], ['Dashboard']]) {
    const { screen, field, press, sees } = await open(<LoginWithMobile countries={[]} />);
    await field('Mobile number').fill('9876543212');
    await field('Password').fill('member123');
    const ignore = tapAgain(document.querySelector('form')!);
    await press('Login');
    await sees(pages[0]!);
    expect(rootStack.present).toHaveLength(pages.length);
    ignore();
    await screen.unmount();
  }
  expect(sent('login')).toHaveLength(3);
});

/** Plays the provider's window: it answers with an account, or is closed. */
function answerAs(answer: unknown): void {
  vi.spyOn(window, 'open').mockImplementation((address) => {
    const state = new URLSearchParams(String(address).split('?')[1]).get('state');
    const post = () => new BroadcastChannel('developer').postMessage({ kind: 'sign-in', state, answer });
    if (answer) setTimeout(post);
    return { closed: answer === null, close: () => {} } as Window;
  });
}
const google = (id: string) => ({
  id,
  email: `${id}@example.com`,
  displayName: id,
  photoUrl: '',
  accessToken: 'theirs',
});

test('a provider signs a member in at once, and tells whom it refuses', async () => {
  const { press, sees } = await open(<LoginScreen />);
  // Without signing out first, the provider would take the last account, whoever holds the phone.
  const forget = vi.spyOn(providers.google!, 'signOut');
  answerAs(null);
  await press('Google');
  await expect.poll(() => forget.mock.calls).toHaveLength(1);
  answerAs(google('asha'));
  const refusal = { status: 2, message: 'Please ask the club first.', data: { id: 1, loginToken: '1.refused' } };
  backend().trouble('socialLogin', { body: refusal });
  await press('Google');
  await says('Please ask the club first.');
  answerAs(google('closed'));
  await press('Google');
  await says('This account has been closed. Please write to the club.');
  expect(await isSignedIn()).toBe(false);
  expect(await Pref.getString(Pref.userData)).toBe('');

  answerAs(google('asha'));
  await press('Google');
  await sees('Dashboard');
  expect(await Pref.getString(Pref.loginFrom)).toBe('google');
  expect(await Pref.getString(Pref.businessName)).toBe('Patel Handlooms');
  expect(sent('socialLogin').at(-1)!.values).toMatchObject({
    phone: '9876543210',
    country_code: '+91',
    social_id: 'asha',
  });
  expect(rootStack.present).toHaveLength(1);
});

test('a new account of a provider may have to prove its phone, and can’t take a number that has an account', async () => {
  const { screen, button, field, press, sees, choosePlace } = await open(<LoginScreen />);
  answerAs(google('unproven'));
  await press('Google');
  await choosePlace();
  await press('Proceed');
  await field('Mobile number').fill('9876543210');
  await press('Login');
  await expect.element(screen.getByText('This mobile number has an account already.', { exact: false })).toBeVisible();
  await press('Cancel');

  await field('Mobile number').fill('9876500033');
  await press('Login');
  await expect.element(screen.getByText('The code has been sent to +919876500033')).toBeVisible();
  // Going back leads to the number, to mend it, but not out of the sign-up.
  rootStack.back();
  await expect.element(field('Mobile number')).toHaveValue('9876500033');
  expect(rootStack.back()).toBe(false);
  expect(button('Close').query()).toBeNull();
  expect(dispatchEvent(new Event('beforeunload', { cancelable: true }))).toBe(false);

  backend().trouble('sendOtPandVerifyOTP', { status: 500 });
  await field('Mobile number').fill('9876500003');
  await press('Login');
  await says('Something went wrong. Please try again.');
  // No code has been sent, so another one can be asked for at once.
  await expect.element(screen.getByText('9876500003', { exact: false })).not.toBeInTheDocument();
  await button(/^Resend the code/).click();
  await expect.element(screen.getByText('The code has been sent to +919876500003')).toBeVisible();
  await field('Code').fill(sentCode('9876500003'));
  const { members } = backend().store.of(membersSeed);
  const before = members.length;
  // The back end would refuse the same code, and the same sign-up, a second time.
  const bringBack = loseReply('/sendOtPandVerifyOTP', { goesDown: true });
  await press('Verify');
  await says('No connection. Please check your internet and try again.');
  bringBack();
  loseReply('/socialLogin');
  MyApp.hideMessage();
  await press('Verify');
  await says('No connection. Please check your internet and try again.');
  await press('Verify');
  await sees('Dashboard');
  expect(members).toHaveLength(before + 1);
  expect(await Pref.getString(Pref.phone)).toBe('9876500003');
  expect(await Pref.getString(Pref.userData)).not.toContain('theirs');
});

test('who has proven their phone is told so where they go on', async () => {
  const account = {
    name: 'Nisha',
    email: '',
    token: '',
    social_id: 'nisha',
    social_type: 'google',
    image_url: '',
  } as const;
  const phone = '9876500044';
  const { field, press, sees } = await open(
    <VerifyPhoneNumber account={account} details={nothingTold} phone={phone} countryCode="+91" />,
  );
  await expect.poll(() => sentCode(phone)).toMatch(/^\d{6}$/);
  await field('Code').fill(sentCode(phone));
  await press('Verify');
  await sees('Dashboard');
  await says('Your mobile number is verified.');
});

test('Truecaller knows people by their number; its new members stay on the sheet until they are let in', async () => {
  const { press, sees, choosePlace } = await open(<LoginScreen />);
  const profile = { firstName: 'Nisha', lastName: 'Rao', countryCode: 'IN', phoneNumber: '+919876500004' };
  answerAs({ kind: 'success', profile: { ...profile, accessToken: 'theirs', avatarUrl: null } });
  await press('Login using Truecaller');
  await choosePlace();
  backend().trouble('socialLogin', { status: 500 });
  await press('Proceed');
  await says('Something went wrong. Please try again.');
  await press('Proceed');
  await sees('Profile picture');
  expect(sent('checkUserExists')[0]!.values).toMatchObject({ social_id: '9876500004', email_phone: '9876500004' });
  expect(sent('socialLogin').at(-1)!.values).toMatchObject({
    name: 'Nisha Rao',
    phone: '9876500004',
    country_code: '+91',
    social_id: 'truecaller',
    isVarnak: '1',
  });

  // The log may go to the club's office, so it must not say who signs in.
  const log = JSON.stringify(await new LocalDatabase().getErrorLogs());
  expect(log).toContain('request param truecaller: countryCode: +91');
  expect(log).not.toMatch(/Nisha|9876500004|theirs/);
});

test('a picture that fails to arrive can be sent again; without a profile there is a way on', async () => {
  await Pref.setString(Pref.loginToken, '2.sample');
  await Pref.setBool(Pref.isLoggedIn, true);
  backend().trouble('getprofile', { status: 500 });
  const { press, button, sees } = await open(<UploadProfilePictureScreen />);
  await expect.element(button('Skip')).toBeVisible();
  vi.mocked(takePhoto).mockResolvedValue(new File(['picture'], 'me.png', { type: 'image/png' }));
  await press('Choose a picture');
  backend().trouble('saveProfilePicture', { status: 500 });
  await press('Save');
  await says('Something went wrong. Please try again.');
  await expect.element(button('Skip')).toBeVisible();
  await press('Save');
  await sees('Dashboard');
  expect(await Pref.getString(Pref.userData)).toContain('/me.png');
});

/** Signs Asha in, who writes a letter while the back end ends her session. */
async function writeUntilSessionEnds() {
  onSessionEnded(leaveEndedSession);
  await acceptSession(loginData({ id: 1, loginToken: '1.ended' }));
  const opened = await open(<p>Home</p>);
  rootStack.open('page', <textarea placeholder="Letter" />);
  await opened.field('Letter').fill('Dear Rohan');
  backend().store.of(membersSeed).signOut('1.ended');
  const attempts = [act(() => ask(getProfile)), act(() => ask(getProfile))];
  // The upload would take minutes. The end of the session ends it, too.
  backend().trouble('saveProfilePicture', { delay: 60_000 });
  attempts.push(act(() => ask(saveProfilePicture, { profile_pic: new File(['…'], 'me.png') })));
  expect(await Promise.all(attempts)).toEqual([false, false, false]);
  await opened.sees('Sign in');
  return opened;
}

/**
 * Opens the gallery, from which a photo comes only after the session has ended. Returns the function that would get it.
 */
function chooseLate() {
  vi.mocked(takePhoto).mockResolvedValue(new File(['picture'], 'loom.png', { type: 'image/png' }));
  const onPhoto = vi.fn();
  void pickPhoto().then(onPhoto);
  return onPhoto;
}

test('a session that the back end has ended leads to the sign-in, and its member back to what they had typed', async () => {
  const { screen, field, press, choosePlace } = await writeUntilSessionEnds();
  const onPhoto = chooseLate();
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Your session has ended. Please sign in again.');
  expect(overlays.value).toEqual([]);
  const asked = vi.mocked(putAside).mockClear().mock.calls;
  await expect.poll(() => [rootStack.back(), asked.length > 0]).toEqual([false, true]);
  // On a phone, going back puts the app into the background. If it ended the app, what was typed would be lost.
  vi.mocked(putAside).mockReturnValueOnce(true);
  expect(rootStack.back()).toBe(true);
  expect([await isSignedIn(), await Pref.getString(Pref.loginToken)]).toEqual([false, '']);
  expect(sent('logout')).toEqual([]);
  expect(onPhoto).not.toHaveBeenCalled();

  // If she begins a sign-up by mistake, the open pages stay, too.
  answerAs(google('unproven'));
  await press('Google');
  await choosePlace();
  await press('Proceed');
  await field('Mobile number').fill('9876500003');
  await press('Login');
  await expect.element(field('Code')).toBeVisible();
  rootStack.back();
  await field('Mobile number').fill('9876543210');
  await press('Login');
  await press('OK');

  await press('Sign in with mobile');
  await field('Mobile number').fill('9876543210');
  await field('Password').fill('member123');
  await press('Login');
  await expect.element(field('Letter')).toBeVisible();
  await expect.element(field('Letter')).toHaveValue('Dear Rohan');
  await expect.poll(() => onPhoto.mock.calls).toEqual([[expect.any(File)]]);
  await expect.element(screen.getByRole('heading', { name: 'Sign in' })).not.toBeInTheDocument();
  rootStack.back();
  await expect.element(screen.getByText('Home')).toBeVisible();
});

test('whose account is gone learns at the sign-in that no account has their number, and loses nothing yet', async () => {
  const members = backend().store.of(membersSeed);
  const asha = members.byId(1)!;
  await acceptSession(loginData({ id: 1, loginToken: '1.ended', phone: asha.phone }));
  const { screen, field } = await open(<p>Home</p>);
  rootStack.open('page', <textarea placeholder="Letter" />);
  await field('Letter').fill('Dear Rohan');
  members.remove(asha);
  await leaveEndedSession();
  await expect.element(screen.getByRole('alert')).toHaveTextContent('no account has your mobile number any more');
  expect(screen.getByPlaceholder('Letter').element()).toHaveValue('Dear Rohan');
});

test('whoever else signs in after an ended session starts afresh, with nothing of the last member', async () => {
  const draft = memberValue('');
  draft.set('Dear Rohan');
  const { screen, field, press, sees } = await writeUntilSessionEnds();
  const onPhoto = chooseLate();
  await Pref.setString(Pref.recentVisited, 'Asha’s');
  await press('Sign in with mobile');
  await field('Mobile number').fill('9876543211');
  await field('Password').fill('member123');
  await press('Login');
  await sees('Dashboard');
  await expect.element(screen.getByPlaceholder('Letter')).not.toBeInTheDocument();
  expect([draft.value, await Pref.getString(Pref.recentVisited)]).toEqual(['', '']);
  await expect.poll(() => onPhoto.mock.calls).toEqual([[null]]);
  expect(rootStack.present).toHaveLength(1);
});
