import { ask, Refused } from '@/api/ask';
import type { Arguments } from '@/api/keys';
import { type AdDetails, addOrUpdateAds, editExtstingAd, getMainCategory, uploadAdImages } from '@/api/marketplace';
import type { ListEntry } from '@/components/ListSelection';
import type { Observable } from '@/core/observable';
import { loadAd } from '../store';

/** An ad while it is being written. */
export interface AdDraft {
  /** Empty until the back end has it. */
  id: string;
  name: string;
  ads_type: string;
  descriptions: string;
  parent_category_id: string;
  /** What the back end gets: the name of a city that was searched for, the id of one from the list. */
  city: string;
  city_name: string;
  price: string;
  address: string;
  video_link: readonly string[];
  /** Stored ones by their addresses. */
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

/** Whether leaving would lose anything: what an ad is for is chosen again in no time. */
export const isBegun = ({ ads_type, ...rest }: AdDraft): boolean =>
  Object.values(rest).some((content) => content.length > 0);

export async function loadMainCategories(): Promise<ListEntry[]> {
  const { data } = await ask(getMainCategory);
  return data.map(({ category_id, name }) => ({ id: category_id, name }));
}

type NewAd = Arguments<typeof addOrUpdateAds.keys>;
/** What was sent of a draft without an answer: the ad may be there. */
const unanswered = new WeakMap<Observable<AdDraft>, NewAd>();

/** Words may have been changed since. Repeated as it was, the try finds its ad, or makes it now. */
async function finishLastTry(draft: Observable<AdDraft>): Promise<void> {
  const sent = unanswered.get(draft);
  if (!sent) return;
  const reply = await ask(addOrUpdateAds, sent).catch((failure) => {
    if (failure instanceof Refused) return null;
    throw failure;
  });
  unanswered.delete(draft);
  if (reply) draft.set({ ...draft.value, id: reply.data.id });
}

function makeAd(draft: Observable<AdDraft>, ad: NewAd) {
  return ask(addOrUpdateAds, ad).catch((failure) => {
    if (!(failure instanceof Refused)) unanswered.set(draft, ad);
    throw failure;
  });
}

/**
 * Saves the ad, then its pictures. Where those fail, the draft knows the ad by then, and the next try changes it
 * instead of making another.
 */
export async function saveAd(draft: Observable<AdDraft>, image_name: readonly File[]): Promise<void> {
  await finishLastTry(draft);
  const { id, city_name, pictures, video_link, ...ad } = draft.value;
  const sent = { ...ad, video_link: [...video_link] };
  const { data } = await (id === '' ? makeAd(draft, sent) : ask(editExtstingAd, { ...sent, id: Number(id) }));
  draft.set({ ...draft.value, id: data.id });
  // The ad is saved, whether or not this brings it back to the lists.
  const refresh = () => loadAd(data.id).catch(() => {});
  try {
    await ask(uploadAdImages, { advertisement_id: data.id, image_name });
  } catch (failure) {
    void refresh();
    throw failure;
  }
  await refresh();
}
