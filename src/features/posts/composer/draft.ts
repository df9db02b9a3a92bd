import type { SuggestData } from '@/api/groupPage';
import type { Post } from '@/api/posts';

export const MOST_PICTURES = 4;

/** A post as it is being written. */
export interface Draft {
  text: string;
  category: string;
  link: string;
  /** The designation that the readers in a group must have, by its id; empty or "0" for everybody. */
  privacy: string;
  /** Stored pictures by their addresses, and new ones as files. */
  pictures: readonly (string | File)[];
  /** One document at most, stored or new as the pictures. */
  documents: readonly (string | File)[];
  tagged: readonly SuggestData[];
}

export function newDraft(text: string, pictures: readonly File[]): Draft {
  return { text, category: '', link: '', privacy: '', pictures, documents: [], tagged: [] };
}

export function draftOf(post: Post): Draft {
  const { content, category, external_link, group_post_privacy, images, documents, tag } = post;
  return {
    text: content,
    category,
    link: external_link,
    privacy: group_post_privacy,
    pictures: images.map(({ full_url }) => full_url),
    documents: documents.slice(0, 1).map(({ full_url }) => full_url),
    tagged: tag.flatMap(({ user: { id, name, profile_pic, profile_url } }) =>
      id === '' ? [] : { id, name, profile_pic, profile_url },
    ),
  };
}

export const isEmpty = ({ text, link, pictures, documents }: Draft): boolean =>
  text.trim() === '' && link === '' && pictures.length === 0 && documents.length === 0;
