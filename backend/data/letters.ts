/*
 * Keeps the templates for letters and a list for the letters written, which starts empty. A
 * template makes its HTML on demand, in the language it is given, and leaves markers such as
 * [GROUP] and [DATE] in it as they are. Each call of `lettersSeed` returns new lists.
 */
import type { Language } from '../language';
import { type OwnText, textIn } from '../texts';

export interface LetterTemplate {
  id: number;
  /** The group that saved this template. Null for those that all groups can use. */
  group: number | null;
  name: OwnText;
  description: OwnText;
  /**
   * Null means that there is no text to begin with, as in the Blank template, so callers have to
   * expect it.
   */
  html: (lang: Language) => string | null;
}

/** A letter to a member of a group. */
export interface WrittenLetter {
  template: number;
  group: number;
  author: number;
  addressee: number;
  html: string;
}

const invitation = (lang: Language) => {
  // Some texts contain [USERNAME], so their translations have to carry that marker unchanged, too.
  const say = (text: OwnText) => textIn(lang, text);
  return `<table border="1" width="100%" cellpadding="8"><tbody>
<tr><td colspan="2" align="center" bgcolor="#f3e3c8"><h2>[GROUP]</h2></td></tr>
<tr><td>${say('Day')}</td><td>[DATE]</td></tr><tr><td>${say('Place')}</td><td>[PLACE]</td></tr>
</tbody></table>
<p>${say('Dear [USERNAME],')}</p>
<p>${say('we would be very glad to have you with us. Please come a little earlier, so that there is time for tea and for a look around before we begin.')} <b>${say('Friends and family are welcome, too.')}</b></p>
<ul><li>${say('Bring something to sit on.')}</li><li>${say('Tell us if you need a lift home.')}</li></ul>
<p style="text-align: right">${say('With kind regards,')}<br>[GROUP]</p>`;
};

const thanks = (lang: Language) => {
  const say = (text: OwnText) => textIn(lang, text);
  return `<p>${say('Dear [USERNAME],')}</p><p>${say('thank you for walking with us, in sun and in rain.')}</p><p>[GROUP], [DATE]</p>`;
};

export function lettersSeed() {
  const templates: LetterTemplate[] = [
    { id: 1, group: null, name: 'Invitation', description: 'To a meeting or a celebration', html: invitation },
    { id: 2, group: null, name: 'Blank', description: 'Write whatever you like', html: () => null },
    { id: 3, group: 6, name: 'Thank you', description: 'For a year of Sundays', html: thanks },
  ];
  return {
    templates,
    written: [] as WrittenLetter[],
    // Gives undefined for an unknown id, where the `find` of the jobs gives null.
    find: (id: unknown) => templates.find((template) => template.id === Number(id)),
  };
}
