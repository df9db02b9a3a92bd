import { Apis } from '@/api/Apis';
import { logout } from '@/api/accounts';
import { RequestFailed } from '@/api/transport';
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

/** Whether the back end knows now, or knew before. */
async function hasHeard({ loginToken, ...device }: EndedSession): Promise<boolean> {
  const headers = { Authorization: Strings.token_prefix + loginToken };
  try {
    await Apis.getApiClient().send({ ...logout, headers }, device);
    return true;
  } catch (error) {
    return error instanceof RequestFailed && error.kind === 'session';
  }
}

/** Tells the back end of the sign-outs that it may not have heard of. What it doesn't hear now waits for the next start. */
export async function reportEndedSessions(): Promise<void> {
  for (const session of await read()) {
    const { loginToken } = session;
    // A member who signed in again may have got the same token.
    const isAlive = loginToken === (await Pref.getString(Pref.loginToken));
    if (isAlive || (await hasHeard(session))) await keep((await read()).filter((one) => one.loginToken !== loginToken));
  }
}
