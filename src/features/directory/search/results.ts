import { ask } from '@/api/ask';
import { searchBusinesses, searchReplies } from '@/api/directory';
import { keepPosts } from '@/api/posts';
import type { Page } from '@/components/usePagedList';
import type { Read } from '@/core/record';
import type { BusinessFilter } from '../BusinessFilter';
import { type Result, toEntry, toFoundPost } from './entries';
import type { ResultKind, Tab } from './kinds';

export interface Question extends BusinessFilter {
  query: string;
}

/** The entries of one kind among all results. */
export interface Section {
  kind: ResultKind;
  results: Result[];
}

const PAGE_SIZE = 10;

const wireOf = ({ query, city, state }: Question, resultType: Tab, page = 1) => ({
  searchText: query,
  resultType,
  city,
  state,
  page: String(page),
});

/** Loads the first results of every kind that has any. */
export async function loadSections(question: Question): Promise<Section[]> {
  const operation = {
    ...searchBusinesses,
    reply: searchReplies.all,
    keep: ({ data }: Read<typeof searchReplies.all>, asked: number) => keepPosts({ data: data.posts }, asked),
  };
  const { data } = await ask(operation, wireOf(question, 'all'));
  const sections: Section[] = [
    { kind: 'business', results: data.businessList.map(toEntry('business')) },
    { kind: 'place', results: data.placeList.map(toEntry('place')) },
    { kind: 'category', results: data.categoryList.map(toEntry('category')) },
    { kind: 'person', results: data.person.map(toEntry('person')) },
    { kind: 'post', results: data.posts.map(toFoundPost) },
  ];
  return sections.filter(({ results }) => results.length > 0);
}

export async function loadResults(question: Question, kind: ResultKind, page: number): Promise<Page<Result>> {
  const wire = wireOf(question, kind, page);
  const items =
    kind === 'post'
      ? (await ask({ ...searchBusinesses, reply: searchReplies.posts, keep: keepPosts }, wire)).data.map(toFoundPost)
      : (await ask({ ...searchBusinesses, reply: searchReplies.entries }, wire)).data.map(toEntry(kind));
  return { items, more: items.length >= PAGE_SIZE };
}
