import type { NewsArticle } from '@/api/news';
import { label } from '@/core/LanguageLabels';
import { NewsListUi } from '../lists/NewsListUi';
import { SectionTitle } from '../lists/SectionTitle';

export function RelatedNews({ articles }: { articles: readonly NewsArticle[] }) {
  if (articles.length === 0) return null;
  return (
    <section>
      <SectionTitle text={label('app_str_related_news', 'Related News')} />
      {articles.map((article) => (
        <NewsListUi key={article.id} article={article} />
      ))}
    </section>
  );
}
