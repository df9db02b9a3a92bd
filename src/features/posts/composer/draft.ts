import type { SuggestData } from '@/api/groupPage';
import type { Post } from '@/api/posts';
import type { ListEntry } from '@/components/ListSelection';
import { label } from '@/core/LanguageLabels';

export const MOST_PICTURES = 4;

/** A post as it is being written. */
export interface Draft {
  text: string;
  category: string;
  link: string;
  /** The designation in a group that it is meant for; everybody's id is empty. */
  privacy: ListEntry;
  /** Those on the back end by their addresses, new ones as files. */
  pictures: readonly (string | File)[];
  /** One at most. */
  documents: readonly (string | File)[];
  tagged: readonly SuggestData[];
}

const everybody = (id: string): ListEntry => ({ id, name: label('app_str_public1', 'Public') });

export function newDraft(text: string, pictures: readonly File[]): Draft {
  return { text, category: '', link: '', privacy: everybody(''), pictures, documents: [], tagged: [] };
}

export function draftOf(post: Post): Draft {
  const { content, category, external_link, group_post_privacy: privacy, images, documents, tag } = post;
  return {
    text: content,
    category,
    link: external_link,
    // What a designation is called is only known once the group's have come.
    privacy: ['', '0'].includes(privacy) ? everybody(privacy) : { id: privacy, name: '' },
    pictures: images.map(({ full_url }) => full_url),
    documents: documents.slice(0, 1).map(({ full_url }) => full_url),
    tagged: tag.map(({ user }) => user).filter(({ id }) => id !== ''),
  };
}

export const isEmpty = ({ text, link, pictures, documents }: Draft): boolean =>
  text.trim() === '' && link === '' && pictures.length === 0 && documents.length === 0;
