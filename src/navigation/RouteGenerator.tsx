import type { ReactNode } from 'react';
import type { InstructionData } from '@/api/home';
import { MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { AddNewPostPage } from '@/features/posts';
import { openOutside } from '@/platform/links';
import { type OpenOptions, type PageStack, rootStack } from './PageStack';

type NamedPage = '/' | '/login';

let namedPages: Record<NamedPage, () => ReactNode>;

/** The app tells which pages have a name: those at which navigation can start afresh from anywhere. */
export function setNamedPages(pages: Record<NamedPage, () => ReactNode>): void {
  namedPages = pages;
}

function openIfAny(stack: PageStack, page: ReactNode): void {
  if (page) stack.open('page', page);
}

/** Every screen is opened through these. `stack` is the one that the calling screen stands in. */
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

  newNamedPageRemovingAll(name: NamedPage): void {
    rootStack.reset(namedPages[name]());
  },

  /** Opens the post composer with what was shared into the app or made in it. `callback` runs once it is posted. */
  newPostPage(
    stack: PageStack,
    isFromQuote: boolean,
    contentType: 'text' | 'image',
    contents: string,
    files: File[],
    callback?: () => void,
  ): void {
    stack.open('page', <AddNewPostPage {...{ isFromQuote, contentType, contents, files, callback }} />);
  },

  /** Opens the page that an incoming link names; a link that lacks what its page needs opens nothing. */
  async deepLinkingPage(stack: PageStack, link: string): Promise<void> {
    const { pageOfLink } = await import('./links');
    openIfAny(stack, pageOfLink(link));
  },

  /** Opens what an instruction of the club's office points at. */
  async navigateToInstructionScreen(stack: PageStack, instruction: InstructionData): Promise<void> {
    if (instruction.navigatetype === 'link') {
      RouteGenerator.navigateToExternalView(textOf(instruction.navigateto)).catch(() => {});
      return;
    }
    try {
      const { pageOfInstruction } = await import('./instructions');
      openIfAny(stack, pageOfInstruction(instruction));
    } catch (error) {
      MyApp.showFailure(error);
    }
  },

  async navigateToExternalView(address: string): Promise<void> {
    if (!(await openOutside(address))) throw new Error('This address can not be opened');
  },
};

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
