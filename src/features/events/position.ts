import { globals } from '@/core/globals';
import { LocData } from '@/core/LocData';

/** Nobody waits longer than this for an unanswered question of the system. */
const PATIENCE = 2000;

/** Where the member is, else where they were last, in the form of the wire. */
export async function lastPosition(): Promise<{ latitude: string; longitude: string }> {
  const tooLate = new Promise((resolve) => setTimeout(resolve, PATIENCE));
  await Promise.race([new LocData().getLocationData(), tooLate]).catch(() => {});
  return { latitude: globals.currentLatitude, longitude: globals.currentLongitude };
}
