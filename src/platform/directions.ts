import { isIOS, isPhone } from './device';
import { openOutside } from './links';
import type { Position } from './location';

/** Returns a record's position, or null if it has none. The back end may write that as zeros. */
export function positionOf(record: { latitude?: unknown; longitude?: unknown }): Position | null {
  const latitude = Number.parseFloat(String(record.latitude));
  const longitude = Number.parseFloat(String(record.longitude));
  return latitude && Number.isFinite(longitude) ? { latitude, longitude } : null;
}

/** Shows the way to a place in the phone's navigation app, or else on a web page with a map. */
export async function openDirections({ latitude, longitude }: Position): Promise<boolean> {
  const place = `${latitude},${longitude}`;
  const app = isIOS ? `maps://?daddr=${place}` : `google.navigation:q=${place}&mode=d`;
  return (isPhone && (await openOutside(app))) || openOutside(import.meta.env.VITE_MAP_PAGE + place);
}
