import type { ReactNode } from 'react';
import { rootStack } from '@/navigation/PageStack';
import { showDialog } from '@/navigation/RouteGenerator';
import { showStack } from './showStack';

/** Opens a dialog by the button "Open" of a page. That button can open it again, and gets the focus back. */
export async function openDialog(dialog: ReactNode) {
  let close: () => void = () => {};
  const open = () => {
    close = showDialog(dialog);
  };
  rootStack.reset(
    <button type="button" onClick={open}>
      Open
    </button>,
  );
  const screen = await showStack();
  const button = (name: string) => screen.getByRole('button', { name });
  await button('Open').click();
  return { screen, button, close: () => close() };
}

export const hasDialog = () => rootStack.top?.kind === 'dialog';
