import { type ReactNode, useRef, useState } from 'react';
import type { NewsArticle } from '@/api/news';
import { NewsListUi } from './NewsListUi';

/**
 * Returns the function that draws a list's rows. It is always the same one, so that rows on view aren't drawn again.
 */
export function useArticleRows(articles: readonly NewsArticle[]): (article: NewsArticle) => ReactNode {
  const latest = useRef(articles);
  latest.current = articles;
  const [draw] = useState(() => (article: NewsArticle) => (
    <NewsListUi article={article} among={() => latest.current} />
  ));
  return draw;
}
