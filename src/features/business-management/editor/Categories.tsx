import type { Ref } from 'react';
import { memo } from 'react';
import { InfoButton } from '@/components/dialogs/InfoButton';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { starred } from '@/core/starred';
import { useOpenPage } from '@/navigation/hooks';
import { EditCategoryPage } from '..';
import { CategoriesHierarchy } from '../categories/CategoriesHierarchy';
import { Fixed } from './fields';
import styles from './rows.module.css';
import { Section } from './Section';
import type { SavedBusiness } from './useSavedBusiness';

export const Categories = memo(function Categories({
  business,
  reload,
  ref,
}: SavedBusiness & { ref: Ref<HTMLElement> }) {
  const openPage = useOpenPage();
  const { id, category_hierarchy, suggested_categories } = business;
  const open = () =>
    openPage<'success'>(<EditCategoryPage businessId={textOf(id)} />, {
      callback: (result) => result && void reload(),
    });
  return (
    <Section
      ref={ref}
      title={starred(label('app_str_edit_business_business_categories', 'Categories'))}
      button={{ text: label('app_str_edit', 'Edit'), run: open }}
    >
      <div className={styles.categories}>
        <CategoriesHierarchy categories={category_hierarchy} />
      </div>
      <Fixed
        text={textOf(suggested_categories)}
        labelText={label('app_str_edit_business_suggest_category', 'Suggested category')}
        actionWidget={
          <InfoButton text={label('app_str_info_suggest_category', 'The category that you asked the club for')} />
        }
      />
    </Section>
  );
});
