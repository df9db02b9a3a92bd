import { memberValue } from '@/core/memberValue';
import { Refresh } from '@/core/Refresh';

/** The member's points as all pages show them; empty until they are known. */
export const balance = memberValue('');

/** Raised when nobody knows how many points are left: the rewards page asks. */
export const balanceUnknown = new Refresh();

/** Shows none until the back end has told it. */
export function forgetBalance(): void {
  balance.set('');
  balanceUnknown.raise();
}
