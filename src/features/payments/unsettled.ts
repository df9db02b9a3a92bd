import { Pref } from '@/core/Pref';
import { list, parse, textOf } from '@/core/record';
import type { Purchase } from './settlement';

/**
 * The payments that members have begun here, for as long as something is left to find out or to do about them. They
 * outlast a session, and the app itself, which a phone may end while a UPI app is in front.
 */
const readAll = async (): Promise<string[]> => parse(await Pref.getString(Pref.unsettledPayments), list(textOf)) ?? [];

const nameOf = async ({ type, id }: Purchase): Promise<string> => `${await Pref.getString(Pref.userId)} ${type} ${id}`;

const writeAll = (names: string[]): Promise<void> => Pref.setString(Pref.unsettledPayments, JSON.stringify(names));

export async function isUnsettled(purchase: Purchase): Promise<boolean> {
  const name = await nameOf(purchase);
  return (await readAll()).includes(name);
}

export async function noteUnsettled(purchase: Purchase): Promise<void> {
  const name = await nameOf(purchase);
  await writeAll([...(await readAll()).filter((one) => one !== name), name]);
  // The app may be gone before the member is back.
  await Pref.saved();
}

export async function noteSettled(purchase: Purchase): Promise<void> {
  const name = await nameOf(purchase);
  await writeAll((await readAll()).filter((one) => one !== name));
}
