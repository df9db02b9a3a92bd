import { ask } from '@/api/ask';
import { getSubCategory, type SubCategoryData } from '@/api/directory';
import { memberValue } from '@/core/memberValue';
import { Refresh } from '@/core/Refresh';

export { PostButton } from './comments/PostButton';
export { LoadNews } from './lists/LoadNews';
export { NewsListUi } from './lists/NewsListUi';

export type NewsCategory = SubCategoryData['sub_category'][number];

/** The categories of news. Empty until they have come. */
export const newsCategories = memberValue<readonly NewsCategory[]>([]);

/** Loads the categories of news, once. After a failure, the next call asks again. */
export async function loadNewsCategories(): Promise<readonly NewsCategory[]> {
  if (newsCategories.value.length === 0) {
    const { data } = await ask(getSubCategory, { category_slug: 'news' });
    newsCategories.set(data.sub_category);
  }
  return newsCategories.value;
}

/**
 * Raised when the member has written an article or changed their interests: lists of news then load again, in place.
 */
export const newsRefresh = new Refresh();
