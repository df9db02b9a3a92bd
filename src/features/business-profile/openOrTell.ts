import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { type Loose, textOf } from '@/core/record';
import { isWebAddress } from '@/core/webAddress';
import { openOutside } from '@/platform/links';

/** Says so when the device has nothing that opens what was tapped: a link, a number or the way somewhere. */
export async function openOrTell(opened: Promise<boolean>): Promise<void> {
  if (!(await opened.catch(() => false))) {
    MyApp.showSnackBar(label('app_str_nothing_opens_this', 'Nothing on this device can open this.'));
  }
}

/** Opens a page that somebody named in their profile, perhaps without its "https://". */
export function openWebPage(address: Loose): Promise<void> {
  const typed = textOf(address).trim();
  const whole = /^https?:/i.test(typed) ? typed : `https://${typed}`;
  return openOrTell(isWebAddress(whole) ? openOutside(whole) : Promise.resolve(false));
}
