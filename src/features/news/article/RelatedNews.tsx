import type { NewsArticle } from '@/api/news';
import { label } from '@/core/LanguageLabels';
import { NewsListUi } from '../lists/NewsListUi';
import styles from './RelatedNews.module.css';

export function RelatedNews({ articles }: { articles: readonly NewsArticle[] }) {
  if (articles.length === 0) return null;
  return (
    <section className={styles.related}>
      <h2>{label('app_str_related_news', 'Related News')}</h2>
      {articles.map((article) => (
        <NewsListUi key={article.id} article={article} />
      ))}
    </section>
  );
}
