import { Pref } from './Pref';
import { isObject, type Json, list, parse, type Reader, textOf } from './record';

interface Begun {
  /** Offers are paid for in points. */
  type: 'event' | 'group' | 'plan' | 'offer';
  /** The id of what is paid for. For events and groups, a slash and the order's number follow: "12/3456". */
  id: string;
}

/** What is known of each payment, by member, type and id: "7 event 12/3456". */
type Notes = Record<string, Json>;

/** Adds the slash to names that earlier versions have stored, in a list and without the numbers of orders. */
const named = (name: string) => (/ (event|group) \S+$/.test(name) ? `${name}/` : name);
const notes: Reader<Notes> = (value) =>
  isObject(value) ? (value as Notes) : Object.fromEntries(list(textOf)(value).map((name) => [named(name), null]));

/**
 * Reads the payments that members have begun on this device and whose end isn't known. They are stored, since a phone
 * may end the app while a UPI app is in front.
 */
const readAll = async (): Promise<Notes> => parse(await Pref.getString(Pref.unsettledPayments), notes) ?? {};

const nameOf = async ({ type, id }: Begun): Promise<string> => `${await Pref.getString(Pref.userId)} ${type} ${id}`;

const writeAll = (all: Notes): Promise<void> => Pref.setString(Pref.unsettledPayments, JSON.stringify(all));

/**
 * Returns the member's payments whose ids begin like this one: the rest of each id, and what is known of the payment.
 */
export async function begunPayments(begin: Begun): Promise<[string, Json][]> {
  const start = await nameOf(begin);
  const all = Object.entries(await readAll()).filter(([name]) => name.startsWith(start));
  return all.map(([name, known]) => [name.slice(start.length), known]);
}

export async function noteBegun(payment: Begun, known: Json = null): Promise<void> {
  const name = await nameOf(payment);
  await writeAll({ ...(await readAll()), [name]: known });
  // The phone may end the app before the member is back from paying.
  await Pref.saved();
}

const forget = async (isOver: (name: string) => boolean): Promise<void> =>
  writeAll(Object.fromEntries(Object.entries(await readAll()).filter(([name]) => !isOver(name))));

export async function noteEnded(payment: Begun): Promise<void> {
  const ended = await nameOf(payment);
  await forget((name) => name === ended);
}

/** Removes the payments of a member whose account is gone. */
export const forgetPayments = (userId: string): Promise<void> => forget((name) => name.startsWith(`${userId} `));
