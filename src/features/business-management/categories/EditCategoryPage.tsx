import { ask } from '@/api/ask';
import { getBusinessDetails } from '@/api/businesses';
import { getCategoryPageData, saveBusinessCategories } from '@/api/businessManagement';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { LoadedPage } from '@/components/LoadedPage';
import { MainCategory } from '@/components/MainCategory';
import { Parts } from '@/components/Parts';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { Screen } from '@/components/Screen';
import { useEdits } from '@/components/useEdits';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { type Loose, textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { change } from '../change';

/** Returns the same text for the same categories, in whichever order they were chosen. */
const inOrder = (ids: readonly string[]): string => ids.toSorted().join();

const loadChosen = async (business_id: string): Promise<string[]> =>
  (await ask(getBusinessDetails, { business_id })).data.category_hierarchy.flatMap((main) =>
    main.sub_category.map(({ id }) => textOf(id)),
  );

const noCategory = () => label('app_str_marketplace_select_category', 'Please select a category');

/** The page to choose the categories of a business. */
export function EditCategoryPage({ businessId }: { businessId: string }) {
  const close = useClose<'success'>();
  const page = useLoad(businessId, async () => {
    const [{ data: categories }, stored] = await Promise.all([ask(getCategoryPageData), loadChosen(businessId)]);
    return { categories, stored };
  });
  const stored = page.data?.stored ?? [];
  const { draft, change: edit, onTopOf } = useEdits({ chosen: stored }, { lists: ['chosen'] });
  const { chosen } = draft;
  const isChosen = (id: Loose) => chosen.includes(textOf(id));
  const toggle = (id: Loose) =>
    edit({ chosen: isChosen(id) ? chosen.filter((one) => one !== textOf(id)) : [...chosen, textOf(id)] });
  useUnsavedChanges(inOrder(chosen) !== inOrder(stored));

  function save(): unknown {
    if (chosen.length === 0) return MyApp.showSnackBar(noCategory());
    return act(async () => {
      const latest = onTopOf({ chosen: await loadChosen(businessId) }).chosen;
      // Some may have been removed here, and the others on another device.
      if (latest.length === 0) throw new Failure(noCategory());
      // The back end wants the first one again at the end.
      const sub_category_ids = [...latest, latest[0]!].map(Number);
      const { message } = await change(saveBusinessCategories, { business_id: businessId, sub_category_ids });
      close('success');
      MyApp.showSuccess(message);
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
