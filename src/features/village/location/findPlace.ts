import { getLatLong, getSuggestion } from '@/api/searchPlaces';
import { positionOf } from '@/platform/directions';
import type { Position } from '@/platform/location';

/** Returns where the best known place of that name lies, or null if there is none. */
export async function findPlace(name: string): Promise<Position | null> {
  const [first] = (await getSuggestion(name)).predictions;
  if (!first) return null;
  const { lat, lng } = (await getLatLong(first.place_id)).result.geometry.location;
  return positionOf({ latitude: lat, longitude: lng });
}
