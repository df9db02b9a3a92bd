import type { Member } from './people';
import { allPlaces } from './places';

/** Returns where a donor lives. Donors are some streets apart, so that no marker hides another. */
export function positionOf({ id, location_id }: Pick<Member, 'id' | 'location_id'>) {
  const home = allPlaces.find((place) => place.id === location_id);
  if (!home) return { latitude: null, longitude: null };
  const apart = (steps: number) => (((id * steps) % 100) - 50) / 2500;
  return {
    latitude: Number((Number(home.latitude) + apart(37)).toFixed(5)),
    longitude: Number((Number(home.longitude) + apart(53)).toFixed(5)),
  };
}

/** Values that are missing or wrong in the records of some donors, by their ids. */
export const donorGaps: Record<number, object> = {
  102: { latitude: undefined, longitude: undefined },
  108: { latitude: 'abc' },
  109: { email: null },
  115: { phone: null },
};
