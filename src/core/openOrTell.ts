import { label } from './LanguageLabels';
import { MyApp } from './MyApp';

/** Tells the member if nothing on the device can open what they tapped, as a link, a file, a number or a route. */
export async function openOrTell(opened: Promise<boolean>): Promise<void> {
  if (!(await opened.catch(() => false))) {
    MyApp.showSnackBar(label('app_str_nothing_opens_this', 'Nothing on this device can open this.'));
  }
}
