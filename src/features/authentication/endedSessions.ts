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

/** Stores the present session for `reportEndedSessions`. Has to be called before its token is removed. */
export async function noteEndedSession(): Promise<void> {
  const { device_type, device_token, device_id } = globals;
  const loginToken = await Pref.getString(Pref.loginToken);
  await keep([...(await read()), { loginToken, device_type, device_token, device_id }]);
}

/** Milliseconds to wait for the reply to a report. The next sign-in waits as long. */
const TIMEOUT = 4000;
const BETWEEN_TRIES = 5000;
const LONGEST_SIGN_IN = 40_000;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/** Tells the back end that a session has ended. Returns whether it knows. */
async function report({ loginToken, ...device }: EndedSession): Promise<boolean> {
  // A member who signed in again may have got the same token: the report would end the new session.
  if (loginToken === (await Pref.getString(Pref.loginToken))) return true;
  const headers = { Authorization: Strings.token_prefix + loginToken };
  try {
    await Apis.getApiClient().send({ ...logout, headers, timeout: TIMEOUT }, device);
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
 * Tells the back end about ended sessions that it may not know of. Without a connection, this tries again by itself. If
 * the back end fails, the next sign-in or start of the app does.
 */
export async function reportEndedSessions(): Promise<void> {
  clearTimeout(nextTry);
  const sessions = await read();
  const areKnown = await Promise.all(sessions.map(report));
  const known = new Set(sessions.filter((_, index) => areKnown[index]).map(({ loginToken }) => loginToken));
  if (known.size > 0) await keep((await read()).filter(({ loginToken }) => !known.has(loginToken)));
}

/**
 * Reports the ended sessions before the next member signs in. If some reports fail, the next try waits until the
 * sign-in is over: the back end would otherwise stop sending messages to this device, which the new member uses.
 */
export async function closeEndedSessions(): Promise<void> {
  await reportEndedSessions();
  if ((await read()).length === 0) return;
  clearTimeout(nextTry);
  nextTry = setTimeout(reportEndedSessions, LONGEST_SIGN_IN);
}

/**
 * Called once the next member has signed in. The reports still to be sent then no longer name this device: its address
 * for messages belongs to the new member.
 */
export async function leaveDeviceToNext(): Promise<void> {
  const sessions = await read();
  if (sessions.length === 0) return;
  const tokenOf = ({ device_token }: EndedSession) => (device_token === globals.device_token ? '' : device_token);
  await keep(sessions.map((one) => ({ ...one, device_token: tokenOf(one), device_id: '' })));
  tryAgainSoon();
}
