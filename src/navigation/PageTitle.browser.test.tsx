/*
 * Checks in a browser which heading has the focus and which name the window bears while pages
 * open, load and close. The tests drive a `PageStack` directly, and await or poll what they
 * expect, because React draws after the stack has changed.
 */
import { useEffect, useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { globals } from '@/core/globals';
import { showStack } from '@/testing/showStack';
import { PageStack } from './PageStack';
import { PageTitle } from './PageTitle';

/**
 * Takes off the ending that `PageTitle` adds, so that only the page's own name is compared.
 */
const windowTitle = () => document.title.replace(` – ${globals.app_name}`, '');

test('a page that opens tells its name and gives it to the window, and so does the one that is left for', async () => {
  const stack = new PageStack();
  stack.reset(<PageTitle>Groups</PageTitle>);
  await showStack(stack);
  await expect.element(page.getByRole('heading', { name: 'Groups' })).toHaveFocus();
  const event = stack.open('page', <PageTitle name="The founders’ dinner">The founders..</PageTitle>);
  await expect.element(page.getByRole('heading', { name: 'The founders’ dinner' })).toHaveFocus();
  expect(windowTitle()).toBe('The founders’ dinner');
  stack.close(event);
  await expect.poll(windowTitle).toBe('Groups');

  // A menu that stays open below the page has no title of its own.
  stack.open('drawer', <p>Menu</p>);
  const inbox = stack.open('page', <PageTitle>Messages</PageTitle>);
  await expect.poll(windowTitle).toBe('Messages');
  // The drawer is on top now, so "Groups" doesn't set its title again. The name comes back when
  // "Messages" unmounts and restores the title it found.
  stack.close(inbox);
  await expect.poll(windowTitle).toBe('Groups');
});

test('a page that has to load first tells its name once that is known, unless the member has moved on', async () => {
  function Late() {
    const [isThere, setThere] = useState(false);
    return (
      <>
        <button type="button" onClick={() => setThere(true)}>
          Load
        </button>
        {isThere && <Placeholder />}
      </>
    );
  }
  /** Shows until the page itself has come, with a button before its heading. */
  function Placeholder() {
    const [isOver, setOver] = useState(false);
    useEffect(() => {
      const timer = setTimeout(() => setOver(true), 50);
      return () => clearTimeout(timer);
    }, []);
    // The new key makes React mount another section, so the focused "Group" heading goes and a new
    // one comes.
    return (
      <section key={String(isOver)}>
        <button type="button">Back</button>
        <PageTitle>{isOver ? 'Weavers Circle' : 'Group'}</PageTitle>
      </section>
    );
  }
  const stack = new PageStack();
  stack.reset(<Late />);
  const screen = await showStack(stack);
  const load = screen.getByRole('button', { name: 'Load' });
  // A click from script doesn't focus the button. The real click further down does, and then the
  // late heading must leave the focus there.
  (load.element() as HTMLElement).click();
  await expect.element(screen.getByRole('heading', { name: 'Weavers Circle' })).toHaveFocus();

  stack.reset(<Late key="again" />);
  await load.click();
  await expect.element(screen.getByRole('heading', { name: 'Weavers Circle' })).toBeVisible();
  await expect.element(load).toHaveFocus();
});
