import { LocData } from '@/core/LocData';
import { withTimeout } from '@/platform/withTimeout';

const PATIENCE = 2000;

/** Reads where the member is, which requests carry. Nobody waits long for it: the last known position does, too. */
export async function refreshPosition(): Promise<void> {
  const reading = new LocData().getLocationData().catch(() => {});
  await withTimeout(PATIENCE, reading);
}
