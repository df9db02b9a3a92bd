import { Apis } from '@/api/Apis';
import { checkUserExists } from '@/api/accounts';
import { CountryToPhonePrefix } from '@/core/countries';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { LocalDatabase } from '@/core/LocalDatabase';
import { MyApp, withLoading } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { Strings } from '@/core/Strings';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator, showSheet } from '@/navigation/RouteGenerator';
import type { TruecallerProfile } from '@/platform/signIn';
import { MoreAboutYouDialog, SendOtpScreen } from '..';
import { nextPages } from '../nextPages';
import type { NewUserDetails } from '../RegisterBody';
import { somethingWentWrong } from '../StepCubit';
import { withoutSecrets } from '../session';
import { type PhoneNumber, type SocialAccount, sendSocialLogin, tryFor } from './account';
import { takeIn } from './outcome';
import { providers } from './providers';

const signOutOfGoogle = () => void providers.google?.signOut().catch(() => {});

/** A provider's answer; null for a sign-in that was given up, or that failed, which the member is told. */
async function answerOf<T>(signIn: Promise<T | null>, failure = somethingWentWrong()): Promise<T | null> {
  // What the last try was told would be wrong on the steps that follow.
  MyApp.hideMessage();
  try {
    return await signIn;
  } catch {
    MyApp.showSnackBar(failure);
    return null;
  }
}

function askDetails(onProceed: (details: NewUserDetails) => unknown): void {
  showSheet(<MoreAboutYouDialog onProceed={onProceed} />, { dismissible: false });
}

/** Signs in through a provider: members at once, new ones after they have told more about themselves. */
export class SocialLoginHandler {
  /** Its pages open on the stack of the screen that it works for. */
  constructor(readonly stack: PageStack) {}

  async signInWithGoogle(): Promise<void> {
    const { google } = providers;
    if (!google) return;
    // Else the provider would take the last account without asking.
    await google.signOut().catch(() => {});
    const account = await answerOf(google.signIn());
    if (!account) return;
    const { id, email, displayName, accessToken, photoUrl } = account;
    const own = { name: displayName, email, token: accessToken, social_id: id, image_url: photoUrl };
    await this.#enter({ ...own, social_type: 'google' }, signOutOfGoogle);
  }

  async signinWithApple(): Promise<void> {
    const credential = providers.apple && (await answerOf(providers.apple.signIn()));
    if (!credential) return;
    const { userIdentifier, familyName, email, authorizationCode } = credential;
    const own = { name: familyName, email, token: authorizationCode, social_id: userIdentifier, image_url: '' };
    await this.#enter({ ...own, social_type: 'apple' });
  }

  async #enter(account: SocialAccount, onPhoneStepClosed?: () => void): Promise<void> {
    const { social_id, email, social_type } = account;
    const request = { social_id, email_phone: email, social_type };
    const known = await tryFor(withLoading(Apis.getApiClient().send(checkUserExists, request)));
    if (!known) return;
    if (known.status === 0) {
      askDetails((details) => {
        const page = <SendOtpScreen account={account} details={details} onClosed={onPhoneStepClosed} />;
        RouteGenerator.newPageWithouName(this.stack, page);
      });
      return;
    }
    const number = { phone: textOf(known.data?.phone), country_code: textOf(known.data?.country_code) };
    const reply = await sendSocialLogin(account, number);
    if (reply && (await takeIn(reply, social_type))) nextPages.dashboard();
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
    const phone = profile.phoneNumber.replace(country_code.replace('-', ''), '');
    const account: SocialAccount = {
      name: `${profile.firstName} ${profile.lastName}`,
      email: '',
      token: profile.accessToken ?? 'unknown token',
      social_type: 'truecaller',
      social_id: 'truecaller',
      image_url: profile.avatarUrl ?? '',
    };
    const request = { social_id: phone, email_phone: phone, social_type: 'truecaller' };
    const known = await tryFor(Apis.getApiClient().send(checkUserExists, request));
    if (!known) return;
    const signIn = (details: NewUserDetails | null) =>
      this.signInAsTruecaller(account, { phone, country_code }, details);
    if (known.status === 0) askDetails(signIn);
    else await signIn(null);
  }

  /** `details` are those of a new member. */
  async signInAsTruecaller(account: SocialAccount, number: PhoneNumber, details: NewUserDetails | null): Promise<void> {
    const { device_type, device_id } = globals;
    this.saveError(
      `request param truecaller: name:  ${account.name}, email: , countryCode: ${number.country_code}  phone: ${number.phone} photoURL: ${account.image_url} devicetype: ${device_type} deviceid: ${device_id}`,
    );
    const reply = await sendSocialLogin(account, number, details);
    if (!reply) return;
    // The sheet of a new member stays open, and a toast doesn't cover its button.
    const tell = details ? MyApp.showToast : MyApp.showSnackBar;
    if (!(await takeIn(reply, 'truecaller', { tell }))) return;
    const data = { ...withoutSecrets(reply.data ?? {}), loginToken: undefined };
    this.saveError(JSON.stringify({ ...reply, data }));
    if (details) nextPages.picture();
    else nextPages.dashboard();
  }

  saveError(text: string): void {
    void new LocalDatabase().addErrorLogs('login', `${text}line: 149`);
  }
}
