import { isIOS, isPhone } from './device';
import { playedAnswer } from './played';

export interface GoogleAccount {
  id: string;
  email: string;
  displayName: string;
  photoUrl: string;
  accessToken: string;
}

export interface AppleCredential {
  userIdentifier: string;
  familyName: string;
  email: string;
  authorizationCode: string;
}

export interface TruecallerProfile {
  firstName: string;
  lastName: string;
  /** Two letters, such as "IN". */
  countryCode: string | null;
  phoneNumber: string;
  accessToken: string | null;
  avatarUrl: string | null;
}

export type TruecallerResult =
  { kind: 'success'; profile: TruecallerProfile } | { kind: 'failure'; errorCode: string } | { kind: 'verification' };

/**
 * The ways to sign in. One that doesn't work on this device is null. A sign-in that the member cancels returns null.
 */
export interface SignInProviders {
  google: { signIn(): Promise<GoogleAccount | null>; signOut(): Promise<void> } | null;
  apple: { signIn(): Promise<AppleCredential | null> } | null;
  truecaller: { signIn(): Promise<TruecallerResult | null> } | null;
}

interface Settings {
  googleClientId: string;
  googleClientIdIOS: string;
  appleClientId: string;
  developerPages: boolean;
}

export function signInProviders({ appleClientId, developerPages, ...ids }: Settings): SignInProviders {
  const played: SignInProviders = {
    google: { signIn: () => play<GoogleAccount>('google'), signOut: async () => {} },
    apple: { signIn: () => play<AppleCredential>('apple') },
    truecaller: { signIn: () => play<TruecallerResult>('truecaller') },
  };
  const googleClientId = isPhone && isIOS ? ids.googleClientIdIOS : ids.googleClientId;
  const { google, apple, truecaller } = developerPages && !isPhone ? played : none;
  // An iPhone knows the app by its signature; only other devices need an id for Apple.
  const hasApple = appleClientId !== '' || (isPhone && isIOS);
  return {
    google: googleClientId ? googleBy(googleClientId) : google,
    apple: hasApple ? appleBy(appleClientId) : apple,
    // There is no kept-up plugin for Truecaller's service, so phones go without it.
    truecaller,
  };
}
const none: SignInProviders = { google: null, apple: null, truecaller: null };

const plugin = () => import('@capgo/capacitor-social-login');

/** Returns null, instead of failing, for a sign-in that the member cancels. */
async function unlessCancelled<T>(signIn: Promise<T>): Promise<T | null> {
  try {
    return await signIn;
  } catch (error) {
    if ((error as { code?: string }).code === 'USER_CANCELLED') return null;
    throw error;
  }
}

function googleBy(clientId: string): SignInProviders['google'] {
  const ready = async () => {
    const module = await plugin();
    const ids = isPhone && isIOS ? { iOSClientId: clientId } : { webClientId: clientId };
    await module.SocialLogin.initialize({ google: ids });
    return module;
  };
  return {
    async signIn() {
      const { SocialLogin } = await ready();
      const answer = await unlessCancelled(
        SocialLogin.login({ provider: 'google', options: { prompt: 'select_account' } }),
      );
      // In browsers, the plugin stores its tokens unencrypted.
      if (!isPhone) localStorage.removeItem('capgo_social_login_google_state');
      if (answer?.result.responseType !== 'online') return null;
      const { profile, accessToken } = answer.result;
      return {
        id: profile.id ?? '',
        email: profile.email ?? '',
        displayName: profile.name ?? '',
        photoUrl: profile.imageUrl ?? '',
        accessToken: accessToken?.token ?? '',
      };
    },
    async signOut() {
      const { SocialLogin } = await ready();
      await SocialLogin.logout({ provider: 'google' });
    },
  };
}

function appleBy(clientId: string): SignInProviders['apple'] {
  return {
    async signIn() {
      const { SocialLogin } = await plugin();
      const redirectUrl = isPhone ? '' : location.origin + location.pathname;
      await SocialLogin.initialize({ apple: { clientId, redirectUrl, useProperTokenExchange: true } });
      const answer = await unlessCancelled(
        SocialLogin.login({ provider: 'apple', options: { scopes: ['email', 'name'] } }),
      );
      if (!answer) return null;
      const { profile, idToken, authorizationCode } = answer.result;
      return {
        userIdentifier: subjectOf(idToken) || profile.user,
        familyName: profile.familyName ?? '',
        email: profile.email ?? '',
        authorizationCode: authorizationCode ?? '',
      };
    },
  };
}

/**
 * Returns the id of the account that an identity token names, or an empty text. Only the back end checks whether the
 * token is genuine.
 */
function subjectOf(token: string | null): string {
  try {
    const [, payload = ''] = (token ?? '').split('.');
    return String(JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/'))).sub ?? '');
  } catch {
    return '';
  }
}

/** Opens a page of the local back end that plays the provider. */
const play = <T>(provider: keyof SignInProviders): Promise<T | null> => playedAnswer<T>('sign-in', { provider });

/**
 * Finishes a browser's sign-in. The provider's page leads back to the app in the window of the sign-in, which hands the
 * answer to the app's first window. Called at once, since the start-up checks may keep this window from the login
 * screen.
 */
export function finishBrowserSignIn(): void {
  const isReturn = !isPhone && /[#&](access_token|error)=/.test(location.hash);
  // Loading the plugin hands over the answer, and closes the window.
  if (isReturn) plugin().catch(() => {});
}
