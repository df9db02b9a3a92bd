import type { EventDraft } from './eventDraft';

/** What a position on the map stands for. */
export interface Pin {
  street: string;
  /** Of a stored one; whoever has searched for a street chooses its pincode afterwards. */
  location_id: string;
}

const wordsOf = (address: string): string[] => address.toLowerCase().match(/[\p{L}\p{M}\p{N}]+/gu) ?? [];

/** The position, while the address still names its place: a house number may have been added. */
export function pinnedPosition(draft: EventDraft): Pick<EventDraft, 'latitude' | 'longitude'> {
  const { pin, street_address, location_id, latitude, longitude } = draft;
  const words = wordsOf(street_address);
  const isThere =
    ['', location_id].includes(pin.location_id) && wordsOf(pin.street).every((word) => words.includes(word));
  return isThere ? { latitude, longitude } : { latitude: '0.0', longitude: '0.0' };
}
