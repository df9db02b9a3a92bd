import { type Handlers, ok, refuse } from '../call';
import { banners, chosenBannerSeed } from '../data/banners';

export const handlers: Handlers = {
  getBrandingData({ store, origin }) {
    const { type } = store.of(chosenBannerSeed);
    const banner = banners[type];
    if (!banner) return refuse('There is no banner today.');
    const { name, thumbnail, business_id } = banner;
    return ok({
      type,
      name: name.startsWith('/') ? origin + name : name,
      thumbnail: thumbnail ? origin + thumbnail : null,
      business_id,
    });
  },
};
