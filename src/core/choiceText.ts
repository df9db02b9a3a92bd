import { label } from './LanguageLabels';

/** Some choices are sent in English whatever the member reads, as "Full Time". This is what they read. */
export const choiceText = (sent: string): string =>
  label(`app_str_choice_${sent.toLowerCase().replace(/\W+/g, '_')}`, sent);
