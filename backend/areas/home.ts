/*
 * Answers the home page and the notice shown with it. The home page is put together from other
 * areas: breaking news, the directory and a strip of open ads, each reduced to what the strip
 * needs.
 */
import { type Handlers, ok } from '../call';
import { type Ad, adKinds, adsSeed } from '../data/ads';
import { pictureUrl } from '../pictures';
import { textIn } from '../texts';
import { homeDirectory } from './directory';
import { breakingNews } from './news';

/**
 * Caps the strip. Fewer open ads simply make it shorter.
 */
const ADS = 4;

/** Returns an ad as the home page shows it. */
const stripRecord = (origin: string, { id, name, description, address, pictures, kind }: Ad) => ({
  id,
  name,
  descriptions: description,
  address,
  advertisement_images: pictures[0] ? origin + pictures[0] : null,
  ads_type_text: kind === null ? null : adKinds[kind],
});

/**
 * The directory's fields are spread into the reply at the top level, so their names must differ
 * from breakingNews and marketPlaceAds: the later field wins.
 */
export const handlers: Handlers = {
  'API.homepage': (received) =>
    ok({
      breakingNews: breakingNews(received),
      ...homeDirectory(received),
      marketPlaceAds: received.store
        .of(adsSeed)
        .open()
        .slice(0, ADS)
        .map((ad) => stripRecord(received.origin, ad)),
    }),

  // The notice is the same for everybody apart from its language and the banner's address. Its
  // dates are only passed on; nothing here hides it outside them.
  getInstructions: ({ origin, lang }) =>
    ok({
      id: 1,
      application_id: 2,
      user_id: 1,
      button_name: textIn(lang, 'Spring fair: how to get there'),
      navigatetype: 'text',
      navigateto: textIn(
        lang,
        'The river ground has no parking on Sunday. Buses leave from the community hall every twenty minutes from half past eight; the last one back is at ten in the evening.',
      ),
      target_audience: 'all',
      start_date: '2026-01-01',
      end_date: '2030-12-31',
      status: 1,
      created_at: '2026-01-01T09:00:00.000000Z',
      updated_at: '2026-01-01T09:00:00.000000Z',
      full_url: null,
      banner_fullurl: pictureUrl(origin, 'view', 'Spring fair'),
    }),
};
