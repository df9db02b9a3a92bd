import { looseFields, type Read, record, rows, texts } from '@/core/record';
import { fixed, keys } from './keys';
import { get, olderRead, read, replyWith, wholeReply } from './operation';

/** One place that belongs to a pincode. */
export const locationData = record(
  looseFields('location_id', 'country_name', 'state', 'district', 'city', 'country_code', 'isSelected'),
);
export type LocationData = Read<typeof locationData>;
const areas = replyWith(rows(record(texts('id', 'state', 'district', 'city', 'pincode'))));

/** Everything that the address pickers choose from, to be kept on the device. */
export const getAddressMasterV2 = get('getAddressMaster', {}, { token: false, reply: wholeReply });
export const getLocationByPincode = read('getLocationByPincode', keys('pincode'), {
  token: false,
  reply: replyWith(rows(locationData)),
});
export const stateList = read('stateList', keys('countryName'), { token: false, reply: areas });
export const districtList = read('districtList', keys('stateName'), { token: false, reply: areas });
export const cityList = read('cityList', keys('stateName district'), { token: false, reply: areas });
const stateWithDistricts = record({ ...texts('state'), districts: rows(record(texts('district'))) });
export type StateWithDistricts = Read<typeof stateWithDistricts>;
export const stateDistrictList = read('stateDistrictList', {}, { reply: replyWith(rows(stateWithDistricts)) });

// Cities by what the member types
export const citySearch = read('cityList', keys('cityName'), { token: false, reply: areas });
const placeData = record({
  ...looseFields('id', 'countryCode', 'country', 'state', 'district', 'tehsil'),
  ...looseFields('city', 'pincode', 'latitude', 'longitude'),
});
/** A place of the location list; its `id` is the `location_id` of profiles. */
export type PlaceData = Read<typeof placeData>;
export const getCityListBySearch = read('getCityListBySearch', keys('searchText'), {
  reply: replyWith(rows(placeData)),
});
/** All cities. The back end wants one key for this, without a name or a value. */
export const getCityList = olderRead('/api/cityList', keys({ '': fixed('') }), { reply: areas });
