import { beforeEach, expect, test, vi } from 'vitest';
import { signInProviders } from './signIn';

const plugin = vi.hoisted(() => ({ initialize: vi.fn(), login: vi.fn() }));
vi.mock('@capgo/capacitor-social-login', () => ({ SocialLogin: plugin }));

const ids = { googleClientId: 'club', googleClientIdIOS: '', appleClientId: 'club', developerPages: true };
const stored = new Map<string, string>();
beforeEach(() => {
  vi.stubGlobal('location', new URL('https://club.example/app?x'));
  vi.stubGlobal('localStorage', { removeItem: (key: string) => stored.delete(key) });
  return () => vi.unstubAllGlobals();
});

test('Google tells who signs in, and its tokens don’t stay in the browser', async () => {
  plugin.login.mockImplementation(async () => {
    // The plugin does this in browsers.
    stored.set('capgo_social_login_google_state', 'token');
    const profile = { id: '7', email: 'asha@example.com', name: 'Asha', imageUrl: null };
    return { result: { responseType: 'online', profile, accessToken: { token: 'secret' } } };
  });
  const account = { id: '7', email: 'asha@example.com', displayName: 'Asha', photoUrl: '', accessToken: 'secret' };
  expect(await signInProviders(ids).google!.signIn()).toEqual(account);
  expect(stored.size).toBe(0);
});

test('Apple’s account is the one that its identity token is about', async () => {
  // Encoded with a "_", which addresses have instead of a "/".
  const payload = Buffer.from('{"sub":"001.asha??"}').toString('base64url');
  const result = { profile: { user: 'other' }, idToken: `x.${payload}.x`, authorizationCode: 'once' };
  plugin.login.mockResolvedValueOnce({ result });
  const account = { userIdentifier: '001.asha??', familyName: '', email: '', authorizationCode: 'once' };
  expect(await signInProviders(ids).apple!.signIn()).toEqual(account);
  plugin.login.mockResolvedValueOnce({ result: { ...result, idToken: null } });
  expect(await signInProviders(ids).apple!.signIn()).toMatchObject({ userIdentifier: 'other' });
});

test.each(['google', 'apple'] as const)('who gives a sign-in with %s up hears of no failure', async (name) => {
  const signIn = () => signInProviders(ids)[name]!.signIn();
  plugin.login.mockRejectedValueOnce({ code: 'USER_CANCELLED' });
  expect(await signIn()).toBeNull();
  plugin.login.mockRejectedValueOnce(new Error('offline'));
  await expect(signIn()).rejects.toThrow('offline');
});
