import { type Post, postRecord } from '@/api/posts';
import { json, list, looseFields, type Reader, record, textOf } from '@/core/record';
import type { Kind, ResultKind } from './kinds';

/** A business, place, person or category that was found. A category's id is its slug. */
export interface Entry {
  kind: Kind;
  id: string;
  name: string;
  picture: string;
  ownerName: string;
  address: string;
  categories: string;
}

export interface FoundPost {
  kind: 'post';
  id: string;
  post: Post;
}

export type Result = Entry | FoundPost;

/** One of several lists in a reply: a missing or unreadable one is null and spoils none of the others. */
function group<T>(item: Reader<T>): Reader<T[] | null> {
  return (value) => {
    try {
      return Array.isArray(value) ? list(item)(value) : null;
    } catch {
      return null;
    }
  };
}

const entryRecord = record({
  ...looseFields('id', 'name', 'business_logo_url', 'address', 'categories', 'category_slug', 'category_logo'),
  owners: group(record(looseFields('full_name'))),
});

function entryOf(kind: Kind): Reader<Entry> {
  return (value, at) => {
    const found = entryRecord(value, at);
    const isCategory = kind === 'category';
    return {
      kind,
      id: textOf(isCategory ? found.category_slug : found.id),
      name: textOf(found.name),
      picture: textOf(isCategory ? found.category_logo : found.business_logo_url),
      ownerName: textOf(found.owners?.[0]?.full_name),
      address: textOf(found.address),
      categories: textOf(found.categories),
    };
  };
}

const foundPost: Reader<FoundPost> = (value, at) => {
  const post = postRecord(value, at);
  return { kind: 'post', id: textOf(post.id), post };
};

export const resultOf = (kind: ResultKind): Reader<Result> => (kind === 'post' ? foundPost : entryOf(kind));

export const suggestions = record({
  businessList: group(entryOf('business')),
  placeList: group(entryOf('place')),
  personList: group(entryOf('person')),
  categoryList: group(entryOf('category')),
  /** Never shown, but a sign that a full search finds something. */
  searchTermList: group(json),
});
export type Suggestions = ReturnType<typeof suggestions>;

export const allResults = record({
  businessList: group(entryOf('business')),
  placeList: group(entryOf('place')),
  categoryList: group(entryOf('category')),
  person: group(entryOf('person')),
  posts: group(foundPost),
});
