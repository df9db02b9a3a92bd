/*
 * Samples of the map and of the filter chip for the gallery. The first one joins search and map:
 * the button opens the search on the current stack, the chosen place goes into state, and the
 * map's centre follows from it.
 */
import { useState } from 'react';
import { useStack } from '@/navigation/hooks';
import { FilterChip } from '../FilterChip';
import { SocialButton } from '../SocialButton';
import { type FoundPlace, GetGoogleMap, SearchPlaceGoglePlugin, searchPlace } from '.';

const ahmedabad = { latitude: 23.0225, longitude: 72.5714 };
const markers = [
  { ...ahmedabad, id: '1', title: 'Patel Handlooms', snippet: 'Textiles' },
  { id: '2', latitude: 22.9922, longitude: 72.3817 },
];

export const gallery = {
  'GetGoogleMap around a found place': function Search() {
    const stack = useStack();
    const [place, setPlace] = useState<FoundPlace | null>(null);
    // A found place holds its coordinates as texts, while the map takes numbers. Ahmedabad is the
    // centre until a place is chosen.
    const centre = place ? { latitude: Number(place.lat), longitude: Number(place.lng) } : ahmedabad;
    return (
      <>
        <SocialButton text={place?.main_text ?? 'Search a place'} onClick={() => searchPlace(stack, setPlace)} />
        <div style={{ height: 300, marginTop: 16 }}>
          <GetGoogleMap {...centre} markers={markers} />
        </div>
      </>
    );
  },
  'GetGoogleMap with the own position and an area': () => (
    <div style={{ height: 300 }}>
      <GetGoogleMap
        {...ahmedabad}
        markers={markers}
        radius={10_000}
        ownPosition={{ latitude: 23.06, longitude: 72.62 }}
      />
    </div>
  ),
  'GetGoogleMap that fits its markers': () => (
    <div style={{ height: 200 }}>
      <GetGoogleMap {...ahmedabad} markers={markers} fitsMarkers />
    </div>
  ),
  // Removing the chip empties the state, and an empty text renders nothing, so the chip
  // disappears.
  FilterChip: function Filter() {
    const [state, setState] = useState('Madhya Pradesh');
    return state && <FilterChip value={state} onRemove={() => setState('')} />;
  },
};

export const pages = { SearchPlaceGoglePlugin };
