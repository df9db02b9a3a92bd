import { ask } from '@/api/ask';
import { Pref } from '@/core/Pref';

/** The copy of the member's business on the device is out of date. */
export const dropCopy = () => Pref.setString(Pref.myBusinessData, '');

/** Asks for a change of the member's business. It may have been made even where that fails: the reply may be lost. */
export const change: typeof ask = async (operation, ...args) => {
  try {
    return await ask(operation, ...args);
  } finally {
    await dropCopy();
  }
};
