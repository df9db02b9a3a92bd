import { ask } from '@/api/ask';
import { Pref } from '@/core/Pref';

/** Asks for a change of the member's business; the copy on the device is out of date from then on. */
export const change: typeof ask = async (operation, ...args) => {
  const reply = await ask(operation, ...args);
  await Pref.setString(Pref.myBusinessData, '');
  return reply;
};
