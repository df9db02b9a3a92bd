import { ChevronDown } from 'lucide-react';
import { useState } from 'react';
import { ask } from '@/api/ask';
import type { Category_hierarchy } from '@/api/businesses';
import { type EditCategoryData, getCategoryPageData, saveBusinessCategories } from '@/api/businessManagement';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { CustomCategoryItem } from '@/components/CustomCategoryItem';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { type Loose, textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { change } from '../change';
import styles from './categories.module.css';

/** The same for the same categories, in whichever order they were chosen. */
const inOrder = (ids: readonly Loose[]): string => ids.map(textOf).sort().join();

interface EditCategoryPageProps {
  businessId: string;
  /** What the business has chosen so far. */
  categoryHierarchy: readonly Category_hierarchy[];
}

/** The page on which a business chooses what it is listed under. */
export function EditCategoryPage({ businessId, categoryHierarchy }: EditCategoryPageProps) {
  const close = useClose<'success'>();
  const page = useLoad(null, async () => (await ask(getCategoryPageData)).data);
  const [stored] = useState(() => categoryHierarchy.flatMap(({ sub_category }) => sub_category.map(({ id }) => id)));
  const [chosen, setChosen] = useState<readonly Loose[]>(stored);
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
        {(categories) =>
          categories.map((category) => (
            <MainCategory key={textOf(category.category_id)} {...category} chosen={chosen} onChange={setChosen} />
          ))
        }
      </LoadedPage>
    </Screen>
  );
}

interface MainCategoryProps extends EditCategoryData {
  /** The ids of the chosen categories, in the order in which they were chosen. */
  chosen: readonly Loose[];
  onChange: (chosen: readonly Loose[]) => void;
}

/** Opens to show what lies below it; at first it does so where something is chosen. */
function MainCategory({ name, sub_category, chosen, onChange }: MainCategoryProps) {
  const isChosen = (id: Loose) => chosen.some((one) => textOf(one) === textOf(id));
  const count = sub_category.filter(({ category_id }) => isChosen(category_id)).length;
  const [startsOpen] = useState(count > 0);
  const toggle = (id: Loose) =>
    onChange(isChosen(id) ? chosen.filter((one) => textOf(one) !== textOf(id)) : [...chosen, id]);
  return (
    <details className={styles.main} open={startsOpen}>
      <summary>
        <span>{textOf(name)}</span>
        {count > 0 && <small>{count}</small>}
        <ChevronDown size={20} aria-hidden="true" />
      </summary>
      {sub_category.map(({ category_id, name }) => (
        <CustomCategoryItem
          key={textOf(category_id)}
          name={textOf(name)}
          isSelected={isChosen(category_id)}
          onClick={() => toggle(category_id)}
        />
      ))}
    </details>
  );
}
