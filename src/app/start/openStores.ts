import { isFramed } from '@/platform/device';
import { preferences } from '@/platform/preferences';

// What the device has stored is read while the rest of the script, which is far larger, is still being set up.
if (!isFramed) void preferences();
