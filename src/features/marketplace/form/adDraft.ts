import { ask } from '@/api/ask';
import { isSameText } from '@/api/isSameText';
import { type AdDetails, addOrUpdateAds, editExtstingAd, getMainCategory, uploadAdImages } from '@/api/marketplace';
import { HasArrivedBefore } from '@/api/sendChange';
import { isOffline } from '@/api/transport';
import type { ListEntry } from '@/components/ListSelection';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import type { Observable } from '@/core/observable';
import type { Read } from '@/core/record';
import { loadAd } from '../store';

/** An ad while it is being written. */
export interface AdDraft {
  /** Empty until the back end has it. */
  id: string;
  name: string;
  ads_type: string;
  descriptions: string;
  parent_category_id: string;
  /** The name of a city that was searched for, or the id of one from the list: the back end takes either. */
  city: string;
  city_name: string;
  price: string;
  address: string;
  video_link: readonly string[];
  /** Stored pictures by their addresses, new ones as files. */
  pictures: readonly (string | File)[];
}

export const newAd: AdDraft = {
  id: '',
  name: '',
  ads_type: '0',
  descriptions: '',
  parent_category_id: '',
  city: '',
  city_name: '',
  price: '',
  address: '',
  video_link: [],
  pictures: [],
};

export const draftOf = (ad: AdDetails): AdDraft => ({
  id: ad.id,
  name: ad.name,
  ads_type: ad.ads_type,
  descriptions: ad.descriptions,
  parent_category_id: ad.parent_category_ids,
  city: ad.city,
  city_name: ad.city_name,
  price: ad.price,
  address: ad.address,
  video_link: ad.advertisement_videos,
  pictures: ad.advertisement_images,
});

/** Returns what members read of the city, the price or the description. */
export const toldOf = ({ city_name, price, descriptions }: AdDraft, [first]: readonly string[]): string =>
  first === 'city' ? city_name : first === 'price' ? price : descriptions;

/** Whether leaving would lose anything. What the ad is for doesn't count: that is chosen again in no time. */
export const isBegun = ({ ads_type, ...rest }: AdDraft): boolean =>
  Object.values(rest).some((content) => content.length > 0);

export async function loadMainCategories(): Promise<ListEntry[]> {
  const { data } = await ask(getMainCategory);
  return data.map(({ category_id, name }) => ({ id: category_id, name }));
}

const adToSend = ({ id, city_name, pictures, video_link, ...ad }: AdDraft) => ({ ...ad, video_link: [...video_link] });

const withoutPhotosText = () =>
  label(
    'app_str_ad_saved_without_photos',
    'Your ad has been saved, but not its photos. Press “Submit” to send them again.',
  );

/** The names under which each new ad was sent without success, by the draft. */
const triedNames = new WeakMap<Observable<AdDraft>, string[]>();

/**
 * Makes an ad, then saves its pictures. If the pictures fail, or an earlier try has arrived after all, the draft has
 * the ad's id: the ad is then changed instead of making another.
 */
export async function makeAd(draft: Observable<AdDraft>, pictures: readonly File[]): Promise<void> {
  const setId = (id: string) => draft.set({ ...draft.value, id });
  if (draft.value.id === '') {
    const names = triedNames.get(draft) ?? [];
    try {
      setId((await ask(addOrUpdateAds, adToSend(draft.value))).data.id);
      return await savePictures(draft.value.id, pictures).catch((failure) => {
        throw isOffline(failure) ? new Failure(withoutPhotosText(), { cause: failure }) : failure;
      });
    } catch (failure) {
      triedNames.set(draft, [...names, draft.value.name]);
      const id = failure instanceof HasArrivedBefore && (await idAmong(names, failure.reply));
      if (!id) throw failure;
      setId(id);
    }
  }
  return saveAd(draft.value, pictures);
}

/**
 * Returns the id of the ad that has arrived, if it has one of the names. Otherwise it may be another one, which the
 * member left unfinished.
 */
async function idAmong(names: readonly string[], reply: unknown): Promise<string | undefined> {
  const { id } = (reply as Read<typeof addOrUpdateAds.reply>).data;
  const ad = await loadAd(id).catch(() => undefined);
  return ad && names.some((tried) => isSameText(ad.name, tried)) ? id : undefined;
}

/** Saves changes to an ad. The pictures take the place of those that it had; without any given, these stay. */
export async function saveAd(ad: AdDraft, pictures?: readonly File[]): Promise<void> {
  await ask(editExtstingAd, { ...adToSend(ad), id: Number(ad.id) });
  await (pictures ? savePictures(ad.id, pictures) : refresh(ad.id));
}

/**
 * Loads an ad anew after a save, so that all lists show its new values. If that fails, the ad is saved all the same.
 */
const refresh = (id: string) => loadAd(id).catch(() => {});

async function savePictures(advertisement_id: string, image_name: readonly File[]): Promise<void> {
  try {
    await ask(uploadAdImages, { advertisement_id, image_name });
  } catch (failure) {
    void refresh(advertisement_id);
    throw failure;
  }
  await refresh(advertisement_id);
}
