import type { ReactNode } from 'react';
import type { InstructionData } from '@/api/home';
import { MyApp } from '@/core/MyApp';
import { forThisMember } from '@/core/memberValue';
import { textOf } from '@/core/record';
import { AddNewPostPage } from '@/features/posts';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';

function openIfAny(stack: PageStack, page: ReactNode): void {
  if (page) RouteGenerator.newPageWithouName(stack, page);
}

/** Opens the post composer with what was shared into the app or made in it. `callback` runs once it is posted. */
export function newPostPage(
  stack: PageStack,
  isFromQuote: boolean,
  contentType: 'text' | 'image',
  contents: string,
  files: File[],
  callback?: () => void,
): void {
  openIfAny(
    stack,
    <AddNewPostPage
      isFromQuote={isFromQuote}
      contentType={contentType}
      contents={contents}
      files={files}
      callback={callback}
    />,
  );
}

// Both name the screens of all features, which the start doesn't need.
const links = () => import('./links');
const instructions = () => import('./instructions');

/** Fetches the code behind links and instructions, so that they open without a connection, too. */
export const fetchLinkedPages = () => Promise.all([links(), instructions()]);

/**
 * Opens the page that an incoming link names; a link that lacks what its page needs opens nothing. Throws `GivenUp` if
 * the session ends before the code is there: the page would hide the sign-in.
 */
export async function deepLinkingPage(stack: PageStack, link: string): Promise<void> {
  const { pageOfLink } = await forThisMember(links());
  openIfAny(stack, pageOfLink(link));
}

/** Opens what an instruction of the club's office points at. */
export async function navigateToInstructionScreen(stack: PageStack, instruction: InstructionData): Promise<void> {
  if (instruction.navigatetype === 'link') {
    RouteGenerator.navigateToExternalView(textOf(instruction.navigateto)).catch(() => {});
    return;
  }
  try {
    const { pageOfInstruction } = await instructions();
    openIfAny(stack, pageOfInstruction(instruction));
  } catch (error) {
    MyApp.showFailure(error);
  }
}
