/*
 * Runs `LinkWebview` and `SocialInAppWebview` in a real browser and checks what gets framed, with
 * which rights, and what happens when an address belongs to the app itself. The second test works
 * on the shared `rootStack`, so it resets that and shows it before opening anything.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Pref } from '@/core/Pref';
import { useBackGuard } from '@/navigation/hooks';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { LinkWebview } from './LinkWebview';
import { SocialInAppWebview } from './web/SocialInAppWebview';

const backend = startBackend();

test('only web pages are framed, and none of them can reach the app', async () => {
  const screen = await render(<LinkWebview url="javascript:parent.reached = true" />);
  await expect.element(screen.getByText('This link can’t be opened.')).toBeVisible();
  expect(screen.container.querySelector('iframe')).toBeNull();

  // The strictest case: with `allow-same-origin`, a frame from the app's own origin could reach
  // into the app's window.
  const own = `${location.origin}/files/view/Lake.svg`;
  await screen.rerender(<LinkWebview url={own} />);
  await expect.poll(() => screen.container.querySelector('iframe')).not.toBeNull();
  // Kept across the next rerender, since the last check reads this same element: the frame has to
  // stay and change only its address.
  const frame = screen.container.querySelector('iframe')!;
  expect(frame.sandbox).not.toContain('allow-same-origin');
  expect(frame.sandbox).not.toContain('allow-top-navigation');
  await expect.element(screen.getByRole('button', { name: 'Open in browser' })).toBeVisible();

  // Names under `.invalid` are reserved and never resolve, so the test needs no server for this
  // one.
  await screen.rerender(<LinkWebview url="http://fair.invalid/plan" />);
  expect(frame.src).toBe('https://fair.invalid/plan');
});

test('an address of the app opens its page, or Home, where nothing typed is lost', async () => {
  const open = (path: string) =>
    rootStack.open('page', <SocialInAppWebview url={`${location.origin}/${path}`} title="Shop" closeOnBack={false} />);
  // True holds the page back from closing, and the recorded calls show that the guard was asked.
  const held = vi.fn(() => true);
  const Letter = () => {
    useBackGuard(held);
    return <p>Letter</p>;
  };
  await Pref.setString(Pref.userData, '{"id":1}');
  rootStack.reset(<p>Home</p>);
  await showStack();
  open('home/add-business&userId=3');
  await expect.element(page.getByText('Do you own Business ?')).toBeVisible();
  // Home and the business page: the web page has given way and doesn't stay beneath.
  expect(rootStack.present).toHaveLength(2);

  // Servers answer with the app itself where they have no page.
  document.head.insertAdjacentHTML('beforeend', '<link rel="manifest" href="/app.webmanifest">');
  backend().fetch = async () => new Response(document.head.innerHTML, { headers: { 'content-type': 'text/html' } });
  open('nowhere');
  // Only Home is left, so the business page opened before is gone as well.
  await expect.poll(() => rootStack.present).toHaveLength(1);
  rootStack.open('page', <Letter />);
  open('nowhere');
  // On the way Home the guard is asked once, and because it refuses, the letter stays.
  await expect.poll(() => held.mock.calls).toHaveLength(1);
  await expect.element(page.getByText('Letter')).toBeVisible();
});
