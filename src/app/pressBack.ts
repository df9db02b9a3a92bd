import { giveUpWaiting } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';

/**
 * Goes one step back, for the phone's, the browser's and every other back button. False if nothing is left to go back
 * to.
 */
export function pressBack(): boolean {
  return giveUpWaiting() || rootStack.back();
}
