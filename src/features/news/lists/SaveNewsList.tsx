import { ask } from '@/api/ask';
import { type NewsArticle, savedNewsList } from '@/api/news';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Screen } from '@/components/Screen';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { useRefreshed } from '@/core/Refresh';
import { savedRefresh } from '../refreshes';
import { newsRefresh } from '../shared';
import { LoadNews } from './LoadNews';
import { NewsListUi } from './NewsListUi';

const draw = (article: NewsArticle) => <NewsListUi article={article} />;

export function SaveNewsList() {
  const list = usePagedList('saved', async (page) => {
    const { data, loadMore } = await ask(savedNewsList, { page });
    return { items: data, more: hasMore(loadMore) };
  });
  useRefreshed(list.reload, newsRefresh, savedRefresh);
  return (
    <Screen title={label('app_str_saved_news', 'Saved News')}>
      <PaginationListing
        list={list}
        placeholder={<LoadNews />}
        empty={<NoDataFound hint={label('app_str_no_saved_news', 'Articles that you save appear here')} />}
      >
        {draw}
      </PaginationListing>
    </Screen>
  );
}
