/*
 * Lists the member's drafts page by page, and loads them again whenever newsRefresh is raised, so
 * that the list follows changes made elsewhere in the news.
 */
import { ask } from '@/api/ask';
import { draftNewsList, type NewsArticle } from '@/api/news';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Screen } from '@/components/Screen';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { useRefreshed } from '@/core/Refresh';
import { newsRefresh } from '../shared';
import { LoadNews } from './LoadNews';
import { NewsListUi } from './NewsListUi';

/**
 * Marks each row as a draft, which sets it apart from the rows of published news. Being outside
 * the component, the function stays the same between renders.
 */
const draw = (article: NewsArticle) => <NewsListUi isFromDraft article={article} />;

/** What the member has written and not yet published. */
export function DraftList() {
  const list = usePagedList('drafts', async (page) => {
    const { data, loadMore } = await ask(draftNewsList, { page });
    // The back end's own flag says whether another page follows, so a short page doesn't end the
    // list by itself.
    return { items: data, more: hasMore(loadMore) };
  });
  useRefreshed(list.reload, newsRefresh);
  return (
    <Screen title={label('app_str_drafts', 'Drafts')}>
      <PaginationListing
        list={list}
        placeholder={<LoadNews />}
        empty={<NoDataFound hint={label('app_str_no_drafts', 'Articles that you haven’t published yet appear here')} />}
      >
        {draw}
      </PaginationListing>
    </Screen>
  );
}
