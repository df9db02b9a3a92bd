import type { ReactNode } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { type Locator, page } from 'vitest/browser';
import { Screen } from '@/components/Screen';
import { MyApp } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { GroupPendingPost } from '@/features/group-page';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { button, toldText } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { postsSeed } from '../../../backend/data/posts';
import { AddNewPostPage, PostsPageInBusinessProfile, SinglePostDetailsScreen } from '.';
import { loadPost } from './store';

const backend = startBackend();
const below = page.getByText('Below');

const store = () => backend().store.of(postsSeed);
const all = () => [...store().posts, ...store().groupPosts];
/** Returns the posts with this text. The back end may have other line breaks in it. */
const written = () => all().filter(({ content }) => /^Two\s+lines$/.test(content));

beforeEach(async () => {
  forgetMember();
  MyApp.hideMessage();
  await signInAs(1);
  rootStack.reset(<p>Below</p>);
  await showStack();
});

interface Flow {
  path: string;
  open: () => ReactNode | Promise<ReactNode>;
  /** What the member does before they press the button that sends. */
  begin?: () => Promise<void>;
  press: () => Promise<void>;
  /** Returns what the back end has in the end. That has to be `is`, and the member has to see `shows`. */
  outcome: () => unknown;
  is: unknown;
  shows: Locator;
}

const write = () => page.getByRole('textbox', { name: 'Say something' }).fill('Two\nlines');
const post = () => button('Post').click();

const flows: Record<string, Flow> = {
  'a post to everybody': {
    path: '/storePost',
    open: () => <AddNewPostPage />,
    begin: write,
    press: post,
    outcome: () => written().map(({ group }) => group),
    is: [null],
    shows: below,
  },
  'a post to two groups': {
    path: '/storePost',
    open: () => <AddNewPostPage isFromGrouping groupIds={['5', '6']} isActive={false} />,
    begin: write,
    press: post,
    outcome: () => written().map(({ group }) => group),
    is: [6, 5],
    shows: below,
  },
  'a changed post': {
    path: '/updatePost',
    open: async () => <AddNewPostPage isFromEditPost existingData={await loadPost('995')} />,
    begin: write,
    press: post,
    outcome: () => written().map(({ id }) => id),
    is: [995],
    shows: below,
  },
  'a deletion': {
    path: '/deletePost',
    open: () => (
      <Screen name="Posts" title="">
        <PostsPageInBusinessProfile userId="1" />
      </Screen>
    ),
    async press() {
      await page.getByRole('article').nth(1).getByRole('button', { name: 'Options' }).click();
      await button('Delete post').click();
      await button('Delete').click();
    },
    outcome: () => [store().posts.filter(({ author }) => author === 1).length, page.getByRole('article').all().length],
    is: [9, 9],
    shows: page.getByRole('article').first(),
  },
  'the acceptance of a post': {
    path: '/updatePost',
    open: () => <GroupPendingPost siteId="5" />,
    press: () => button('Accept').first().click(),
    outcome: () => [store().groupPosts.filter(({ isWaiting }) => isWaiting).length, button('Accept').all().length],
    is: [2, 2],
    shows: button('Accept').first(),
  },
  'the rejection of a post': {
    path: '/updatePost',
    open: () => <GroupPendingPost siteId="5" />,
    async begin() {
      await button('Reject').first().click();
      await page.getByRole('textbox').fill('Too far away');
    },
    press: () => button('Submit').click(),
    outcome: () => [store().find(2006), button('Reject').all().length],
    is: [null, 2],
    shows: button('Reject').first(),
  },
  'a like': {
    path: '/likePost',
    open: () => <SinglePostDetailsScreen postId="999" siteId="" />,
    press: () => button('Like').click(),
    outcome: () =>
      store()
        .find(999)!
        .likers.filter((liker) => liker === 1).length,
    is: 1,
    shows: button('38 Likes'),
  },
};

test.for(Object.keys(flows))(
  '%s is made once, though the reply got lost and the button was pressed again',
  async (name) => {
    const { path, open, begin, press, outcome, is, shows } = flows[name]!;
    rootStack.open('page', await open());
    await begin?.();
    const bringBack = loseReply(path, { goesDown: true });
    await press();
    await expect.poll(toldText).toContain('No connection');
    bringBack();
    await press();
    await expect.element(shows).toBeVisible();
    await expect.poll(outcome).toEqual(is);
  },
);
