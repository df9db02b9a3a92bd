/*
 * Lists related articles under a heading, or draws nothing when there are none, so that the
 * heading never stands alone.
 */
import type { NewsArticle } from '@/api/news';
import { LongList } from '@/components/LongList';
import { label } from '@/core/LanguageLabels';
import { NewsListUi } from '../lists/NewsListUi';
import { NewsSection } from '../lists/NewsSection';

/**
 * Kept outside the component so that LongList gets the same function on every render.
 */
const draw = (article: NewsArticle) => <NewsListUi article={article} />;

export function RelatedNews({ articles }: { articles: readonly NewsArticle[] }) {
  if (articles.length === 0) return null;
  return (
    <NewsSection title={label('app_str_related_news', 'Related News')}>
      <LongList items={articles}>{draw}</LongList>
    </NewsSection>
  );
}
