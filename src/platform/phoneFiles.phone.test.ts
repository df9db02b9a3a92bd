import { expect, test, vi } from 'vitest';
import { removePhoneFiles, writePhoneFile } from './phoneFiles';

const files = vi.hoisted(() => new Set<string>());
vi.mock('./device', () => ({ isPhone: true }));
vi.mock('@capacitor/filesystem', () => ({
  Directory: { Cache: 'CACHE' },
  Filesystem: {
    async writeFile({ path, directory }: { path: string; directory: string }) {
      files.add(`${directory}/${path}`);
      return { uri: path };
    },
    async rmdir({ path, directory }: { path: string; directory: string }) {
      for (const file of files) if (file.startsWith(`${directory}/${path}/`)) files.delete(file);
    },
  },
}));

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
