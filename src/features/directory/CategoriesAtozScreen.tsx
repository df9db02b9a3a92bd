import { useCallback, useState } from 'react';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { CategoryRow } from './CategoryRow';
import { HomeCubit, orFail } from './HomeCubit';
import type { MainCategoriesData } from './replies';
import { SubcategoriesScreen } from './SubcategoriesScreen';

/** Every main category, in the back end's order. */
export function CategoriesAtozScreen() {
  const stack = useStack();
  const [cubit] = useState(() => new HomeCubit());
  const categories = usePagedList(
    '',
    async () => {
      const { model } = orFail(await cubit.getMainCategory(false));
      return { items: model.data, more: false };
    },
    ({ category_id }) => textOf(category_id),
  );
  const draw = useCallback(
    ({ name, category_slug, image_url }: MainCategoriesData) => {
      const page = <SubcategoriesScreen categorySlug={textOf(category_slug)} />;
      const open = () => RouteGenerator.newPageWithouName(stack, page);
      return <CategoryRow image={textOf(image_url)} name={textOf(name)} onOpen={open} />;
    },
    [stack],
  );
  return (
    <Screen title={label('app_str_title_categories', 'Categories')}>
      <PaginationListing list={categories} placeholder={<LoadBusinessListing />} empty={<NoDataFound />}>
        {draw}
      </PaginationListing>
    </Screen>
  );
}
