import type { NewsDetails } from '@/api/news';
import { SelectField } from '@/components/fields';
import { LoadFailed } from '@/components/Notice';
import { Spinner } from '@/components/Spinner';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { loadNewsCategories, newsCategories } from '../shared';

interface CategoryFieldProps {
  article?: NewsDetails;
  /** An id; empty for the first one. */
  value: string;
  onChange: (category: string) => void;
}

export function CategoryField({ article, value, onChange }: CategoryFieldProps) {
  const { data, failure, reload } = useLoad('', loadNewsCategories, { stored: async () => newsCategories.value });
  const labelText = label('app_str_news_category', 'News Category');
  if (failure !== null) return <LoadFailed failure={failure} onRetry={reload} />;
  if (!data) return <Spinner size={24} />;
  const options = data.map(({ category_id, name }) => ({ value: category_id, text: name }));
  // An article keeps a category that the club no longer offers, until another is chosen.
  if (value && !options.some((option) => option.value === value)) {
    options.push({ value, text: article?.categories ?? '' });
  }
  return (
    <SelectField
      labelText={labelText}
      options={options}
      value={value || (options[0]?.value ?? '')}
      onChange={onChange}
    />
  );
}
