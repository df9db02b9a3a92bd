import { beforeEach, expect, test, vi } from 'vitest';
import { openFile } from './openFile';

const viewer = vi.hoisted(() => ({ openDocumentFromUrl: vi.fn(), openDocumentFromLocalPath: vi.fn() }));
vi.mock('./device', () => ({ isPhone: true }));
vi.mock('./phoneFiles', () => ({ writePhoneFile: async ({ name }: File) => `file:///cache/${encodeURI(name)}` }));
vi.mock('@capacitor/file-viewer', () => ({ FileViewer: viewer }));
beforeEach(() => vi.clearAllMocks());

test('a phone shows files by their path, and says when no app can', async () => {
  expect(await openFile(new File(['…'], 'pan card.pdf'))).toBe(true);
  expect(viewer.openDocumentFromLocalPath).toHaveBeenCalledWith({ path: '/cache/pan%20card.pdf' });
  viewer.openDocumentFromUrl.mockRejectedValue({ code: 'OS-PLUG-FLVW-0010' });
  expect(await openFile('https://example.com/plan.pdf')).toBe(false);
});

test.each(['file:///data/cache.db', 'javascript:alert(1)', 'tel:+911234567890', ''])(
  '%j is no file',
  async (address) => {
    expect(await openFile(address)).toBe(false);
    expect(viewer.openDocumentFromUrl).not.toHaveBeenCalled();
  },
);
