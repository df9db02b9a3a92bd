/*
 * Answers requests about the extended view of places: its switches, its texts in other languages,
 * its videos and what lies nearby. Places come from the directory in the store, while the extra
 * sections come from a fixed table by the place's number. A place without such sections mostly
 * gets empty lists instead of a refusal. Nothing here changes the store.
 */
import { type Handlers, ok, type Received, refuse, said } from '../call';
import { directorySeed } from '../data/directory';
import { averageOf, categoryNames, distance, type Entity } from '../data/entities';
import { SECTIONS, type Video } from '../data/sections';
import { fileUrl, pictureUrl } from '../pictures';
import { type OwnText, textIn } from '../texts';

/**
 * The most entries that one list of neighbours can have.
 */
const NEIGHBOURS = 6;

/** The sections of the extended view, by the kind of place. Any other kind only has reviews. */
const SWITCHES: Record<string, string[]> = {
  Park: ['video', 'know_more', 'near_by', 'custom_component', 'rating'],
  Temple: ['video', 'know_more', 'near_by', 'custom_component', 'rating'],
  Library: ['video', 'know_more'],
};

/**
 * A number without an entry, or a value that isn't a number, gives an empty object. Callers can
 * therefore read a section without checking first.
 */
const sectionsOf = ({ values }: Received) => SECTIONS[Number(values.entity_id)] ?? {};

/**
 * Returns the language of a reply. Requests name English or the regional language: the latter means Gujarati if the app
 * is in Gujarati, otherwise Hindi.
 */
function languageOf({ values, lang }: Received) {
  // Anything but "english" counts as the regional language: "hindi" from an app in Gujarati gives
  // Gujarati texts.
  if (values.language === 'english') return 'english';
  return lang === 'gu' ? 'gujarati' : 'hindi';
}

/**
 * Makes a handler for one of the two sections of texts. A missing section gives an empty list.
 */
const texts = (key: 'knowMore' | 'custom') => (received: Received) =>
  ok(
    (sectionsOf(received)[key] ?? []).map((text, index) => {
      const [title, description] = text[languageOf(received)];
      // The reply repeats the language as the request named it, which can differ from the one that
      // the text was chosen by. The ids are just positions, counted from 1.
      const { entity_id, language } = received.values;
      return { id: index + 1, entity_id, language, title, description, created_at: null, updated_at: null };
    }),
  );

/**
 * The videos stay in one list for each entry of the table, because getVideoById takes the related
 * videos from the list in which it finds the wanted one.
 */
const allVideos = Object.values(SECTIONS).map(({ videos }) => videos ?? []);

const videoRecord = ({ origin }: Received, video: Video) => ({
  ...video,
  thumbnail_url: pictureUrl(origin, 'view', video.title),
});

/**
 * The average goes out as text with one decimal, so 4 becomes "4.0".
 */
const neighbourRecord = ({ origin, lang }: Received, entity: Entity) => ({
  id: entity.id,
  name: entity.name,
  business_slug: entity.business_slug,
  description: entity.short_description,
  avg_rating: averageOf(entity).toFixed(1),
  total_review: entity.reviews.length,
  entity_type: entity.type,
  categories: categoryNames(entity, lang),
  business_logo_url: fileUrl(origin, entity.logo),
});

export const handlers: Handlers = {
  getSubAssetTypeFields({ store, values }) {
    // The first place found in the category stands for all of them. Ids are compared as text, so a
    // number and its text match.
    const place = store
      .of(directorySeed)
      .others.find(({ categories }) => categories.some(({ id }) => String(id) === String(values.category_id)));
    // A person has no sections at all. An unknown kind, or a category without a place, leaves only
    // the reviews.
    const isOn = place?.type === 'person' ? [] : (SWITCHES[place?.categories[0]?.name ?? ''] ?? ['rating']);
    // The list for parks names all five sections and so supplies the keys. A library gets "1" for
    // video and know_more, and "0" for the other three.
    return ok(Object.fromEntries(SWITCHES.Park!.map((section) => [section, isOn.includes(section) ? '1' : '0'])));
  },

  getEntityInOtherLang(received) {
    const entity = received.store.of(directorySeed).find(received.values.entity_id);
    if (!entity) return refuse('This place is no longer there.');
    const language = languageOf(received);
    const own = [entity.descriptions, entity.short_description] as const;
    // Both texts are replaced together or not at all. English, or a language without a
    // translation, gives the place's own pair.
    const [description, short_description] =
      (language !== 'english' && sectionsOf(received).translated?.[language]) || own;
    return ok({ description, short_description });
  },

  getEntityKnowMore: texts('knowMore'),
  getEntityCustomDetails: texts('custom'),

  getEntityVideo(received) {
    // The default replaces only undefined. Videos set to null stay null and lead to the refusal
    // below, while a missing list counts as empty.
    const { videos = [] } = sectionsOf(received);
    return videos ? ok(videos.map((video) => videoRecord(received, video))) : refuse('The videos can’t be shown now.');
  },

  getVideoById(received) {
    const id = Number(received.values.id);
    const group = allVideos.find((videos) => videos.some((video) => video.id === id));
    if (!group) return refuse('This video is no longer there.');
    // The address comes after the spread, so it also replaces one that the video has itself.
    return ok({
      ...group.find((video) => video.id === id),
      video_url: `${received.origin}/files/video/sample.webm`,
      relatedVideos: group.filter((video) => video.id !== id).map((video) => videoRecord(received, video)),
    });
  },

  getEntityNearBy(received) {
    const { find, businesses, others } = received.store.of(directorySeed);
    const place = find(received.values.entity_id);
    if (!place || !sectionsOf(received).hasNeighbours) return ok([]);
    // toSorted makes a copy, so the directory keeps its order. Of ten shops, the six nearest
    // remain, with the nearest first.
    const group = (id: number, title: OwnText, entities: Entity[]) => ({
      id,
      title: textIn(received.lang, title),
      entities: entities
        .toSorted((a, b) => distance(place, a) - distance(place, b))
        .slice(0, NEIGHBOURS)
        .map((entity) => neighbourRecord(received, entity)),
    });
    // The place itself is left out of the first list, which it would otherwise lead with a
    // distance of nothing.
    return ok([
      group(
        1,
        'Places nearby',
        others.filter((one) => one.type === 'place' && one !== place),
      ),
      group(2, 'Shops nearby', businesses),
    ]);
  },

  // The suggestion isn't stored.
  suggestDescription: () => said('Thank you for your suggestion.'),
};
