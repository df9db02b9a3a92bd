/*
 * Shows an ad's category by name and opens a list page to choose another, handing only the chosen
 * id to the form.
 */
import { type ListEntry, ListSelection } from '@/components/ListSelection';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { loadMainCategories } from './adDraft';
import { PickerField } from './PickerField';
import { useEntries } from './useEntries';

interface CategoryFieldProps {
  isNew: boolean;
  /** All categories, where they are at hand. */
  known?: readonly ListEntry[];
  value: string;
  onChange: (id: string) => void;
}

export function CategoryField({ isNew, known, value, onChange }: CategoryFieldProps) {
  const stack = useStack();
  // Categories passed in as `known` spare the request, even if that list is empty.
  const { entries, wait } = useEntries(async () => known ?? loadMainCategories());
  const hint = isNew
    ? label('app_str_select_parent_category', 'Select Parent Category')
    : label('app_str_select_ad_category', 'Select Category');

  async function choose(): Promise<void> {
    const items = await wait();
    // Without entries there is nothing to choose from, so no page opens.
    if (!items) return;
    const page = <ListSelection title={hint} items={items} selected={value} onSelect={({ id }) => onChange(id)} />;
    RouteGenerator.newPageWithouName(stack, page);
  }
  // The name stays empty until the entries are there, or if none has this id.
  const name = entries.find(({ id }) => id === value)?.name ?? '';
  return <PickerField labelText={label('app_str_category', 'Category')} hint={hint} value={name} onPick={choose} />;
}
