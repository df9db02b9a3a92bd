import { Refresh } from '@/core/Refresh';
import { type PageStack, rootStack } from './PageStack';

/** Raised for the dashboard, which then shows its first page. */
export const homeWanted = new Refresh();

/** Closes what lies over the first page. False where something there asks the member first. */
export function leaveToFirst(stack: PageStack): boolean {
  return stack.present
    .slice(1)
    .reverse()
    .every(({ id }) => {
      stack.leave(id);
      return !stack.isOpen(id);
    });
}

export function goHome(): void {
  if (leaveToFirst(rootStack)) homeWanted.raise();
}
