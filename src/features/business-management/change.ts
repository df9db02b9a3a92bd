import { ask } from '@/api/ask';
import { Pref } from '@/core/Pref';

/** Removes the copy of the member's business from the device: it is out of date. */
export const dropCopy = () => Pref.setString(Pref.myBusinessData, '');

/**
 * As `ask`, for changes of the member's business. Removes the copy on the device even after a failure, since the change
 * may have been made and only the reply lost.
 */
export const change: typeof ask = async (operation, ...args) => {
  try {
    return await ask(operation, ...args);
  } finally {
    await dropCopy();
  }
};
