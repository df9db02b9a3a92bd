/*
 * Declares the requests for the dashboard, the categories, the lists and searches of businesses,
 * and the places from state down to city. Many of them are `open`, which means that a login token
 * isn't just needless but counts as a fault.
 */
import { get, mobile, older, open, openMobile, post } from './notation';

/**
 * Three operations use the path `cityList`: one sends a state and district, one a city name, and
 * `getCityList` a key without a name whose value is empty. In `getNearByBusinesses`, `page#` must
 * be a number while `radius=25` is the text "25". `city?` and `state?` may be left out of the
 * premium list, but not of the other calls.
 */
export const protocol = [
  // The dashboard
  older.post('homepage', 'homepage'),
  post('getInstructions', 'instructions'),
  get('getBrandingData', 'getBrandingData', '', open),

  // Categories
  get('getMainCategory', 'getMainCategory', 'isSubCategory=true|false', open),
  post('getSubCategory', 'getSubCategory', 'category_slug', open),
  post('getCategory', 'getCategory', 'key=surveyCategory|document_category'),

  // Businesses
  post(
    'getBusinessListing',
    'getBusinessListing',
    'category_id page sortBy=relevance|popular|nearMe|AtoZ|ZtoA latitude= longitude= all',
    mobile,
  ),
  post('getRecentlyAddedBusinessListing', 'getRecentlyAddedBusinessListing', 'page', openMobile),
  get('getPremiumBusinesses', 'getPremiumBusinesses', 'page filterbystate city? state?', openMobile),
  post(
    'getNearByBusinesses',
    'getNearByBusinesses',
    'page# sortBy=nearMe latitude longitude radius=25 groupId city state',
    openMobile,
  ),
  older.post('searchAutocomplete', 'searchAutocomplete', 'searchText'),
  older.post('searchBusinesses', 'searchBusinesses', 'searchText limit=10 sortBy=nearMe resultType page city state'),

  // Places
  get('getAddressMasterV2', 'getAddressMaster', '', open),
  post('getLocationByPincode', 'getLocationByPincode', 'pincode', open),
  post('stateList', 'stateList', 'countryName', open),
  post('districtList', 'districtList', 'stateName', open),
  post('cityList', 'cityList', 'stateName district', open),
  post('citySearch', 'cityList', 'cityName', open),
  post('getCityListBySearch', 'getCityListBySearch', 'searchText'),
  post('stateDistrictList', 'stateDistrictList'),
  older.post('getCityList', 'cityList', "''="),
];
