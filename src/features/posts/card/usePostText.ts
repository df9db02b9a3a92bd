import { type RefObject, useEffect, useState } from 'react';
import { globals } from '@/core/globals';
import { settings } from '@/core/settings';
import { translate } from '@/core/translate';
import { whenNear } from './whenNear';

/** Returns the language that texts are translated into. Readers of the regional language get Hindi. */
const ownLanguage = () => (globals.currentLangCode === 'zv' ? 'hi' : (globals.currentLangCode ?? 'hi'));

const SCRIPTS: Record<string, RegExp> = {
  en: /\p{Script=Latin}/u,
  hi: /\p{Script=Devanagari}/u,
  gu: /\p{Script=Gujarati}/u,
};

/** Whether the text will probably be translated: it begins in the script of another language. */
function isForeign(text: string): boolean {
  const letter = /\p{L}/u.exec(text)?.[0];
  return settings.translateUrl !== '' && letter !== undefined && !SCRIPTS[ownLanguage()]?.test(letter);
}

export interface PostText {
  /** The text to show: the translation if there is one, unless the member wants the original. */
  shown: string;
  /** Whose words `shown` are. "awaited" until the translation has come; undefined if there is none. */
  source?: 'author' | 'translation' | 'awaited';
  /** Changes between the original and its translation. */
  toggle: () => void;
}

/** Returns the text of a post, and translates it as soon as its card is near the screen. */
export function usePostText(content: string, card: RefObject<Element | null>): PostText {
  /** The translation of the text `of`. Empty if that needs none. */
  const [answer, setAnswer] = useState({ of: '', text: '' });
  const [wantsOriginal, setWantsOriginal] = useState(false);

  useEffect(() => {
    if (content === '') return;
    return whenNear(card.current!, async () => {
      const translation = await translate(content, ownLanguage());
      if (translation) setAnswer({ of: content, text: translation.source === 'auto' ? '' : translation.text });
    });
  }, [content, card]);

  const toggle = () => setWantsOriginal(!wantsOriginal);
  // After an edit, the translation belongs to the old text.
  if (answer.of !== content) return { shown: content, source: isForeign(content) ? 'awaited' : undefined, toggle };
  if (answer.text === '') return { shown: content, toggle };
  return wantsOriginal
    ? { shown: content, source: 'author', toggle }
    : { shown: answer.text, source: 'translation', toggle };
}
