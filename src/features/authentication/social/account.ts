import { Apis } from '@/api/Apis';
import { type LoginModelV2, socialLogin } from '@/api/accounts';
import type { Arguments } from '@/api/operation';
import { noAddress } from '@/components/pincode';
import { failureText } from '@/core/failures';
import { globals } from '@/core/globals';
import { MyApp, withLoading } from '@/core/MyApp';
import type { NewUserDetails } from '../RegisterBody';

type SignIn = Arguments<typeof socialLogin.keys>;

/** What a provider tells about the person who signs in, with the wire's keys. */
export type SocialAccount = Pick<SignIn, 'name' | 'email' | 'token' | 'social_id' | 'image_url'> & {
  social_type: 'google' | 'apple' | 'truecaller';
};
export type PhoneNumber = Pick<SignIn, 'phone' | 'country_code'>;

/** A failure is told to the member and gives null. */
export async function tryFor<T>(request: Promise<T>): Promise<T | null> {
  try {
    return await request;
  } catch (error) {
    MyApp.showSnackBar(failureText(error));
    return null;
  }
}

/** Signs a provider's account in, or up with the details of a new member. */
export function sendSocialLogin(
  account: SocialAccount,
  number: PhoneNumber,
  details: NewUserDetails | null = null,
): Promise<LoginModelV2 | null> {
  const { device_type, device_token, device_id } = globals;
  const request = Apis.getApiClient().send(socialLogin, {
    ...account,
    ...number,
    device_type,
    device_token,
    device_id,
    ...noAddress,
    ...details,
    isVarnak: String(details?.isVarnak ?? ''),
    gender: String(details?.gender ?? ''),
  });
  return tryFor(withLoading(request));
}
