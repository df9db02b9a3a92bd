import { Pref } from '@/core/Pref';
import { Strings } from '@/core/Strings';
import { type Answer, RequestFailed } from './transport';

export async function authorization(): Promise<string> {
  return Strings.token_prefix + (await Pref.getString(Pref.loginToken));
}

export const hasSession = async (): Promise<boolean> => (await Pref.getString(Pref.loginToken)) !== '';

let endSession: () => unknown = () => {};

/** Tells what is to happen when the back end no longer knows the member's session. */
export function onSessionEnded(end: () => unknown): void {
  endSession = end;
}

/** A 401 to the present token ends the session; an older one belongs to somebody who has left already. */
export async function checkSession({ response }: Answer, token: string): Promise<void> {
  if (response.status !== 401 || token === '') return;
  if (token === (await authorization()) && token !== Strings.token_prefix) endSession();
  throw new RequestFailed('session');
}
