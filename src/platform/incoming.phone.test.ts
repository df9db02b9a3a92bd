import { expect, test, vi } from 'vitest';
import { listenForIncoming } from './incoming';

const share = vi.hoisted(() => ({ received: (_: object) => {} }));
vi.mock('./device', () => ({ isPhone: true, isIOS: false }));
vi.mock('./phoneFiles', () => ({
  async readPhoneFile(uri: string, name: string) {
    if (uri === '') throw new Error('No such file');
    return new File([uri], name);
  },
}));
vi.mock('@capacitor/app', () => ({ App: { getLaunchUrl: async () => null, addListener: async () => {} } }));
vi.mock('@capgo/capacitor-share-target', () => ({
  CapacitorShareTarget: {
    async addListener(_: string, listener: typeof share.received) {
      share.received = listener;
    },
  },
}));

const photo = (uri: string) => ({ texts: [], files: [{ uri, name: 'lake.jpg', mimeType: 'image/jpeg' }] });

test('what was shared into the closed app comes once, later the same again, and what can’t be read is told', async () => {
  vi.useFakeTimers();
  const incoming = { link: vi.fn(), text: vi.fn(), files: vi.fn() };
  await listenForIncoming(incoming);
  share.received(photo('/shared_files/1.tmp'));
  share.received(photo('/shared_files/2.tmp'));
  await vi.waitFor(() => expect(incoming.files).toHaveBeenCalledTimes(1));
  vi.advanceTimersByTime(5000);
  share.received(photo('/shared_files/3.tmp'));
  await vi.waitFor(() => expect(incoming.files).toHaveBeenCalledTimes(2));
  expect(incoming.files).toHaveBeenLastCalledWith([expect.objectContaining({ name: 'lake.jpg' })], true);
  share.received(photo(''));
  await vi.waitFor(() => expect(incoming.files).toHaveBeenLastCalledWith([], false));
  vi.useRealTimers();
});
