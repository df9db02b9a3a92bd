import type { LoginModelV2 } from '@/api/accounts';
import { CommonDialog } from '@/components/dialogs/commonDialogs';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { RouteGenerator, showDialog } from '@/navigation/RouteGenerator';
import { somethingWentWrong } from '../StepCubit';
import { acceptSession } from '../session';
import type { SocialAccount } from './account';

type From = SocialAccount['social_type'];
const REFUSALS: Record<From, unknown[]> = { google: [0, 2], apple: [0], truecaller: [0] };

interface Options {
  /** The statuses that are refusals whatever else comes with them. */
  refusals?: unknown[];
  /** Whether the number in the reply is kept on the phone. */
  keepsPhone?: boolean;
  tell?: (message: string) => void;
}

/** Takes in the member whom a provider's sign-in brought, or tells why not. */
export async function takeIn({ status, message, data }: LoginModelV2, loginFrom: From, options: Options = {}) {
  const { refusals = REFUSALS[loginFrom], keepsPhone, tell = MyApp.showSnackBar } = options;
  const origin = keepsPhone ? { loginFrom, phone: String(data?.phone) } : { loginFrom };
  if (!refusals.includes(status) && (await acceptSession(data, origin))) return true;
  tell(textOf(message) || somethingWentWrong());
  return false;
}

/** The same for a sign-up with a phone number: one that has an account already leads to the login screen. */
export async function takeInWithPhone(reply: LoginModelV2, loginFrom: From, keepsPhone = false): Promise<boolean> {
  if (reply.status !== 2) return takeIn(reply, loginFrom, { refusals: [0], keepsPhone });
  showDialog(
    <CommonDialog
      message={textOf(reply.message) || somethingWentWrong()}
      positiveText={label('app_str_ok', 'OK')}
      onPositive={() => RouteGenerator.newNamedPageRemovingAll(RouteGenerator.LOGIN_PAGE)}
    />,
  );
  return false;
}
