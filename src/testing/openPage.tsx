import type { ReactNode } from 'react';
import { expect, vi } from 'vitest';
import { messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { showStack } from './showStack';

/** Opens a page above another one. `closed` gets what it closes with, and `tap` presses a button of the uppermost page. */
export async function openPage(page: ReactNode) {
  const closed = vi.fn();
  rootStack.reset(<p>Below</p>);
  rootStack.open('page', page, { callback: closed });
  const screen = await showStack();
  const tap = (name: string | RegExp) => screen.getByRole('button', { name, exact: true }).last().click();
  return { screen, tap, closed };
}

/** Waits until the member is told so. */
export const said = (text: string) => expect.poll(() => messages.value[0]?.text).toBe(text);
