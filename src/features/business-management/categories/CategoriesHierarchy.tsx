import { CornerDownRight } from 'lucide-react';
import type { Category_hierarchy } from '@/api/businesses';
import { Parts } from '@/components/Parts';
import { textOf } from '@/core/record';
import styles from './categories.module.css';

/** The categories of a business, each with those below it. */
export function CategoriesHierarchy({ categories }: { categories: readonly Category_hierarchy[] }) {
  return (
    <Parts items={categories}>
      {(shown) => (
        <ul className={styles.hierarchy}>
          {shown.map(({ id, name, sub_category }) => (
            <li key={textOf(id)}>
              <b>{textOf(name)}</b>
              <ul>
                {sub_category.map((category) => (
                  <li key={textOf(category.id)}>
                    <CornerDownRight size={16} aria-hidden="true" />
                    {textOf(category.name)}
                  </li>
                ))}
              </ul>
            </li>
          ))}
        </ul>
      )}
    </Parts>
  );
}
