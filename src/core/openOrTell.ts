import { label } from './LanguageLabels';
import { MyApp } from './MyApp';

/** Says so when the device has nothing that opens what was tapped: a link, a file, a number or the way somewhere. */
export async function openOrTell(opened: Promise<boolean>): Promise<void> {
  if (!(await opened.catch(() => false))) {
    MyApp.showSnackBar(label('app_str_nothing_opens_this', 'Nothing on this device can open this.'));
  }
}
