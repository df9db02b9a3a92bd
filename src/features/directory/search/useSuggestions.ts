import { useCallback, useEffect, useState } from 'react';
import { failureText } from '@/core/failures';
import { MyApp } from '@/core/MyApp';
import type { Suggestions } from './entries';
import { loadSuggestions } from './requests';

/** A search starts after this many milliseconds without a further key, and needs this many characters. */
export const PAUSE = 1000;
export const SHORTEST = 3;

interface Search {
  text: string;
  /** What matches that very text; null until it has come. */
  searchData: Suggestions | null;
  isLoading: boolean;
  /** Whether anything was asked for since the field was last empty. */
  hasAsked: boolean;
}

const empty: Search = { text: '', searchData: null, isLoading: false, hasAsked: false };

/** The text of the search field, and what the directory suggests for it. */
export function useSuggestions(): [Search, setText: (text: string) => void] {
  const [search, setSearch] = useState(empty);
  const { text } = search;

  useEffect(() => {
    if (text.length < SHORTEST) return;
    let isWanted = true;
    const settle = (searchData: Suggestions | null) =>
      isWanted && setSearch((before) => ({ ...before, searchData, isLoading: false }));
    const timer = setTimeout(() => {
      setSearch((before) => ({ ...before, isLoading: true, hasAsked: true }));
      loadSuggestions(text).then(settle, (error: unknown) => {
        if (isWanted) MyApp.showSnackBar(failureText(error));
        settle(null);
      });
    }, PAUSE);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [text]);

  const setText = useCallback(
    (typed: string) =>
      setSearch((before) => {
        if (typed === before.text) return before;
        return { ...empty, text: typed, hasAsked: before.hasAsked && typed !== '' };
      }),
    [],
  );
  return [search, setText];
}
