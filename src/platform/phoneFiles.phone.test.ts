import { expect, test, vi } from 'vitest';
import { readPhoneFile, removePhoneFiles, writePhoneFile } from './phoneFiles';

const files = vi.hoisted(() => new Set<string>());
vi.mock('./device', () => ({ isPhone: true }));
vi.mock('@capacitor/filesystem', () => ({
  Directory: { Cache: 'CACHE' },
  Filesystem: {
    readFile: async ({ path }: { path: string }) => ({ data: new Blob([decodeURIComponent(new URL(path).pathname)]) }),
    async writeFile({ path, directory }: { path: string; directory: string }) {
      files.add(`${directory}/${path}`);
      return { uri: path };
    },
    async rmdir({ path, directory }: { path: string; directory: string }) {
      for (const file of files) if (file.startsWith(`${directory}/${path}/`)) files.delete(file);
    },
  },
}));

test.each([
  ['/cache/50% #1 पढ़ाई.jpg', '/cache/50% #1 पढ़ाई.jpg'],
  ['file:///cache/50%25.jpg', '/cache/50%.jpg'],
])('a file that a plugin tells of is found, whatever its name: %s', async (uri, found) => {
  expect(await (await readPhoneFile(uri, 'photo', 'image/jpeg')).text()).toBe(found);
});

test('what was written for other apps can be removed again', async () => {
  vi.stubGlobal(
    'FileReader',
    class {
      result = 'data:,';
      onload = () => {};
      readAsDataURL() {
        this.onload();
      }
    },
  );
  await writePhoneFile(new File([''], 'pan.pdf'));
  expect(files.size).toBe(1);
  await removePhoneFiles();
  expect(files.size).toBe(0);
});
