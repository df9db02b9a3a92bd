import { label } from '@/core/LanguageLabels';

export const RESULT_KINDS = ['business', 'place', 'category', 'person', 'post'] as const;
export type ResultKind = (typeof RESULT_KINDS)[number];
/** The kinds of results that are entries of the directory: all but posts. */
export type Kind = Exclude<ResultKind, 'post'>;

export function isKind(kind: string | undefined): kind is Kind {
  return kind !== 'post' && RESULT_KINDS.some((one) => one === kind);
}

export const tabList = ['all', ...RESULT_KINDS] as const;
export type Tab = (typeof tabList)[number];

export function tabName(tab: Tab): string {
  const names: Record<Tab, string> = {
    all: label('app_str_all', 'All'),
    business: label('app_str_search_business', 'Business'),
    place: label('app_str_search_place', 'Place'),
    category: label('app_str_search_category', 'Category'),
    person: label('app_str_search_person', 'Person'),
    post: label('app_str_search_post', 'Post'),
  };
  return names[tab];
}

/** The end of a row that repeats a search in one kind: "in business". */
export function inKind(kind: Kind): string {
  const texts: Record<Kind, string> = {
    business: label('app_str_search_in_business', 'in business'),
    place: label('app_str_search_in_place', 'in place'),
    category: label('app_str_search_in_category', 'in category'),
    person: label('app_str_search_in_person', 'in person'),
  };
  return texts[kind];
}

/** The end of a row that offers all matches of one kind: "in businesses". */
export function inKinds(kind: Kind): string {
  const texts: Record<Kind, string> = {
    business: label('app_str_search_in_businesses', 'in businesses'),
    place: label('app_str_search_in_places', 'in places'),
    category: label('app_str_search_in_categories', 'in categories'),
    person: label('app_str_search_in_persons', 'in persons'),
  };
  return texts[kind];
}

/** Returns the hint for a search without results. */
export const otherWord = (): string => label('app_str_try_other_word', 'Try another word, or only a part of it');
