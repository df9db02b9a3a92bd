import type { ReactNode } from 'react';
import { openOutside } from '@/platform/links';
import { type OpenOptions, type PageStack, rootStack } from './PageStack';

type NamedPage = '/' | '/login';

let namedPages: Record<NamedPage, () => unknown>;

/** Sets the functions that close everything and open a page by its name. The app calls this as it starts. */
export function setNamedPages(pages: Record<NamedPage, () => unknown>): void {
  namedPages = pages;
}

/**
 * Opens pages on a given stack, that of the calling screen. Without a stack at hand, use `useOpenPage` or `showPage`.
 */
export const RouteGenerator = {
  START_PAGE: '/' as const,
  LOGIN_PAGE: '/login' as const,

  newPageWithouName<Result>(
    stack: PageStack,
    page: ReactNode,
    { callback }: Pick<OpenOptions<Result>, 'callback'> = {},
  ): void {
    stack.open('page', page, { callback });
  },

  newPageReplacement(stack: PageStack, page: ReactNode): void {
    stack.replaceTop(page);
  },

  /** Closes everything and opens this page. */
  newPageRemovingAll(page: ReactNode): void {
    rootStack.reset(page);
  },

  /** Closes everything and opens the page with this name. */
  newNamedPageRemovingAll(name: NamedPage): void {
    namedPages[name]();
  },

  async navigateToExternalView(address: string): Promise<void> {
    if (!(await openOutside(address))) throw new Error('This address can not be opened');
  },
};

/** Opens a page above everything, whatever stack the caller is on. */
export function showPage<Result>(page: ReactNode, options: Pick<OpenOptions<Result>, 'callback'> = {}): void {
  rootStack.open('page', page, options);
}

/** Opens a dialog above everything. Returns the function that closes it. */
export function showDialog<Result>(dialog: ReactNode, options: OpenOptions<Result> = {}): (result?: Result) => void {
  const id = rootStack.open('dialog', dialog, options);
  return (result) => rootStack.close(id, result);
}

/** Opens a sheet from the lower edge, above everything. Returns the function that closes it. */
export function showSheet<Result>(sheet: ReactNode, options: OpenOptions<Result> = {}): (result?: Result) => void {
  const id = rootStack.open('sheet', sheet, options);
  return (result) => rootStack.close(id, result);
}
