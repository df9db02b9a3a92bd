import { vi } from 'vitest';
import '@/app/theme';
import { setTestFlavour } from './backend';
import './checkScreens';

// By itself, it waits for a second only: too short on a busy machine.
const { waitFor } = vi;
vi.waitFor = (look, options = { timeout: 10_000 }) => waitFor(look, options);

document.documentElement.classList.add('md');
setTestFlavour();

// Files run one after another in one browser, and each of them starts on a new device.
localStorage.clear();
const files = await navigator.storage.getDirectory();
for await (const name of files.keys()) await files.removeEntry(name, { recursive: true }).catch(() => {});
