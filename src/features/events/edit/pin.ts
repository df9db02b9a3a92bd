import type { EventDraft } from './eventDraft';

/** What a position on the map stands for. */
export interface Pin {
  /** The name of a place from the search, or the whole address of a stored event. */
  street: string;
  isFound: boolean;
  /** Of a stored event; whoever has searched for a place chooses its pincode afterwards. */
  location_id: string;
}

const wordsOf = (address: string): string[] => address.toLowerCase().match(/[\p{L}\p{M}\p{N}]+/gu) ?? [];

/** The position, or zeros once the address no longer names its place. */
export function pinnedPosition(draft: EventDraft): Pick<EventDraft, 'latitude' | 'longitude'> {
  const { pin, latitude, longitude } = draft;
  const [pinned, words] = [wordsOf(pin.street), wordsOf(draft.street_address)];
  const hasAll = pinned.every((word) => words.includes(word));
  // A house number was added, or the country left out. Where other words have taken their place, the event has moved.
  const isSamePlace = hasAll || words.every((word) => pinned.includes(word));
  const isThere = pin.isFound ? hasAll : isSamePlace && ['', draft.location_id].includes(pin.location_id);
  return isThere ? { latitude, longitude } : { latitude: '0.0', longitude: '0.0' };
}

/** Whether a found address names another city than the place of the pincode does: the city stands before the state. */
export function isElsewhere(street: string, locationName: string): boolean {
  const city = street.split(', ').at(-3);
  return city !== undefined && !locationName.toLowerCase().includes(city.toLowerCase());
}
