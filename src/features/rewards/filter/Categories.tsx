import { useState } from 'react';
import type { MainCategoriesData } from '@/api/directory';
import { LoadedPage } from '@/components/LoadedPage';
import { MainCategory } from '@/components/MainCategory';
import { NoDataFound } from '@/components/Notice';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { useLoad } from '@/components/useLoad';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { memberValue } from '@/core/memberValue';
import { HomeCubit } from '@/features/directory/shared';

/** The categories, which are loaded once: they seldom change. */
const kept = memberValue<MainCategoriesData[]>([]);

interface CategoriesProps {
  /** The id of the chosen sub-category, if any. */
  selected: unknown;
  /** Called with the chosen sub-category and its category, or with two empty texts once the choice is taken back. */
  onSelect: (chosen: { category_id: string; sub_category_id: string }) => void;
}

/** The categories of businesses, each of which opens to those below it. */
export function Categories({ selected, onSelect }: CategoriesProps) {
  const [cubit] = useState(() => new HomeCubit());
  const page = useLoad(null, async () => {
    if (kept.value.length === 0) kept.set(orFail(await cubit.getMainCategory(true)).model.data);
    return kept.value;
  });
  const toggle = (category_id: string, sub_category_id: string) =>
    onSelect(
      sub_category_id === selected ? { category_id: '', sub_category_id: '' } : { category_id, sub_category_id },
    );
  return (
    <LoadedPage page={page} placeholder={<LoadTexts />}>
      {(categories) =>
        categories.length === 0 ? (
          <NoDataFound hint={label('app_str_no_offer_categories', 'Categories of offers appear here')} />
        ) : (
          categories.map((category) => (
            <MainCategory
              key={category.category_id}
              {...category}
              isChosen={(id) => id === selected}
              onToggle={(id) => toggle(category.category_id, id)}
            />
          ))
        )
      }
    </LoadedPage>
  );
}
