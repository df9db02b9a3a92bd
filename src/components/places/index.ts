/** Views that deal with places on the Earth. */

export { GetGoogleMap, type MapMarker } from './GetGoogleMap';
export { SearchPlaceGoglePlugin } from './SearchPlaceGoglePlugin';
export { type FoundPlace, searchPlace } from './searchPlace';
