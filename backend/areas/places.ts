import { type Handlers, ok, refuse } from '../call';

/** A place of the back end's location list. */
export interface Place {
  id: number;
  countryCode: string;
  country: string;
  state: string;
  district: string;
  tehsil: string;
  city: string;
  pincode: string;
  latitude: string;
  longitude: string;
}

/** Real places, one district a line: its cities and localities with their pincodes and where they lie. */
const DISTRICTS = `
India +91 | Gujarat | Ahmedabad | Ahmedabad 380001 23.0225 72.5714 | Khadia 380001 23.0216 72.5937 | Lal Darwaja 380001 23.0260 72.5810 | Navrangpura 380009 23.0365 72.5611 | Maninagar 380008 22.9962 72.5996 | Sanand 382110 22.9922 72.3817
India +91 | Gujarat | Surat | Surat 395003 21.1959 72.8302 | Adajan 395009 21.1959 72.7933 | Bardoli 394601 21.1255 73.1122
India +91 | Gujarat | Rajkot | Rajkot 360001 22.3039 70.8022 | Gondal 360311 21.9619 70.7923
India +91 | Gujarat | Kachchh | Bhuj 370001 23.2420 69.6669 | Mandvi 370465 22.8331 69.3521 | Dhordo 370510 23.7966 69.5180
India +91 | Gujarat | Patan | Patan 384265 23.8493 72.1266 | Siddhpur 384151 23.9177 72.3730
India +91 | Rajasthan | Jaipur | Jaipur 302001 26.9196 75.7878 | Amber 302028 26.9855 75.8513
India +91 | Rajasthan | Sirohi | Sirohi 307001 24.8852 72.8579 | Mount Abu 307501 24.5926 72.7156 | Abu Road 307026 24.4798 72.7819
India +91 | Rajasthan | Udaipur | Udaipur 313001 24.5787 73.6863 | Gogunda 313705 24.7594 73.5300
India +91 | Maharashtra | Mumbai | Fort 400001 18.9345 72.8371 | Kalbadevi 400002 18.9490 72.8280 | Borivali 400092 19.2290 72.8570
India +91 | Maharashtra | Pune | Pune 411001 18.5204 73.8567 | Lonavala 410401 18.7546 73.4062
India +91 | Madhya Pradesh | Indore | Indore 452001 22.7196 75.8577 | Mhow 453441 22.5524 75.7565
India +91 | Karnataka | Bengaluru Urban | Bengaluru 560001 12.9763 77.6033 | Jayanagar 560041 12.9250 77.5938
Singapore +65 | Singapore | Central Region | Orchard 238801 1.3025 103.8346 | Rochor 188021 1.3010 103.8550
`;

export const allPlaces: Place[] = DISTRICTS.trim()
  .split('\n')
  .flatMap((line) => {
    const [origin = '', state = '', district = '', ...cities] = line.split(' | ');
    const [, country = '', countryCode = ''] = /^(.+) (\+\d+)$/.exec(origin) ?? [];
    return cities.map((entry) => {
      const [, city = '', pincode = '', latitude = '', longitude = ''] = /^(.+) (\d{6}) (\S+) (\S+)$/.exec(entry) ?? [];
      return { countryCode, country, state, district, tehsil: district, city, pincode, latitude, longitude };
    });
  })
  .map((place, index) => ({ id: index + 1, ...place }));

/** Countries of members who live abroad; of most of them the list has no places. */
const COUNTRIES = ['India', 'Singapore', 'United Arab Emirates', 'United Kingdom', 'United States'];

const same = (a: unknown, b: string) => String(a ?? '').toLowerCase() === b.toLowerCase();
const unique = (names: string[]) => [...new Set(names)];
const STATES = unique(allPlaces.map(({ state }) => state));
const DISTRICT_NAMES = unique(allPlaces.map(({ district }) => district));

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
  return text === '' ? [] : allPlaces.filter(({ city }) => city.toLowerCase().includes(text));
};

export const places: Handlers = {
  getAddressMasterV2: () => ok({ countries: COUNTRIES.map((name, index) => ({ id: index + 1, name })) }),
  getLocationByPincode({ values }) {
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
    return place ? ok(place) : refuse('This place is unknown');
  },
  stateList({ values }) {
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
