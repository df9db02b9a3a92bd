/*
 * Looks up the banner of the chosen type and returns its translated text or, if it has none, the
 * full address of its picture, and refuses if that type has no banner.
 */
import { type Handlers, ok, refuse } from '../call';
import { banners, chosenBannerSeed } from '../data/banners';
import { textIn } from '../texts';

export const handlers: Handlers = {
  getBrandingData({ store, origin, lang }) {
    const { type } = store.of(chosenBannerSeed);
    const banner = banners[type];
    if (!banner) return refuse('There is no banner today.');
    const { text, path, thumbnail, business_id } = banner;
    return ok({
      type,
      name: text ? textIn(lang, text) : origin + path,
      thumbnail: thumbnail ? origin + thumbnail : null,
      business_id,
    });
  },
};
