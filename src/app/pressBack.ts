import { giveUpWaiting } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';

/** The one way back, for the phone's button and the browser's. False means that the app may be left. */
export function pressBack(): boolean {
  return giveUpWaiting() || rootStack.back();
}
