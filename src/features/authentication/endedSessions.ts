import { Apis } from '@/api/Apis';
import { logout } from '@/api/accounts';
import { RequestFailed } from '@/api/transport';
import { globals } from '@/core/globals';
import { Pref } from '@/core/Pref';
import { list, parse, type Read, record, texts } from '@/core/record';
import { Strings } from '@/core/Strings';

/** What the back end is told of a session that has ended: whose it was, and on which device. */
const endedSessions = list(record(texts('loginToken', 'device_type', 'device_token', 'device_id')));

async function read(): Promise<Read<typeof endedSessions>> {
  return parse(await Pref.getString(Pref.endedSessions), endedSessions) ?? [];
}

/** Notes the present session, before its token goes, for `reportEndedSessions`. */
export async function noteEndedSession(): Promise<void> {
  const { device_type, device_token, device_id } = globals;
  const session = { loginToken: await Pref.getString(Pref.loginToken), device_type, device_token, device_id };
  await Pref.setString(Pref.endedSessions, JSON.stringify([...(await read()), session]));
}

async function forget(loginToken: string): Promise<void> {
  const others = (await read()).filter((session) => session.loginToken !== loginToken);
  await Pref.setString(Pref.endedSessions, others.length > 0 ? JSON.stringify(others) : '');
}

/** Whether the back end knows now, or knew before. */
function hasHeard(loginToken: string, device: Omit<Read<typeof endedSessions>[number], 'loginToken'>) {
  const headers = { Authorization: Strings.token_prefix + loginToken };
  return Apis.getApiClient()
    .send({ ...logout, headers }, device)
    .then(
      () => true,
      (error) => error instanceof RequestFailed && error.kind === 'session',
    );
}

/** Tells the back end of the sign-outs that it may not have heard of; those that it doesn't hear now wait for the next start. */
export async function reportEndedSessions(): Promise<void> {
  for (const { loginToken, ...device } of await read()) {
    // A member who signed in again may have got the same token.
    const isAlive = loginToken === (await Pref.getString(Pref.loginToken));
    if (isAlive || (await hasHeard(loginToken, device))) await forget(loginToken);
  }
}
