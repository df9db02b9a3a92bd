import { type ReactNode, useRef, useState } from 'react';
import type { NewsArticle } from '@/api/news';
import { NewsListUi } from './NewsListUi';

/** Gives the function that draws a list's rows. It stays the same, so that rows at hand aren't drawn again. */
export function useArticleRows(articles: readonly NewsArticle[]): (article: NewsArticle) => ReactNode {
  const latest = useRef(articles);
  latest.current = articles;
  const [draw] = useState(() => (article: NewsArticle) => (
    <NewsListUi article={article} among={() => latest.current} />
  ));
  return draw;
}
