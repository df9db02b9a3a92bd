import { ask } from '@/api/ask';
import { type BusinessDataList, getBusinessDetails, getBusinessDetailsFromSlug } from '@/api/businesses';
import { getEntityInOtherLang } from '@/api/entities';
import { LanguageLabels, label } from '@/core/LanguageLabels';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';

/** A place or a person, or a business that is shown in the same way. */
export interface Entity {
  id: string;
  name: string;
  /** The name of the language in which its texts are asked for. */
  language: string;
  /** HTML in that language, or in the record's own where there is no translation. */
  description: string;
  shortDescription: string;
  record: BusinessDataList;
  /**
   * The member's suggestion for the page as far as it is typed. It is there again when the dialog is opened once more.
   */
  suggestion: { text: string };
}

/** The back end's names for languages, by their codes. Members with any other language get Hindi. */
const LANGUAGES: Partial<Record<string, string>> = { en: 'english', gu: 'merulandi', zv: 'merulandi' };
const HINDI = 'हिंदी';

async function fetchRecord(entityId: string, isDeepLink: boolean): Promise<BusinessDataList> {
  const { data } = isDeepLink
    ? await ask(getBusinessDetailsFromSlug, { business_slug: entityId, reference_by: '' })
    : await ask(getBusinessDetails, { business_id: entityId });
  return data;
}

/** Loads an entity together with its texts in the member's language, so that none changes while it is read. */
export async function loadEntity(entityId: string, isDeepLink: boolean): Promise<Entity> {
  const code = await Pref.getString(Pref.currentAppLanguage);
  await LanguageLabels.setGlobalExtendedLanguageLabels(code);
  const language = LANGUAGES[code] ?? HINDI;
  const record = await fetchRecord(entityId, isDeepLink);
  const id = textOf(record.id);
  const translated = await ask(getEntityInOtherLang, { entity_id: id, language }).catch(() => null);
  return {
    id,
    name: textOf(record.name),
    language,
    description: translated?.data.description || textOf(record.descriptions),
    shortDescription: translated?.data.short_description || textOf(record.short_description),
    record,
    suggestion: { text: '' },
  };
}

/** Returns a heading in the language of the entity's texts. */
export const heading = (key: string, text: string): string =>
  LanguageLabels.getSpecificLanguage(key) || label(key, text);
