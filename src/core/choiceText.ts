import { label } from './LanguageLabels';

/** Translates a choice that is always sent in English, as "Full Time". */
export const choiceText = (sent: string): string =>
  label(`app_str_choice_${sent.toLowerCase().replace(/\W+/g, '_')}`, sent);
