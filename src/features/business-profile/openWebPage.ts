import { openOrTell } from '@/core/openOrTell';
import { type Loose, textOf } from '@/core/record';
import { isWebAddress } from '@/core/webAddress';
import { openOutside } from '@/platform/links';

/** Opens a web address from a profile, which may lack its "https://". */
export function openWebPage(address: Loose): Promise<void> {
  const typed = textOf(address).trim();
  const whole = /^https?:/i.test(typed) ? typed : `https://${typed}`;
  return openOrTell(isWebAddress(whole) ? openOutside(whole) : Promise.resolve(false));
}
