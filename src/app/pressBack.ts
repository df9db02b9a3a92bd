import { giveUpWaiting } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';

/**
 * Goes one step back, or gives up waiting for a request that covers the screen. False if nothing is left to go back to.
 */
export function pressBack(): boolean {
  return giveUpWaiting() || rootStack.back();
}
