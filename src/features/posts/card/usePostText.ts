import { type RefObject, useEffect, useState } from 'react';
import { globals } from '@/core/globals';
import { settings } from '@/core/settings';
import { translate } from '@/core/translate';
import { whenNear } from './whenNear';

/** What texts are translated into. Readers of the regional language read Hindi, too. */
const ownLanguage = () => (globals.currentLangCode === 'zv' ? 'hi' : (globals.currentLangCode ?? 'hi'));

const SCRIPTS: Record<string, RegExp> = {
  en: /\p{Script=Latin}/u,
  hi: /\p{Script=Devanagari}/u,
  gu: /\p{Script=Gujarati}/u,
};

/** Whether a translation is to be expected: the text begins in another script. */
function isForeign(text: string): boolean {
  const letter = /\p{L}/u.exec(text)?.[0];
  return settings.translateUrl !== '' && letter !== undefined && !SCRIPTS[ownLanguage()]?.test(letter);
}

export interface PostText {
  /** In the member's language where it has been translated, unless the member wants the original. */
  shown: string;
  /** Whose words `shown` are; "awaited" until the translation has come, and nothing where there is none. */
  source?: 'author' | 'translation' | 'awaited';
  /** Changes between the original and its translation. */
  toggle: () => void;
}

/** What a post says. It is translated by itself when its card comes near the screen. */
export function usePostText(content: string, card: RefObject<Element | null>): PostText {
  /** The translation, or nothing for a text that needs none. */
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
  // An edited post has another text.
  if (answer.of !== content) return { shown: content, source: isForeign(content) ? 'awaited' : undefined, toggle };
  if (answer.text === '') return { shown: content, toggle };
  return wantsOriginal
    ? { shown: content, source: 'author', toggle }
    : { shown: answer.text, source: 'translation', toggle };
}
