import type { FoundPlace } from '@/components/places';
import { positionOf } from '@/platform/directions';
import type { Position } from '@/platform/location';

/** Where donors are looked for. */
export interface Place {
  /** The name of the place in the bar. */
  text: string;
  /** "" for everywhere. */
  city: string;
  /** Null for a city that wasn't searched for: the member's own position counts then. */
  position: Position | null;
}

export const inCity = (city: string): Place => ({ text: city, city, position: null });

export const placeOf = ({ main_text, secondary_text, lat, lng }: FoundPlace): Place => ({
  text: [main_text, secondary_text].filter(Boolean).join(', '),
  city: main_text,
  position: positionOf({ latitude: lat, longitude: lng }),
});
