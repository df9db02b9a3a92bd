import type { ReactNode } from 'react';
import { expect, vi } from 'vitest';
import { page } from 'vitest/browser';
import { messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { showStack } from './showStack';

/**
 * Opens a page above another one. `tap` presses a button of the uppermost page, and `closed` is called with the page's
 * result.
 */
export async function openPage(opened: ReactNode) {
  const closed = vi.fn();
  rootStack.reset(<p>Below</p>);
  rootStack.open('page', opened, { callback: closed });
  const screen = await showStack();
  const tap = (name: string | RegExp) => screen.getByRole('button', { name, exact: true }).last().click();
  return { screen, tap, closed };
}

export const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Returns the texts of all messages that are shown or waiting. */
export const toldText = () => messages.value.map(({ text }) => text).join();

/** Waits until this message shows. */
export const said = (text: string) => expect.poll(() => messages.value[0]?.text).toBe(text);
