/*
 * Shows one category: a plain line of text without subcategories, otherwise a foldable block with
 * a row for each of them. Which ones are chosen is kept by the parent: `isChosen` is asked anew on
 * each render, and a click only passes the id to `onToggle`.
 */
import { ChevronDown } from 'lucide-react';
import { useState } from 'react';
import { type Loose, textOf } from '@/core/record';
import { CustomCategoryItem } from './CustomCategoryItem';
import styles from './MainCategory.module.css';

interface MainCategoryProps<Id extends Loose> {
  name: Loose;
  sub_category: readonly { category_id: Id; name: Loose }[];
  isChosen: (id: Id) => boolean;
  onToggle: (id: Id) => void;
}

/** A category that unfolds to show its subcategories. It starts unfolded if one of these is chosen. */
export function MainCategory<Id extends Loose>(props: MainCategoryProps<Id>) {
  const { name, sub_category, isChosen, onToggle } = props;
  const count = sub_category.filter(({ category_id }) => isChosen(category_id)).length;
  // Keeps the answer of the first render. If `open` followed `count`, unchoosing the last
  // subcategory would fold the block under the member's finger.
  const [startsOpen] = useState(count > 0);
  if (sub_category.length === 0) return <p className={styles.bare}>{textOf(name)}</p>;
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
          onClick={() => onToggle(category_id)}
        />
      ))}
    </details>
  );
}
