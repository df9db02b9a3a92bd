import { fixed, keys } from './keys';
import { get, olderPost, post } from './operation';

/** Everything that the address pickers choose from, to be kept on the device. */
export const getAddressMasterV2 = get('getAddressMaster', {}, { token: false });
export const getLocationByPincode = post('getLocationByPincode', keys('pincode'), { token: false });
export const stateList = post('stateList', keys('countryName'), { token: false });
export const districtList = post('districtList', keys('stateName'), { token: false });
export const cityList = post('cityList', keys('stateName district'), { token: false });
export const stateDistrictList = post('stateDistrictList');

// Cities by what the member types
export const citySearch = post('cityList', keys('cityName'), { token: false });
export const getCityListBySearch = post('getCityListBySearch', keys('searchText'));
/** All cities, asked for with one entry that has neither name nor value. */
export const getCityList = olderPost('/api/cityList', keys({ '': fixed('') }));
