import { useState } from 'react';
import { ask } from '@/api/ask';
import { getMainCategory } from '@/api/marketplace';
import { Fields, FormScreen } from '@/components/Form';
import { PickerField, SelectField, TextBorderFields } from '@/components/fields';
import { type ListEntry, ListSelection } from '@/components/ListSelection';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell } from '@/core/MyApp';
import { useOpenPage } from '@/navigation/hooks';
import { adKinds } from '../store';
import { MarketPlaceAllFiltered } from './MarketPlaceAllFiltered';

const loadCategories = async (): Promise<ListEntry[]> =>
  (await ask(getMainCategory)).data.map(({ category_id, name }) => ({ id: category_id, name }));

/** Asks what the ads are to be about; what is left empty narrows nothing. */
export function MarketPlaceFilterPage() {
  const openPage = useOpenPage();
  const [searchText, setSearchText] = useState('');
  const [kind, setKind] = useState('');
  const [category, setCategory] = useState<ListEntry | null>(null);
  const { data: categories, setData: setCategories } = useLoad('categories', loadCategories);

  async function chooseCategory(): Promise<void> {
    const found = categories ?? (await fetchOrTell(loadCategories));
    if (!found) return;
    setCategories(found);
    const all = { id: '', name: label('app_str_all', 'All') };
    openPage(
      <ListSelection
        hasSearch
        title={label('app_str_category', 'Category')}
        items={[all, ...found]}
        selected={category?.id ?? ''}
        onSelect={(chosen) => setCategory(chosen.id === '' ? null : chosen)}
      />,
    );
  }

  const apply = () =>
    openPage(<MarketPlaceAllFiltered searchText={searchText} categoryId={category?.id ?? ''} kind={kind} />);

  const kindText = label('app_str_marketplace_add_ads_type', 'Select type');
  return (
    <FormScreen
      title={label('app_str_title_filter', 'Filter')}
      submitText={label('app_str_apply', 'Apply')}
      onSubmit={apply}
    >
      <Fields>
        <TextBorderFields
          hint={label('app_str_marketplace_search_here', 'Search here')}
          value={searchText}
          onChange={setSearchText}
          maxLength={12}
          maxLines={1}
          enterKeyHint="done"
          autoComplete="off"
        />
        <SelectField
          labelText={kindText}
          value={kind}
          onChange={setKind}
          options={[
            { value: '', text: label('app_str_all', 'All') },
            ...adKinds().map(([value, text]) => ({ value, text })),
          ]}
        />
        <PickerField
          labelText={label('app_str_category', 'Category')}
          hint={label('app_str_marketplace_select_category', 'Please select a category')}
          value={category?.name ?? ''}
          onChoose={chooseCategory}
        />
      </Fields>
    </FormScreen>
  );
}
