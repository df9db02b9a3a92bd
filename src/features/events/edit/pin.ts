import type { EventDraft } from './eventDraft';

/** The place that the position on the map belongs to. */
export interface Pin {
  /** The name of a place from the search, or the whole address of a stored event. */
  street: string;
  isFound: boolean;
  /** The id of a stored event's place. Empty after a search, since the pincode is chosen afterwards. */
  location_id: string;
}

const wordsOf = (address: string): string[] => address.toLowerCase().match(/[\p{L}\p{M}\p{N}]+/gu) ?? [];

/** Returns the position, or zeros if the address no longer names the place that it belongs to. */
export function pinnedPosition(draft: EventDraft): Pick<EventDraft, 'latitude' | 'longitude'> {
  const { pin, latitude, longitude } = draft;
  const [pinned, words] = [wordsOf(pin.street), wordsOf(draft.street_address)];
  const hasAll = pinned.every((word) => words.includes(word));
  // With a house number added, or without the country, it is the same place. If other words replace some, the event has
  // moved.
  const isSamePlace = hasAll || words.every((word) => pinned.includes(word));
  const isThere = pin.isFound ? hasAll : isSamePlace && ['', draft.location_id].includes(pin.location_id);
  return isThere ? { latitude, longitude } : { latitude: '0.0', longitude: '0.0' };
}

/**
 * Whether a found address is in another city than the chosen pincode. In an address, the city stands before the state.
 */
export function isElsewhere(street: string, locationName: string): boolean {
  const city = street.split(', ').at(-3);
  return city !== undefined && !locationName.toLowerCase().includes(city.toLowerCase());
}
