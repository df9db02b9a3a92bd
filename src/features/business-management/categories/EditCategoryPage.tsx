import { useState } from 'react';
import { ask } from '@/api/ask';
import { getBusinessDetails } from '@/api/businesses';
import { getCategoryPageData, saveBusinessCategories } from '@/api/businessManagement';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { LoadedPage } from '@/components/LoadedPage';
import { MainCategory } from '@/components/MainCategory';
import { Parts } from '@/components/Parts';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { type Loose, textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { change } from '../change';

/** The same for the same categories, in whichever order they were chosen. */
const inOrder = (ids: readonly Loose[]): string => ids.map(textOf).sort().join();

/** What there is to choose from, and what the business has chosen so far. */
async function loadCategories(business_id: string) {
  const [{ data: categories }, { data: business }] = await Promise.all([
    ask(getCategoryPageData),
    ask(getBusinessDetails, { business_id }),
  ]);
  return { categories, stored: business.category_hierarchy.flatMap((main) => main.sub_category.map(({ id }) => id)) };
}

/** The page on which a business chooses what it is listed under. */
export function EditCategoryPage({ businessId }: { businessId: string }) {
  const close = useClose<'success'>();
  const page = useLoad(businessId, () => loadCategories(businessId));
  const stored = page.data?.stored ?? [];
  const [picked, setPicked] = useState<readonly Loose[] | null>(null);
  const chosen = picked ?? stored;
  const isChosen = (id: Loose) => chosen.some((one) => textOf(one) === textOf(id));
  const toggle = (id: Loose) =>
    setPicked(isChosen(id) ? chosen.filter((one) => textOf(one) !== textOf(id)) : [...chosen, id]);
  useUnsavedChanges(inOrder(chosen) !== inOrder(stored));

  function save(): unknown {
    if (chosen.length === 0) {
      return MyApp.showSnackBar(label('app_str_marketplace_select_category', 'Please select a category'));
    }
    return act(async () => {
      // The back end wants the first one again at the end.
      const sub_category_ids = [...chosen, chosen[0]!];
      const { message } = await change(saveBusinessCategories, { business_id: businessId, sub_category_ids });
      close('success');
      MyApp.showDone(message);
    });
  }

  return (
    <Screen
      title={label('app_str_edit_category', 'Edit Category')}
      actions={page.data && <AppBarActionButton text={label('app_str_marketplace_help_done', 'Done')} onClick={save} />}
    >
      <LoadedPage page={page} placeholder={<LoadTexts />}>
        {({ categories }) => (
          <Parts items={categories}>
            {(shown) =>
              shown.map((category) => (
                <MainCategory key={textOf(category.category_id)} {...category} isChosen={isChosen} onToggle={toggle} />
              ))
            }
          </Parts>
        )}
      </LoadedPage>
    </Screen>
  );
}
