import { API } from '@/api/API';
import { searchAutocomplete, searchBusinesses } from '@/api/directory';
import { replyWith, succeeded } from '@/api/operation';
import type { Page } from '@/components/usePagedList';
import { Failure } from '@/core/failures';
import { type Loose, list, optional, textOf } from '@/core/record';
import { allResults, type Result, resultOf, type Suggestions, suggestions } from './entries';
import type { ResultKind, Tab } from './kinds';

export interface Question {
  query: string;
  city: string;
  state: string;
}

/** The entries of one kind among all results. */
export interface Section {
  kind: ResultKind;
  results: Result[];
}

const PAGE_SIZE = 10;

function accepted<T>(reply: { status: Loose; message: Loose; data: T }): T {
  if (!succeeded(reply)) throw new Failure(textOf(reply.message));
  return reply.data;
}

export async function loadSuggestions(searchText: string): Promise<Suggestions | null> {
  return accepted(await API.send({ ...searchAutocomplete, reply: replyWith(optional(suggestions)) }, { searchText }));
}

const wireOf = ({ query, city, state }: Question, resultType: Tab, page: number) => ({
  searchText: query,
  resultType,
  page: String(page),
  city,
  state,
});

/** The first entries of every kind that has any. */
export async function loadSections(question: Question): Promise<Page<Section>> {
  const operation = { ...searchBusinesses, reply: replyWith(optional(allResults)) };
  const found = accepted(await API.send(operation, wireOf(question, 'all', 1)));
  const sections: [ResultKind, Result[] | null | undefined][] = [
    ['business', found?.businessList],
    ['place', found?.placeList],
    ['category', found?.categoryList],
    ['person', found?.person],
    ['post', found?.posts],
  ];
  const items = sections.map(([kind, results]) => ({ kind, results: results ?? [] }));
  return { items: items.filter(({ results }) => results.length > 0), more: false };
}

export async function loadResults(question: Question, kind: ResultKind, page: number): Promise<Page<Result>> {
  const operation = { ...searchBusinesses, reply: replyWith(list(resultOf(kind))) };
  const items = accepted(await API.send(operation, wireOf(question, kind, page)));
  return { items, more: items.length >= PAGE_SIZE };
}
