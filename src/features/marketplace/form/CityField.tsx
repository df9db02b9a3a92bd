import { ask } from '@/api/ask';
import { getCityList } from '@/api/places';
import { type ListEntry, ListSelection } from '@/components/ListSelection';
import { label } from '@/core/LanguageLabels';
import { record, rows, texts } from '@/core/record';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { CitySearch } from '..';
import type { AdDraft } from './adDraft';
import { PickerField } from './PickerField';
import { useEntries } from './useEntries';

type City = Pick<AdDraft, 'city' | 'city_name'>;

interface CityFieldProps {
  value: City;
  onChange: (city: City) => void;
}

const cities = rows(record(texts('id', 'city')));

async function loadCities(): Promise<ListEntry[]> {
  const { data } = await ask(getCityList);
  return cities(data, 'data').map(({ id, city }) => ({ id, name: city }));
}

/** The city of a new ad is searched for, and goes out by its name. */
export function SearchedCityField({ value, onChange }: CityFieldProps) {
  const stack = useStack();
  const choose = (name: string) => onChange({ city: name, city_name: name });
  const search = () => RouteGenerator.newPageWithouName(stack, <CitySearch onCitySelected={choose} />);
  return <Field value={value} onPick={search} />;
}

/** The city of an ad that the back end has is chosen from all, and goes out by its id. */
export function ListedCityField({ value, onChange }: CityFieldProps) {
  const stack = useStack();
  const { wait } = useEntries(loadCities);
  async function choose(): Promise<void> {
    const items = await wait();
    if (!items) return;
    const page = (
      <ListSelection
        hasSearch
        title={hint()}
        items={items}
        selected={value.city}
        onSelect={({ id, name }) => onChange({ city: id, city_name: name })}
      />
    );
    RouteGenerator.newPageWithouName(stack, page);
  }
  return <Field value={value} onPick={choose} />;
}

const hint = () => label('app_str_marketplace_select_city', 'Select City');

const Field = ({ value, onPick }: { value: City; onPick: () => unknown }) => (
  <PickerField labelText={label('app_str_city', 'City')} hint={hint()} value={value.city_name} onPick={onPick} />
);
