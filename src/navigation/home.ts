import { Refresh } from '@/core/Refresh';
import { type PageStack, rootStack } from './PageStack';

/** Raised for the dashboard, which then shows its first page. */
export const homeWanted = new Refresh();

/**
 * Closes everything above the first page, then calls `goOn`. If a page asks the member first, as a form with unsaved
 * changes does, a "no" ends this.
 */
export function leaveToFirst(stack: PageStack, goOn = () => {}): void {
  const last = stack.present.slice(1).at(-1);
  if (!last) {
    goOn();
    return;
  }
  stack.leave(last.id);
  if (!stack.isOpen(last.id)) {
    leaveToFirst(stack, goOn);
    return;
  }
  const question = rootStack.top;
  if (question?.kind !== 'dialog' || question.id === last.id) return;
  const end = rootStack.entries.subscribe(() => {
    if (rootStack.isOpen(question.id)) return;
    end();
    // The page closes right after its question.
    queueMicrotask(() => !stack.isOpen(last.id) && leaveToFirst(stack, goOn));
  });
}

export const goHome = (): void => leaveToFirst(rootStack, () => homeWanted.raise());
