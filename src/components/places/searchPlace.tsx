import { parse, type Read, record, text } from '@/core/record';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { SearchPlaceGoglePlugin } from './SearchPlaceGoglePlugin';

const foundPlace = record({ main_text: text, secondary_text: text, lat: text, lng: text, pincode: text });
/** A place that the search has found. What is unknown of it is empty. */
export type FoundPlace = Read<typeof foundPlace>;

/** Opens the place search on this stack. If the member goes back without a choice, `onFound` isn't called. */
export function searchPlace(stack: PageStack, onFound: (place: FoundPlace) => void): void {
  RouteGenerator.newPageWithouName(stack, <SearchPlaceGoglePlugin />, {
    callback(result) {
      const place = typeof result === 'string' ? parse(result, foundPlace) : null;
      if (place) onFound(place);
    },
  });
}
