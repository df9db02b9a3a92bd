import { expect, test, vi } from 'vitest';
import { listenForIncoming } from './incoming';

const share = vi.hoisted(() => ({ received: (_: object) => {} }));
vi.mock('./device', () => ({ isPhone: true, isIOS: false }));
vi.mock('./phoneFiles', () => ({ readPhoneFile: async (uri: string, name: string) => new File([uri], name) }));
vi.mock('@capacitor/app', () => ({ App: { getLaunchUrl: async () => null, addListener: async () => {} } }));
vi.mock('@capgo/capacitor-share-target', () => ({
  CapacitorShareTarget: {
    async addListener(_: string, listener: typeof share.received) {
      share.received = listener;
    },
  },
}));

const photo = (uri: string) => ({ texts: [], files: [{ uri, name: 'lake.jpg', mimeType: 'image/jpeg' }] });

test('what was shared into the closed app comes once, and later the same again', async () => {
  vi.useFakeTimers();
  const incoming = { link: vi.fn(), text: vi.fn(), files: vi.fn() };
  await listenForIncoming(incoming);
  share.received(photo('/shared_files/1.tmp'));
  share.received(photo('/shared_files/2.tmp'));
  await vi.waitFor(() => expect(incoming.files).toHaveBeenCalledTimes(1));
  vi.advanceTimersByTime(5000);
  share.received(photo('/shared_files/3.tmp'));
  await vi.waitFor(() => expect(incoming.files).toHaveBeenCalledTimes(2));
  vi.useRealTimers();
});
