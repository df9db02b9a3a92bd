import { memberValue } from '@/core/memberValue';
import { Refresh } from '@/core/Refresh';

/** The member's points as all pages show them; empty until they are known. */
export const balance = memberValue('');

/** Raised when the app doesn't know how many points are left. The rewards page then asks. */
export const balanceUnknown = new Refresh();

/** Empties the balance until the back end has told it. */
export function forgetBalance(): void {
  balance.set('');
  balanceUnknown.raise();
}
