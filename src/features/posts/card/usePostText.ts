import { type RefObject, useEffect, useState } from 'react';
import { globals } from '@/core/globals';
import { settings } from '@/core/settings';
import { translate } from '@/core/translate';
import { whenNear } from './whenNear';

/** The language that texts are translated into: the regional one is read by those who read Hindi. */
const ownLanguage = () => (globals.currentLangCode === 'zv' ? 'hi' : (globals.currentLangCode ?? 'hi'));

const SCRIPTS: Record<string, RegExp> = {
  en: /\p{Script=Latin}/u,
  hi: /\p{Script=Devanagari}/u,
  gu: /\p{Script=Gujarati}/u,
};

/** Whether the text surely needs a translation, so that its place can be kept. */
function isForeign(text: string): boolean {
  const letter = /\p{L}/u.exec(text)?.[0];
  return settings.translateUrl !== '' && letter !== undefined && !SCRIPTS[ownLanguage()]?.test(letter);
}

export interface PostText {
  /** The text to show, in the member's language where it has been translated. */
  shown: string;
  /** Whether `shown` is a translation; undefined while there is none. */
  isTranslated?: boolean;
  awaitsTranslation: boolean;
  toggle: () => void;
}

/** What a post says. It is translated by itself once its card comes near the screen. */
export function usePostText(content: string, card: RefObject<Element | null>): PostText {
  const [translation, setTranslation] = useState({ of: '', text: '' });
  const [wantsOriginal, setWantsOriginal] = useState(false);

  useEffect(() => {
    if (content === '') return;
    return whenNear(card.current!, async () => {
      const answer = await translate(content, ownLanguage());
      if (answer && answer.source !== 'auto') setTranslation({ of: content, text: answer.text });
    });
  }, [content, card]);

  // An edited post has another text.
  const isKnown = content !== '' && translation.of === content;
  return {
    shown: isKnown && !wantsOriginal ? translation.text : content,
    isTranslated: isKnown ? !wantsOriginal : undefined,
    awaitsTranslation: !isKnown && isForeign(content),
    toggle: () => setWantsOriginal(!wantsOriginal),
  };
}
