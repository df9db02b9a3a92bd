/*
 * Answers look-ups of countries, states, districts and cities from the list in allPlaces. The ids
 * of states and districts are their positions, plus one, in lists built once at load, so they
 * depend on the order of allPlaces. States, districts and countries are matched by their whole
 * name in any case, while a search matches part of a city's name.
 */
import { type Handlers, ok, refuse } from '../call';
import { allPlaces, type Place } from '../data/places';

/** Countries where members live. For most of them, the location list has no places. */
const COUNTRIES = ['India', 'Singapore', 'United Arab Emirates', 'United Kingdom', 'United States'];

const same = (a: unknown, b: string) => String(a ?? '').toLowerCase() === b.toLowerCase();
const unique = (names: string[]) => [...new Set(names)];
const STATES = unique(allPlaces.map(({ state }) => state));
const DISTRICT_NAMES = unique(allPlaces.map(({ district }) => district));

/**
 * The id is the position among all districts, so the numbers don't start again at 1 for each
 * state.
 */
const districtsOf = (state: unknown) =>
  unique(allPlaces.filter((place) => same(state, place.state)).map(({ district }) => district)).map((district) => ({
    id: DISTRICT_NAMES.indexOf(district) + 1,
    district,
  }));

const cityOf = ({ id, city, pincode }: Place) => ({ id, city, pincode });
const named = (search: unknown) => {
  const text = String(search ?? '')
    .trim()
    .toLowerCase();
  // Every name includes '', so without this case an empty search would return all places.
  return text === '' ? [] : allPlaces.filter(({ city }) => city.toLowerCase().includes(text));
};

export const handlers: Handlers = {
  getAddressMasterV2: () => ok({ countries: COUNTRIES.map((name, index) => ({ id: index + 1, name })) }),
  getLocationByPincode({ values }) {
    // Six to nine letters, digits or underscores pass. A code of this form that no place has gives
    // an empty list, not a refusal.
    if (!/^\w{6,9}$/.test(String(values.pincode))) return refuse('Please enter a valid pincode');
    const found = allPlaces.filter(({ pincode }) => pincode === values.pincode);
    return ok(
      found.map(({ id, country, state, district, city, countryCode }) => ({
        location_id: id,
        country_name: country,
        state,
        district,
        city,
        country_code: countryCode,
        isSelected: false,
      })),
    );
  },
  getLocationById({ values }) {
    const place = allPlaces.find(({ id }) => String(id) === String(values.location_id));
    return place ? ok(place) : refuse('This place is unknown.');
  },
  stateList({ values }) {
    // Without a country, all states are returned. Each keeps its id from STATES: the third state
    // there has id 3 even when it is the only one found.
    const found = allPlaces.filter(({ country }) => !values.countryName || same(values.countryName, country));
    return ok(unique(found.map(({ state }) => state)).map((state) => ({ id: STATES.indexOf(state) + 1, state })));
  },
  districtList: ({ values }) => ok(districtsOf(values.stateName)),
  cityList: ({ values }) =>
    ok(
      allPlaces
        .filter(({ state, district }) => same(values.stateName, state) && same(values.district, district))
        .map(cityOf),
    ),
  stateDistrictList: () => ok(STATES.map((state, index) => ({ id: index + 1, state, districts: districtsOf(state) }))),
  citySearch: ({ values }) => ok(named(values.cityName).map(cityOf)),
  'API.getCityList': () => ok(allPlaces.map(cityOf)),
  getCityListBySearch: ({ values }) => ok(named(values.searchText)),
};
