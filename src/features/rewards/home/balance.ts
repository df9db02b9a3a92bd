import { memberValue } from '@/core/memberValue';
import { Refresh } from '@/core/Refresh';
import { numberOf } from '@/core/record';

/** The member's points as all pages show them; empty until they are known. */
export const balance = memberValue('');

/** Raised when nobody knows how many points are left: the rewards page asks. */
export const balanceUnknown = new Refresh();

/** Shows none until the back end has told it. */
export function forgetBalance(): void {
  balance.set('');
  balanceUnknown.raise();
}

/** What is left after a claim: "270.0". */
export function spend(points: number): void {
  // Fractions of points would end in "0.099999".
  const left = Number((numberOf(balance.value, Number.NaN) - points).toFixed(2));
  if (Number.isNaN(left)) forgetBalance();
  else balance.set(Number.isInteger(left) ? left.toFixed(1) : String(left));
}
