/*
 * Lists the main categories and opens the subcategories of a tapped one on the stack that this
 * screen itself is in. The categories come in a single reply, but go through the paged list so
 * that loading, failure and drawing work as in other listings.
 */
import { useCallback, useState } from 'react';
import type { MainCategoriesData } from '@/api/directory';
import { PaginationListing } from '@/components/PaginationListing';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { CategoryRow, LoadCategories } from './CategoryRow';
import { HomeCubit } from './HomeCubit';
import { SubcategoriesScreen } from './SubcategoriesScreen';

/** Every main category, in the back end's order. */
export function CategoriesAtozScreen() {
  const stack = useStack();
  // The initialiser runs once, so one cubit serves the screen for as long as it is mounted.
  const [cubit] = useState(() => new HomeCubit());
  // `more` is false because the first reply holds the whole list and no second page should be
  // asked for.
  const load = async () => ({ items: orFail(await cubit.getMainCategory(false)).model.data, more: false });
  const categories = usePagedList('', load, ({ category_id }) => category_id);
  const draw = useCallback(
    ({ name, category_slug, image_url }: MainCategoriesData) => {
      const page = <SubcategoriesScreen categorySlug={category_slug} />;
      const open = () => RouteGenerator.newPageWithouName(stack, page);
      return <CategoryRow image={image_url} name={name} onOpen={open} />;
    },
    [stack],
  );
  return (
    <Screen title={label('app_str_title_categories', 'Categories')}>
      <PaginationListing list={categories} placeholder={<LoadCategories />}>
        {draw}
      </PaginationListing>
    </Screen>
  );
}
