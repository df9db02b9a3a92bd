import { Pref } from './Pref';
import { list, parse, textOf } from './record';

interface Payment {
  /** Offers are paid for in points. */
  type: 'event' | 'group' | 'plan' | 'offer';
  /** Of what it pays. */
  id: string;
}

/**
 * The payments that members have begun here, for as long as something is left to find out or to do about them. They
 * outlast a session, and the app itself, which a phone may end while a UPI app is in front.
 */
const readAll = async (): Promise<string[]> => parse(await Pref.getString(Pref.unsettledPayments), list(textOf)) ?? [];

const nameOf = async ({ type, id }: Payment): Promise<string> => `${await Pref.getString(Pref.userId)} ${type} ${id}`;

const writeAll = (names: string[]): Promise<void> => Pref.setString(Pref.unsettledPayments, JSON.stringify(names));

export async function isUnsettled(payment: Payment): Promise<boolean> {
  const name = await nameOf(payment);
  return (await readAll()).includes(name);
}

export async function noteUnsettled(payment: Payment): Promise<void> {
  const name = await nameOf(payment);
  await writeAll([...(await readAll()).filter((one) => one !== name), name]);
  // The app may be gone before the member is back.
  await Pref.saved();
}

export async function noteSettled(payment: Payment): Promise<void> {
  const name = await nameOf(payment);
  await writeAll((await readAll()).filter((one) => one !== name));
}

/** For a member whose account is gone. */
export async function forgetPayments(userId: string): Promise<void> {
  await writeAll((await readAll()).filter((one) => !one.startsWith(`${userId} `)));
}

/** The id of a premium plan that the member has begun to pay; nothing where there is none. */
export async function unsettledPlan(): Promise<string> {
  const start = await nameOf({ type: 'plan', id: '' });
  const name = (await readAll()).find((one) => one.startsWith(start)) ?? start;
  return name.slice(start.length);
}
