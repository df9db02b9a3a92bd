/*
 * Turns a provider's answer into a session, or into the sign-up of a new member. Each way in gets
 * the provider's account through `answerOf`, then asks the back end with `checkUserExists` whether
 * it is known; status 0 means it isn't. A known member is signed in with `sendSocialLogin` and
 * `takeIn` and goes to the dashboard. A new one first fills in the details sheet. After that,
 * Google and Apple accounts go on to `SendOtpScreen`, while a Truecaller account is signed up
 * directly, with the number from its profile.
 */
import { Apis } from '@/api/Apis';
import { checkUserExists } from '@/api/accounts';
import { CountryToPhonePrefix } from '@/core/countries';
import { Failure } from '@/core/failures';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { LocalDatabase } from '@/core/LocalDatabase';
import { act, MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { Strings } from '@/core/Strings';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator, showSheet } from '@/navigation/RouteGenerator';
import type { TruecallerProfile } from '@/platform/signIn';
import { MoreAboutYouDialog, SendOtpScreen } from '..';
import { nextPages } from '../nextPages';
import { type NewUserDetails, nothingTold } from '../RegisterBody';
import { type PhoneNumber, type SocialAccount, sendSocialLogin } from './account';
import { takeIn } from './outcome';
import { providers } from './providers';

/**
 * Handed on as a callback, so nobody waits for it or sees it fail. Without a Google provider the
 * whole chain is skipped.
 */
const signOutOfGoogle = () => void providers.google?.signOut().catch(() => {});

/** Returns a provider's answer. Null if the member has given up, or if the sign-in failed, which they are told. */
async function answerOf<T>(signIn: Promise<T | null>, failure = ''): Promise<T | null> {
  // Removes the message of the last try, which would be wrong on the next steps.
  MyApp.hideMessage();
  // The `await` has to stay: returning the bare promise would let a rejection pass by the `catch`
  // and reach the caller.
  try {
    return await signIn;
  } catch {
    MyApp.showFailure(new Failure(failure));
    return null;
  }
}

/** Signs in through a provider: members at once, new ones after they have told more about themselves. */
export class SocialLoginHandler {
  /**
   * One object for the handler's whole life, given to every sheet it opens, so what is kept in it
   * outlasts a single sheet.
   */
  readonly #told = { current: nothingTold };

  /** The next pages open on `stack`, that of the screen with the buttons. */
  constructor(readonly stack: PageStack) {}

  #askDetails(onProceed: (details: NewUserDetails) => unknown): void {
    showSheet(<MoreAboutYouDialog told={this.#told} onProceed={onProceed} />, { dismissible: false });
  }

  async signInWithGoogle(): Promise<void> {
    const { google } = providers;
    if (!google) return;
    // Otherwise the provider would take the last account without asking.
    await google.signOut().catch(() => {});
    const account = await answerOf(google.signIn());
    if (!account) return;
    const { id, email, displayName, accessToken, photoUrl } = account;
    const own = { name: displayName, email, token: accessToken, social_id: id, image_url: photoUrl };
    // The sign-out is only used for a new member, when the phone step closes. A known member is
    // signed in without it.
    await this.#enter({ ...own, social_type: 'google' }, signOutOfGoogle);
  }

  async signinWithApple(): Promise<void> {
    // Gives a falsy value both without an Apple provider and without an answer, so one check
    // covers the two.
    const credential = providers.apple && (await answerOf(providers.apple.signIn()));
    if (!credential) return;
    const { userIdentifier, familyName, email, authorizationCode } = credential;
    const own = { name: familyName, email, token: authorizationCode, social_id: userIdentifier, image_url: '' };
    await this.#enter({ ...own, social_type: 'apple' });
  }

  async #enter(account: SocialAccount, onPhoneStepClosed?: () => void): Promise<void> {
    await act(async () => {
      const { social_id, email, social_type } = account;
      const { status, data } = await Apis.getApiClient().send(checkUserExists, {
        social_id,
        email_phone: email,
        social_type,
      });
      // The account is unknown. This action ends once the sheet is open; the phone step opens
      // later, from the sheet's callback.
      if (status === 0) {
        this.#askDetails((details) => {
          const page = <SendOtpScreen account={account} details={details} onClosed={onPhoneStepClosed} />;
          RouteGenerator.newPageWithouName(this.stack, page);
        });
        return;
      }
      // The back end knows the member's number already, so it goes back with the sign-in instead
      // of being asked for again.
      const number = { phone: textOf(data?.phone), country_code: textOf(data?.country_code) };
      // `takeIn` throws on a refused status or a reply without a token, so the dashboard opens
      // only once the session has been accepted.
      await takeIn(await sendSocialLogin(account, number), social_type);
      nextPages.dashboard();
    });
  }

  /** Asks the Truecaller app who its user is, and signs them in. */
  async askTruecaller({ isSignUp }: { isSignUp: boolean }): Promise<void> {
    const result = providers.truecaller && (await answerOf(providers.truecaller.signIn(), 'Not Usable'));
    if (!result) return;
    if (result.kind === 'success') {
      const time = Strings.getUserSideTime(new Date().toTimeString());
      if (isSignUp) void new LocalDatabase().addErrorLogs('truecaller #163', time);
      return this.signinWithTruecaller(result.profile);
    }
    // Whatever is neither a success nor a failure falls through to the request for verification
    // below.
    if (result.kind === 'failure') {
      MyApp.showToast(label('app_str_tc_login_failed', 'Unable to login. Please try again'));
      this.saveError(`TruecallerSdkCallbackResult.failure, error code:  ${result.errorCode}`);
      return;
    }
    const text = 'Please verify your number via truecaller and try again';
    MyApp.showToast(label('app_str_tc_verification_required', text));
    this.saveError('TruecallerSdkCallbackResult.verification: Verification required');
  }

  async signinWithTruecaller(profile: TruecallerProfile): Promise<void> {
    const country_code = CountryToPhonePrefix.prefixFor(profile.countryCode ?? '') ?? '+91';
    // Leaves the number without its prefix, as the two are sent apart: with '+91', '+919876510105'
    // becomes '9876510105'. A dash in the prefix is dropped first, since it would keep the two
    // from matching.
    const phone = profile.phoneNumber.replace(country_code.replace('-', ''), '');
    const account: SocialAccount = {
      name: `${profile.firstName} ${profile.lastName}`,
      email: '',
      token: profile.accessToken ?? 'unknown token',
      social_type: 'truecaller',
      social_id: 'truecaller',
      image_url: profile.avatarUrl ?? '',
    };
    const signIn = (details: NewUserDetails | null) =>
      this.signInAsTruecaller(account, { phone, country_code }, details);
    await act(async () => {
      // The phone number stands in both fields here, because the account's own `social_id` is the
      // same word for everyone who comes through Truecaller.
      const request = { social_id: phone, email_phone: phone, social_type: 'truecaller' };
      const { status } = await Apis.getApiClient().send(checkUserExists, request);
      // The sheet calls back after the outer `act` has ended, so the sign-up needs an `act` of its
      // own. The direct sign-in is still inside the outer one.
      if (status === 0) this.#askDetails((details) => act(() => signIn(details)));
      else await signIn(null);
    });
  }

  /**
   * Signs a member in with their Truecaller account, or a new one up with their `details`. The log goes to the club's
   * office, so it doesn't say who it is.
   */
  async signInAsTruecaller(account: SocialAccount, number: PhoneNumber, details: NewUserDetails | null): Promise<void> {
    this.saveError(`request param truecaller: countryCode: ${number.country_code} devicetype: ${globals.device_type}`);
    const reply = await sendSocialLogin(account, number, details);
    await takeIn(reply, 'truecaller');
    // Only the status is logged, as the reply's data holds the login token. A refused reply
    // doesn't get this far, because `takeIn` throws.
    this.saveError(JSON.stringify({ status: reply.status }));
    // `details` are there only for a new member, who is led to the picture page first.
    if (details) nextPages.picture();
    else nextPages.dashboard();
  }

  saveError(text: string): void {
    void new LocalDatabase().addErrorLogs('login', `${text}line: 149`);
  }
}
