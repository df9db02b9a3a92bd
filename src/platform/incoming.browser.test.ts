import { expect, test, vi } from 'vitest';
import { listenForIncoming } from './incoming';
import { keepLaunchLink } from './launchLink';

test('each link arrives once, however often the set-up runs, and the one of the address leaves it', async () => {
  const incoming = { link: vi.fn(), text: vi.fn(), files: vi.fn() };
  const before = location.href;
  const address = new URL(before);
  address.searchParams.set('link', 'https://club.example/launch?id=1&from=mail');
  history.replaceState(null, '', address);
  keepLaunchLink();
  expect(location.href).toBe(before);
  // A second call, as after a reload.
  keepLaunchLink();

  await listenForIncoming(incoming);
  await listenForIncoming(incoming);
  const sender = new BroadcastChannel('developer');
  sender.postMessage({ kind: 'link', url: 'https://club.example/first' });
  sender.postMessage({ kind: 'link', url: 'https://club.example/second' });
  await vi.waitFor(() => expect(incoming.link).toHaveBeenLastCalledWith('https://club.example/second'));
  expect(incoming.link.mock.calls.flat()).toEqual([
    'https://club.example/launch?id=1&from=mail',
    'https://club.example/first',
    'https://club.example/second',
  ]);
  expect(sessionStorage.length).toBe(0);
  sender.close();
});
