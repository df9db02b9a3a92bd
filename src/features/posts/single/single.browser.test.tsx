import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { MyApp } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { showStack } from '@/testing/showStack';
import { SinglePostDetailsScreen } from './SinglePostDetailsScreen';

const backend = startBackend();

beforeEach(async () => {
  MyApp.hideMessage();
  await signInAs(1);
  rootStack.reset(<p>Feed</p>);
  await showStack();
});

test('a linked post waits for a connection, closes once it is deleted, and is then no longer there', async () => {
  backend().trouble('postDetails', { status: 500 });
  rootStack.open('page', <SinglePostDetailsScreen postId="995" siteId="" />);
  await button('Retry').click();
  await button('Options').click();
  await button('Delete post').click();
  await button('Delete').click();
  await expect.poll(() => rootStack.present).toHaveLength(1);

  rootStack.open('page', <SinglePostDetailsScreen postId="995" siteId="" />);
  await expect.element(page.getByText('This post is no longer there.')).toBeVisible();
  await expect.element(button('Retry')).not.toBeInTheDocument();
});

test('whoever likes a post is listed page by page, with those who have left the club', async () => {
  rootStack.open('page', <SinglePostDetailsScreen postId="999" siteId="" />);
  await button('37 Likes').click();
  await expect.element(page.getByText('Former member')).toBeVisible();
  const rows = () => document.querySelectorAll('[class*=page]:not([inert]) li');
  const scrollOn = () => {
    [...rows()].at(-1)?.scrollIntoView();
    return rows().length;
  };
  await expect.poll(scrollOn).toBe(37);
  expect(document.body.textContent).not.toContain('null');
});
