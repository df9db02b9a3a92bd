import { ask } from '@/api/ask';
import { type AdDetails, type Advertisement, getAdsDetailById } from '@/api/marketplace';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { latestOf } from '@/core/latest';
import { Refresh } from '@/core/Refresh';

const ads = latestOf<AdDetails>();

/** Returns the newest values of an ad, which every card and page follows. */
export const useAd = ads.useOne;

/** Changes an ad wherever it is on view. */
export const changeAd = (id: string, changes: Partial<AdDetails>): void => ads.keep([{ ...changes, id }]);

/** Raised when the member has asked about an ad: the list of these ads then loads anew. */
export const interestsRefresh = new Refresh();

/**
 * Returns the ads of a list's reply: `adsOf(ask(getMyAdvertisement))`. A count of 0 means none, whatever came with it.
 */
export async function adsOf<Ad extends Advertisement>(
  reply: Promise<{ totalCount?: number; data: { ads: Ad[] } }>,
): Promise<Ad[]> {
  const asked = performance.now();
  const { totalCount, data } = await reply;
  if (totalCount === 0) return [];
  ads.keep(data.ads, asked);
  return data.ads;
}

export async function loadAd(id: string): Promise<AdDetails> {
  const asked = performance.now();
  const { data } = await ask(getAdsDetailById, { advertisement_id: id });
  ads.keep([data], asked);
  return data;
}

/** Loads an ad to change it. Throws if it has been closed meanwhile: nobody would see the changes. */
export async function loadOpenAd(id: string): Promise<AdDetails> {
  const ad = await loadAd(id);
  if (ad.is_closed) throw new Failure(label('app_str_ad_has_been_closed', 'This ad has been closed.'));
  return ad;
}

/** Returns what an ad can be for, by the codes that the back end knows. */
export const adKinds = () =>
  [
    ['0', label('app_str_marketplace_buy', 'Buy')],
    ['1', label('app_str_marketplace_sell', 'Sell')],
    ['2', label('app_str_marketplace_service', 'Service')],
  ] as const;
