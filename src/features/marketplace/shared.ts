export { CustomMarketPlaceItem, LoadAds, OwnMarketPlaceItem } from './lists/CustomMarketPlaceItem';
export { adKinds, adsOf, changeAd, loadAd, useAd } from './store';
