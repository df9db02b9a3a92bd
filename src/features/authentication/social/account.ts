import { Apis } from '@/api/Apis';
import { type LoginModelV2, socialLogin } from '@/api/accounts';
import type { Arguments } from '@/api/operation';
import { noAddress } from '@/components/pincode';
import type { NewUserDetails } from '../RegisterBody';
import { presentDevice } from '../session';

type SignIn = Arguments<typeof socialLogin.keys>;

/** What a provider tells about the person who signs in, with the wire's keys. */
export type SocialAccount = Pick<SignIn, 'name' | 'email' | 'token' | 'social_id' | 'image_url'> & {
  social_type: 'google' | 'apple' | 'truecaller';
};
export type PhoneNumber = Pick<SignIn, 'phone' | 'country_code'>;

/** The status of a sign-up whose number has to be proven first. */
export const UNPROVEN = 10;

/**
 * Signs a provider's account in, or up with the details of a new member. The status of the reply tells the next step.
 */
export async function sendSocialLogin(
  account: SocialAccount,
  number: PhoneNumber,
  details: NewUserDetails | null = null,
): Promise<LoginModelV2> {
  return Apis.getApiClient().send(socialLogin, {
    ...account,
    ...number,
    ...(await presentDevice()),
    ...noAddress,
    ...details,
    isVarnak: String(details?.isVarnak ?? ''),
    gender: String(details?.gender ?? ''),
  });
}
