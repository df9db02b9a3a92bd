import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { breakingNewsNotifier, newsVisible } from '@/features/dashboard/shared';
import { NewsTabs } from '@/features/news';
import { showPage } from '@/navigation/RouteGenerator';
import styles from './BreakingNews.module.css';
import { BreakingNewsWidgetTop } from './BreakingNewsWidgetTop';

/** The latest headlines, if the club has news. Until that is known, their place stays free, so that nothing jumps. */
export function BreakingNews() {
  const isVisible = useObservable(newsVisible);
  const news = useObservable(breakingNewsNotifier);
  if (isVisible === false || news?.length === 0) return null;
  if (!isVisible || !news) {
    return (
      <div className={styles.news}>
        <span>&nbsp;</span>
      </div>
    );
  }
  return (
    <div className={styles.news}>
      <BreakingNewsWidgetTop news={news} onClick={() => showPage(<NewsTabs />)} />
      <span>{label('app_str_break_news', 'Breaking News')}</span>
    </div>
  );
}
