import { expect, test, vi } from 'vitest';
import { listenForIncoming } from './incoming';

test('each link arrives once, however often the set-up runs', async () => {
  const incoming = { link: vi.fn(), text: vi.fn(), files: vi.fn() };
  await listenForIncoming(incoming);
  await listenForIncoming(incoming);
  const sender = new BroadcastChannel('developer');
  sender.postMessage({ kind: 'link', url: 'https://club.example/first' });
  sender.postMessage({ kind: 'link', url: 'https://club.example/second' });
  await vi.waitFor(() => expect(incoming.link).toHaveBeenLastCalledWith('https://club.example/second'));
  expect(incoming.link).toHaveBeenCalledTimes(2);
  sender.close();
});
