import { LocData } from '@/core/LocData';
import { withTimeout } from '@/platform/withTimeout';

const TIMEOUT = 2000;

/** Reads the member's position, which requests send. Doesn't wait long for it: the last known one will do. */
export async function refreshPosition(): Promise<void> {
  const reading = new LocData().getLocationData().catch(() => {});
  await withTimeout(TIMEOUT, reading);
}
