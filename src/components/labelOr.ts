import { label } from '@/core/LanguageLabels';

/** The text behind a label key, or the given text itself where it is no key. */
export const labelOr = (text: string): string => label(text) || text;
