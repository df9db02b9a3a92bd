/** A map, and a search for places. */

export { GetGoogleMap, type MapMarker } from './GetGoogleMap';
export { SearchPlaceGoglePlugin } from './SearchPlaceGoglePlugin';
export { type FoundPlace, searchPlace } from './searchPlace';
