/*
 * Holds the lists for home, breaking news, a category and a search. They all ask the same endpoint
 * through askFor, and each takes its own part of the reply. Home draws its listing itself because
 * it has a header, while the others share Articles. All of them load again when newsRefresh is
 * raised.
 */
import { useState } from 'react';
import { ask } from '@/api/ask';
import { type NewsArticle, newsList } from '@/api/news';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { useResultsTold } from '@/components/useResultsTold';
import { label } from '@/core/LanguageLabels';
import { useRefreshed } from '@/core/Refresh';
import { loadNewsCategories, newsRefresh } from '../shared';
import { FeaturedNews } from './FeaturedNews';
import { LoadHomeNews, LoadNews } from './LoadNews';
import { NewsSection } from './NewsSection';
import { useArticleRows } from './useArticleRows';

/**
 * The defaults come before the question, so whatever it holds replaces them, and page comes last.
 * Asking for category '4' and page 2 sends category_id '4', an empty searchText, limit '5' and
 * page 2.
 */
const askFor = (question: { category_id?: string; searchText?: string }, page: number) =>
  ask(newsList, { category_id: '', searchText: '', isMyVillage: '', limit: '5', ...question, page });

/** All news, with the featured ones above them. */
export function HomeNews() {
  const [featured, setFeatured] = useState<NewsArticle[]>([]);
  const list = usePagedList('home', async (page) => {
    // Those who pull or retry get the categories too, if these are still missing.
    loadNewsCategories().catch(() => {});
    const { data, loadMore } = await askFor({}, page);
    // Featured articles are taken from the first page only. Later pages leave them alone, so the
    // header doesn't change while the member scrolls, and a reload from page 1 renews them.
    if (page === 1) setFeatured(data.featuredNewsList);
    return { items: data.forYou, more: hasMore(loadMore) };
  });
  useRefreshed(list.reload, newsRefresh);
  // The heading for the ordinary news waits until there are items to stand above. The notice for
  // an empty list is held back while featured articles are shown, as the page isn't empty then.
  // useArticleRows is a hook even though it is called within the markup, so it must run on every
  // render.
  return (
    <PaginationListing
      list={list}
      header={
        <div>
          <FeaturedNews articles={featured} />
          {list.items.length > 0 && <NewsSection title={label('app_str_for_you', 'For You')} />}
        </div>
      }
      placeholder={<LoadHomeNews />}
      empty={featured.length === 0 && <NoDataFound hint={label('app_str_no_news', 'The club’s news appears here')} />}
    >
      {useArticleRows(list.items)}
    </PaginationListing>
  );
}

/** The breaking news, which come all at once. */
export function BreakingNews() {
  const list = usePagedList('breaking', async (page) => {
    const { data } = await askFor({}, page);
    // The list ends after its first page, whatever the back end says about more, since that flag
    // isn't read here.
    return { items: data.breakingNewsList, more: false };
  });
  return <Articles list={list} hint={label('app_str_no_breaking_news', 'Breaking news appears here')} />;
}

/** The news of a category, or what is found for a text. */
export function NewsList(question: { category_id: string } | { searchText: string }) {
  // The total is handed on with the items here, unlike in the other two lists, as the number of
  // results matters for a search.
  const list = usePagedList(question, async (page) => {
    const { data, loadMore, total } = await askFor(question, page);
    return { items: data.forYou, more: hasMore(loadMore), total };
  });
  // Called for categories too, with an empty text, because a hook can't be skipped.
  useResultsTold('searchText' in question ? question.searchText : '', list);
  // Looks for the key and not for its value, so a search with an empty text still gets the hint
  // for searches.
  const hint =
    'searchText' in question
      ? label('app_str_news_not_found', 'Try another word from the headline')
      : label('app_str_no_news_of_kind', 'News of this kind appears here');
  return <Articles list={list} hint={hint} />;
}

interface ArticlesProps {
  list: ReturnType<typeof usePagedList<NewsArticle>>;
  /** What will stand there, where there is nothing yet. */
  hint: string;
}

function Articles({ list, hint }: ArticlesProps) {
  // Done here once for the breaking news, the categories and the search results, so a new list
  // drawn through this component follows newsRefresh without further work.
  useRefreshed(list.reload, newsRefresh);
  return (
    <PaginationListing list={list} placeholder={<LoadNews />} empty={<NoDataFound hint={hint} />}>
      {useArticleRows(list.items)}
    </PaginationListing>
  );
}
