import { useEffect, useEffectEvent, useState } from 'react';
import { pauses } from '@/core/pauses';
import { type Loaded, useLoad } from './useLoad';

/** Calls `onPause` when the member stops typing for a moment, and at once for an empty text. Null: nobody is typing. */
export function useTypingPause(text: string | null, onPause: () => void): void {
  const pause = useEffectEvent(onPause);
  useEffect(() => {
    if (text === null) return;
    const timer = setTimeout(pause, text === '' ? 0 : pauses.typing);
    return () => clearTimeout(timer);
  }, [text]);
}

/** Returns the text once the member pauses while typing. If the text is empty, so is the result, at once. */
export function usePausedText(text: string): string {
  const [paused, setPaused] = useState('');
  useTypingPause(text, () => setPaused(text));
  return text === '' ? '' : paused;
}

export interface SearchText {
  /** The text in the field. */
  text: string;
  setText: (text: string) => void;
  /** What is to be looked up: the text after a pause in the typing; empty while it is too short. */
  question: string;
}

/** The text of a search field. Emptying the field ends the search at once. */
export function useSearchText(shortest = 1): SearchText {
  const [text, setText] = useState('');
  const question = usePausedText(text.trim().length < shortest ? '' : text.trim());
  return { text, setText, question };
}

export interface Search<T> extends SearchText {
  /** The results for the latest question. Without a question, there are none, and nothing is asked for. */
  found: Loaded<T | null>;
}

/** A search field and its results. For results that come page by page, use `useSearchText` and `usePagedList`. */
export function useSearch<T>(find: (question: string) => Promise<T>, shortest = 1): Search<T> {
  const search = useSearchText(shortest);
  const found = useLoad(search.question, async () => (search.question === '' ? null : find(search.question)));
  return { ...search, found };
}
