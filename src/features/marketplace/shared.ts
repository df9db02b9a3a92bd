export { CustomMarketPlaceItem, LoadAds, OwnMarketPlaceItem } from './lists/CustomMarketPlaceItem';
export { adsOf, changeAd, loadAd } from './store';
