import type { ReactNode } from 'react';
import { openOutside } from '@/platform/links';
import { type OpenOptions, type PageStack, rootStack } from './PageStack';

type NamedPage = '/' | '/login';

let namedPages: Record<NamedPage, () => unknown>;

/** The app tells which pages have a name, and how to start afresh with each. */
export function setNamedPages(pages: Record<NamedPage, () => unknown>): void {
  namedPages = pages;
}

/** For where a stack is at hand: the one that the calling screen stands in. Else there are `useOpenPage` and `showPage`. */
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

  /** Starts navigation afresh with this page, from wherever. */
  newPageRemovingAll(page: ReactNode): void {
    rootStack.reset(page);
  },

  /** The same with a page that has a name. */
  newNamedPageRemovingAll(name: NamedPage): void {
    namedPages[name]();
  },

  async navigateToExternalView(address: string): Promise<void> {
    if (!(await openOutside(address))) throw new Error('This address can not be opened');
  },
};

/** Opens a page above everything, wherever the caller stands. */
export function showPage<Result>(page: ReactNode, options: Pick<OpenOptions<Result>, 'callback'> = {}): void {
  rootStack.open('page', page, options);
}

/** Opens a dialog above everything. Gives the function that closes it. */
export function showDialog<Result>(dialog: ReactNode, options: OpenOptions<Result> = {}): (result?: Result) => void {
  const id = rootStack.open('dialog', dialog, options);
  return (result) => rootStack.close(id, result);
}

/** Opens a sheet from the lower edge, above everything. Gives the function that closes it. */
export function showSheet<Result>(sheet: ReactNode, options: OpenOptions<Result> = {}): (result?: Result) => void {
  const id = rootStack.open('sheet', sheet, options);
  return (result) => rootStack.close(id, result);
}
