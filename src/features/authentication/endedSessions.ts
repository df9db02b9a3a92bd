import { Apis } from '@/api/Apis';
import { logout } from '@/api/accounts';
import { isOffline, RequestFailed } from '@/api/transport';
import { globals } from '@/core/globals';
import { Pref } from '@/core/Pref';
import { list, parse, type Read, record, texts } from '@/core/record';
import { Strings } from '@/core/Strings';

/** What the back end is told of a session that has ended: whose it was, and on which device. */
const endedSession = record(texts('loginToken', 'device_type', 'device_token', 'device_id'));
type EndedSession = Read<typeof endedSession>;

async function read(): Promise<EndedSession[]> {
  return parse(await Pref.getString(Pref.endedSessions), list(endedSession)) ?? [];
}

function keep(sessions: EndedSession[]): Promise<void> {
  return Pref.setString(Pref.endedSessions, sessions.length > 0 ? JSON.stringify(sessions) : '');
}

/** Notes the present session, before its token goes, for `reportEndedSessions`. */
export async function noteEndedSession(): Promise<void> {
  const { device_type, device_token, device_id } = globals;
  const loginToken = await Pref.getString(Pref.loginToken);
  await keep([...(await read()), { loginToken, device_type, device_token, device_id }]);
}

/** Milliseconds for a report's answer, which the next sign-in waits for. */
const PATIENCE = 4000;
const BETWEEN_TRIES = 5000;
const LONGEST_SIGN_IN = 40_000;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/** Tells the back end that a session has ended. True if it knows now, or knew before. */
async function report({ loginToken, ...device }: EndedSession): Promise<boolean> {
  // A member who signed in again may have got the same token.
  if (loginToken === (await Pref.getString(Pref.loginToken))) return true;
  const headers = { Authorization: Strings.token_prefix + loginToken };
  try {
    await Apis.getApiClient().send({ ...logout, headers, timeout: PATIENCE }, device);
    return true;
  } catch (error) {
    if (isOffline(error)) tryAgainSoon();
    return error instanceof RequestFailed && error.kind === 'session';
  }
}

function tryAgainSoon(): void {
  clearTimeout(nextTry);
  nextTry = setTimeout(reportEndedSessions, BETWEEN_TRIES);
}

/**
 * Tells the back end of the sign-outs that it may not have heard of. Without a connection it goes on trying; what the
 * back end fails at waits for the next sign-in or start.
 */
export async function reportEndedSessions(): Promise<void> {
  clearTimeout(nextTry);
  const sessions = await read();
  const areKnown = await Promise.all(sessions.map(report));
  const known = new Set(sessions.filter((_, index) => areKnown[index]).map(({ loginToken }) => loginToken));
  if (known.size > 0) await keep((await read()).filter(({ loginToken }) => !known.has(loginToken)));
}

/**
 * Reports the last members' sign-outs before the next one signs in. What has no answer by then waits until the sign-in
 * has come to its end: a report that overtakes it would take the new member's address for messages away.
 */
export async function closeEndedSessions(): Promise<void> {
  await reportEndedSessions();
  if ((await read()).length === 0) return;
  clearTimeout(nextTry);
  nextTry = setTimeout(reportEndedSessions, LONGEST_SIGN_IN);
}

/** For a device that has the next member: the sign-outs left to report aren't about its address any more. */
export async function leaveDeviceToNext(): Promise<void> {
  const sessions = await read();
  if (sessions.length === 0) return;
  const tokenOf = ({ device_token }: EndedSession) => (device_token === globals.device_token ? '' : device_token);
  await keep(sessions.map((one) => ({ ...one, device_token: tokenOf(one), device_id: '' })));
  tryAgainSoon();
}
