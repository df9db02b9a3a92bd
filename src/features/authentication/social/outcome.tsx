import type { LoginModelV2 } from '@/api/accounts';
import { Refused } from '@/api/ask';
import { CommonDialog } from '@/components/dialogs/commonDialogs';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';
import { nextPages } from '../nextPages';
import { acceptSession } from '../session';
import type { SocialAccount } from './account';

type From = SocialAccount['social_type'];
const REFUSALS: Record<From, unknown[]> = { google: [0, 2], apple: [0], truecaller: [0] };

/**
 * Signs in the member of a provider's reply. Throws if the reply has no token, or one of the statuses in `refusals`.
 */
export async function takeIn(reply: LoginModelV2, loginFrom: From, refusals = REFUSALS[loginFrom]): Promise<void> {
  const { status, data } = reply;
  if (refusals.includes(status) || !data?.loginToken) throw new Refused(reply);
  await acceptSession(data, loginFrom);
}

/**
 * As `takeIn`, for a sign-up with a phone number. If the number has an account already, this says so, leads to the
 * login screen and returns false.
 */
export async function takeInWithPhone(reply: LoginModelV2, loginFrom: From): Promise<boolean> {
  if (reply.status !== 2) {
    await takeIn(reply, loginFrom, [0]);
    return true;
  }
  showDialog(
    <CommonDialog
      message={failureText(new Refused(reply))}
      positiveText={label('app_str_ok', 'OK')}
      onPositive={nextPages.login}
    />,
  );
  return false;
}
