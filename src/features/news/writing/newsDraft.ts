import type { NewsDetails } from '@/api/news';
import type { Told } from '@/components/useEdits';
import { plainText } from '@/core/plainText';
import { bit, namesIn } from '@/core/record';

export interface NewsDraft {
  /** Empty while the article is new. */
  id: string;
  headline: string;
  /** As HTML. */
  description: string;
  /** The address of a stored picture, or a new one as a file. Empty for none. */
  banner: string | File;
  /** The category's id. Empty for the first one that there is. */
  category: string;
  places: readonly string[];
  takesComments: boolean;
  isBreaking: boolean;
  isFeatured: boolean;
}

const newArticle: NewsDraft = {
  id: '',
  headline: '',
  description: '',
  banner: '',
  category: '',
  places: [],
  takesComments: true,
  isBreaking: false,
  isFeatured: false,
};

export function draftOf(article?: NewsDetails): NewsDraft {
  if (!article) return newArticle;
  const { id, name, description, business_logo_url, comment_allowed, news } = article;
  return {
    id,
    headline: name,
    description,
    banner: business_logo_url,
    category: news.category_id,
    places: namesIn(news.locations),
    takesComments: comment_allowed,
    isBreaking: news.is_breaking,
    isFeatured: news.is_featured,
  };
}

/** Returns the draft's part of what `createUpdateNews` sends. */
export const newsToSend = (draft: NewsDraft) => ({
  id: draft.id,
  title: draft.headline,
  description: draft.description,
  locations: draft.places,
  comment_allowed: bit(draft.takesComments),
  is_breaking: bit(draft.isBreaking),
  is_featured: bit(draft.isFeatured),
});

/** Returns a text without its HTML, but with the addresses of its links, and a sign for each picture. */
const readable = (html: string): string =>
  plainText(html.replace(/<a\b[^>]*?\bhref="([^"]*)"[^>]*>(.*?)<\/a>/gis, '$2 ($1)').replace(/<img\b[^>]*>/gi, '🖼'));

/** Returns the headline or the description. In its HTML, a new link or emphasis counts as a change, too. */
export const toldOf = ({ headline, description }: NewsDraft, [field]: readonly string[]): Told =>
  field === 'headline' ? headline : { text: readable(description), by: description };
