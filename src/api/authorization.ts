import { Pref } from '@/core/Pref';
import { Strings } from '@/core/Strings';
import { type Answer, RequestFailed } from './transport';

export async function authorization(): Promise<string> {
  return Strings.token_prefix + (await Pref.getString(Pref.loginToken));
}

export const hasSession = async (): Promise<boolean> => (await Pref.getString(Pref.loginToken)) !== '';

let endSession: () => unknown = () => {};

/** Sets what is called when the back end no longer knows the member's session. */
export function onSessionEnded(end: () => unknown): void {
  endSession = end;
}

/**
 * Throws if the back end refuses the token (401). That also ends the session, unless the token is an older one, of
 * somebody who has signed out already.
 */
export async function checkSession({ response }: Answer, token: string): Promise<void> {
  if (response.status !== 401 || token === '') return;
  if (token === (await authorization()) && token !== Strings.token_prefix) endSession();
  throw new RequestFailed('session');
}
