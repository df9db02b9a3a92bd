import { isFramed } from '@/platform/device';
import { preferences } from '@/platform/preferences';

// Reads what the device has stored while the rest of the script, which is far larger, is still starting.
if (!isFramed) void preferences();
