import { render } from 'vitest-browser-react';
import { type PageStack, rootStack } from '@/navigation/PageStack';
import { StackView } from '@/navigation/StackView';

/** Draws a page stack over the whole window, as the app does. */
export function showStack(stack: PageStack = rootStack) {
  return render(
    <div style={{ position: 'fixed', inset: 0 }}>
      <StackView stack={stack} />
    </div>,
  );
}
