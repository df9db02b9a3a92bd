import { ask } from '@/api/ask';
import { getCityList } from '@/api/places';
import { PickerField } from '@/components/fields';
import type { ListEntry } from '@/components/ListSelection';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { CitySearch } from '..';
import type { AdDraft } from './adDraft';
import { ListField } from './ListField';

type City = Pick<AdDraft, 'city' | 'city_name'>;

interface CityFieldProps {
  isNew: boolean;
  value: City;
  onChange: (city: City) => void;
}

async function loadCities(): Promise<ListEntry[]> {
  const { data } = await ask(getCityList);
  return data.map(({ id, city }) => ({ id, name: city }));
}

/**
 * The field for an ad's city. For a new ad, the city is searched for and sent by its name. Later it is chosen from a
 * list of all cities, and sent by its id.
 */
export function CityField({ isNew, value, onChange }: CityFieldProps) {
  const openPage = useOpenPage();
  const search = () => {
    void lightHaptic();
    const choose = (name: string) => onChange({ city: name, city_name: name });
    openPage(<CitySearch onCitySelected={choose} />);
  };
  const texts = {
    labelText: label('app_str_city', 'City'),
    hint: label('app_str_marketplace_select_city', 'Select City'),
  };
  if (isNew) return <PickerField {...texts} value={value.city_name} onChoose={search} />;
  return (
    <ListField
      {...texts}
      hasSearch
      value={value.city}
      name={value.city_name}
      load={loadCities}
      onChange={({ id, name }) => onChange({ city: id, city_name: name })}
    />
  );
}
