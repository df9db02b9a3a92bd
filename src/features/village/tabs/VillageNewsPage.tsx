/*
 * Lists the village's news, page by page, taking from each answer only the articles under forYou.
 */
import { ask } from '@/api/ask';
import { type NewsArticle, newsList } from '@/api/news';
import { inVillage } from '@/api/village';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { label } from '@/core/LanguageLabels';
import { LoadNews, NewsListUi } from '@/features/news/shared';
import { useVillageList } from './useVillageList';

const drawArticle = (article: NewsArticle) => <NewsListUi article={article} hasAuthor />;

export function VillageNewsPage() {
  const news = useVillageList(async (page) => {
    // The limit doesn't decide where the list ends: a page of three articles is still followed by
    // a request for the next, and only an empty one stops it.
    const question = { category_id: '', searchText: '', limit: '10', page, isMyVillage: '1' } as const;
    return (await ask(inVillage(newsList), question)).data.forYou;
  });
  const hint = label('app_str_village_news_hint', 'News from your village appears here');
  return (
    <PaginationListing list={news} placeholder={<LoadNews />} empty={<NoDataFound hint={hint} />}>
      {drawArticle}
    </PaginationListing>
  );
}
