import type { FoundEntry } from '@/api/directory';
import type { Post } from '@/api/posts';
import { textOf } from '@/core/record';
import type { Kind } from './kinds';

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

export const toEntry =
  (kind: Kind) =>
  (found: FoundEntry): Entry => {
    const { name, address, categories, owners } = found;
    const isCategory = kind === 'category';
    return {
      kind,
      name,
      address,
      categories,
      id: isCategory ? found.category_slug : found.id,
      picture: isCategory ? found.category_logo : found.business_logo_url,
      ownerName: owners[0]?.full_name ?? '',
    };
  };

export const toFoundPost = (post: Post): FoundPost => ({ kind: 'post', id: textOf(post.id), post });
