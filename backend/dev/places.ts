/*
 * Answers two kinds of requests from one list of known places, which is put together once when the
 * module loads. A search gives up to five suggestions with their ids, and a second request with
 * such an id gives the postal code and coordinates. Both answers are JSON that tells success or
 * failure in its status field.
 */
import { allPlaces } from '../data/places';

/** Plays another provider's search for places: suggestions for a text, and the details of a suggestion. */

interface Known {
  /**
   * Made from the position in the list, so adding a sight shifts the ids of all places after it.
   */
  id: string;
  name: string;
  /** The larger area around the place. Empty for a country. */
  area: string;
  latitude: number;
  longitude: number;
  postalCode: string;
}

const SIGHTS: [name: string, area: string, latitude: number, longitude: number, postalCode: string][] = [
  ['Sabarmati Ashram', 'Ahmedabad, Gujarat, India', 23.0606, 72.5804, '380027'],
  ['Kankaria Lake', 'Maninagar, Ahmedabad, Gujarat, India', 23.0063, 72.6011, '380022'],
  ['Rani ki Vav', 'Patan, Gujarat, India', 23.8589, 72.1017, '384265'],
  ['Dilwara Temples', 'Mount Abu, Rajasthan, India', 24.6094, 72.723, '307501'],
  ['Hawa Mahal', 'Jaipur, Rajasthan, India', 26.9239, 75.8267, '302002'],
  ['Gateway of India', 'Colaba, Mumbai, Maharashtra, India', 18.922, 72.8347, '400001'],
  ['Times Square', 'New York, NY, USA', 40.758, -73.9855, '10036-6593'],
  ['India', '', 22.3511, 78.6677, ''],
];

/**
 * One entry for each city, so a district with several cities appears several times until districts
 * drops the repeats.
 */
const placesIn = allPlaces.map(({ district, state, country, latitude, longitude }) => ({
  name: district,
  area: `${state}, ${country}`,
  postalCode: '',
  latitude: Number(latitude),
  longitude: Number(longitude),
}));
/** The districts, each at the place of its first city. Those with the name of a city are left out. */
const districts = placesIn.filter(
  ({ name }, index) =>
    placesIn.findIndex((place) => place.name === name) === index && allPlaces.every(({ city }) => city !== name),
);

/**
 * The order decides which matches survive the limit of five: sights, then cities, then districts.
 * The eight sights get place-1 to place-8, and the first city place-9. The set keeps a name from
 * standing twice in an area when district and state are called the same.
 */
const known: Known[] = [
  ...SIGHTS.map(([name, area, latitude, longitude, postalCode]) => ({ name, area, latitude, longitude, postalCode })),
  ...allPlaces.map(({ city, district, state, country, pincode, latitude, longitude }) => ({
    name: city,
    area: [...new Set([district, state, country])].filter((part) => part !== city).join(', '),
    latitude: Number(latitude),
    longitude: Number(longitude),
    postalCode: pincode,
  })),
  ...districts,
].map((place, index) => ({ id: `place-${index + 1}`, ...place }));

/**
 * The header lets pages of other origins read the answer.
 */
const json = (body: unknown) => Response.json(body, { headers: { 'access-control-allow-origin': '*' } });

function suggest(input: string): unknown {
  const wanted = input.trim().toLowerCase();
  // Every name includes the empty text, so without the first case a blank search would suggest the
  // first five places. Only names are searched, not areas.
  const found = wanted === '' ? [] : known.filter(({ name }) => name.toLowerCase().includes(wanted)).slice(0, 5);
  return {
    status: found.length > 0 ? 'OK' : 'ZERO_RESULTS',
    predictions: found.map(({ id, name, area }) => ({
      place_id: id,
      description: [name, area].filter(Boolean).join(', '),
      structured_formatting: { main_text: name, ...(area && { secondary_text: area }) },
    })),
  };
}

function describe(id: string): unknown {
  const place = known.find((one) => one.id === id);
  if (!place) return { status: 'NOT_FOUND' };
  // American postal codes have a second half, which the provider sends apart.
  const [code = '', suffix] = place.postalCode.split('-');
  // '10036-6593' gives the code '10036' and the suffix '6593'. '380027' has no suffix, and the
  // filter below drops that part instead of sending it without a text.
  const parts = { locality: place.name, postal_code: code, postal_code_suffix: suffix };
  return {
    status: 'OK',
    result: {
      address_components: Object.entries(parts)
        .filter(([, text]) => text)
        .map(([type, text]) => ({ long_name: text, short_name: text, types: [type] })),
      geometry: { location: { lat: place.latitude, lng: place.longitude } },
    },
  };
}

export function places(request: Request): Response {
  const { pathname, searchParams } = new URL(request.url);
  // Any key will do, as long as there is one. The refusal is an ordinary 200 response, so a caller
  // has to look at the status in the body.
  if (!searchParams.get('key')) return json({ status: 'REQUEST_DENIED' });
  if (pathname.endsWith('/autocomplete/json')) return json(suggest(searchParams.get('input') ?? ''));
  if (pathname.endsWith('/details/json')) return json(describe(searchParams.get('placeid') ?? ''));
  return new Response(null, { status: 404 });
}
