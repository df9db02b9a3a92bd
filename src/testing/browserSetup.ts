import { vi } from 'vitest';
import '@/app/theme';
import { setTestFlavour } from './backend';
import './checkScreens';

// By default, `waitFor` gives up after a second: too soon on a busy machine.
const { waitFor } = vi;
vi.waitFor = (look, options = { timeout: 10_000 }) => waitFor(look, options);

document.documentElement.classList.add('md');
setTestFlavour();

// All test files share one browser. This removes what the file before has stored, as on a new device.
localStorage.clear();
const files = await navigator.storage.getDirectory();
for await (const name of files.keys()) await files.removeEntry(name, { recursive: true }).catch(() => {});
