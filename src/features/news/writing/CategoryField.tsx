import { SelectField } from '@/components/fields';
import { PillButton } from '@/components/PillButton';
import { Spinner } from '@/components/Spinner';
import { useLoad } from '@/components/useLoad';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { loadNewsCategories, newsCategories } from '../shared';
import styles from './writing.module.css';

interface CategoryFieldProps {
  /** The category's id. Empty for the first one. */
  value: string;
  /** The name of the article's own category. */
  ownName?: string;
  onChange: (category: string) => void;
}

export function CategoryField({ value, ownName = '', onChange }: CategoryFieldProps) {
  const { failure, reload } = useLoad('', loadNewsCategories);
  const options = useObservable(newsCategories).map(({ category_id, name }) => ({ value: category_id, text: name }));
  if (options.length === 0) {
    if (failure === null) return <Spinner size={24} />;
    return (
      <div role="alert" className={styles.failure}>
        {failureText(failure)}
        <PillButton onClick={reload}>{label('app_str_retry', 'Retry')}</PillButton>
      </div>
    );
  }
  // An article keeps a category that the club no longer offers, until another is chosen.
  if (value && !options.some((option) => option.value === value)) options.push({ value, text: ownName });
  return (
    <SelectField
      labelText={label('app_str_news_category', 'News Category')}
      options={options}
      value={value || options[0]!.value}
      onChange={onChange}
    />
  );
}
