import { ChevronDown } from 'lucide-react';
import { useState } from 'react';
import { ask } from '@/api/ask';
import { getMainCategory, type MainCategoriesData } from '@/api/directory';
import { CustomCategoryItem } from '@/components/CustomCategoryItem';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { useLoad } from '@/components/useLoad';
import { memberValue } from '@/core/memberValue';
import styles from './Categories.module.css';

/** Asked for once; they seldom change. */
const kept = memberValue<MainCategoriesData[]>([]);

async function load(): Promise<MainCategoriesData[]> {
  if (kept.value.length === 0) kept.set((await ask(getMainCategory, { isSubCategory: true })).data);
  return kept.value;
}

interface CategoriesProps {
  /** The id of the chosen sub-category, if any. */
  selected: unknown;
  /** Gives the sub-category and what it belongs to, or nothing twice once it is taken back. */
  onSelect: (chosen: { category_id: string; sub_category_id: string }) => void;
}

/** The categories of businesses, each of which opens to those below it. */
export function Categories(props: CategoriesProps) {
  const page = useLoad(null, load);
  return (
    <LoadedPage page={page} placeholder={<LoadTexts />}>
      {(categories) =>
        categories.length === 0 ? (
          <NoDataFound />
        ) : (
          categories.map((category) => <MainCategory key={category.category_id} category={category} {...props} />)
        )
      }
    </LoadedPage>
  );
}

function MainCategory({ category, selected, onSelect }: CategoriesProps & { category: MainCategoriesData }) {
  const { category_id, name, sub_category } = category;
  const [startsOpen] = useState(() => sub_category.some((sub) => sub.category_id === selected));
  const toggle = (id: string) =>
    onSelect(id === selected ? { category_id: '', sub_category_id: '' } : { category_id, sub_category_id: id });
  return (
    <details className={styles.main} open={startsOpen}>
      <summary>
        <span>{name}</span>
        <ChevronDown size={20} aria-hidden="true" />
      </summary>
      {sub_category.map((sub) => (
        <CustomCategoryItem
          key={sub.category_id}
          name={sub.name}
          isSelected={sub.category_id === selected}
          onClick={() => toggle(sub.category_id)}
        />
      ))}
    </details>
  );
}
