import { useState } from 'react';
import { ask } from '@/api/ask';
import { type StateWithDistricts, stateDistrictList } from '@/api/places';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { CustomCategoryItem } from '@/components/CustomCategoryItem';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { type Interests, includesName, toggled } from './interests';
import styles from './settings.module.css';

let directory: readonly StateWithDistricts[] = [];

/** Loads all states with their districts, once. */
async function loadDirectory(): Promise<readonly StateWithDistricts[]> {
  if (directory.length === 0) directory = (await ask(stateDistrictList)).data;
  return directory;
}

type Places = Pick<Interests, 'states' | 'district'>;

interface AddMoreLocationProps extends Places {
  onSave: (places: Places) => void;
}

/** A page to tick states and districts on. */
export function AddMoreLocation({ onSave, ...start }: AddMoreLocationProps) {
  const page = useLoad('', loadDirectory);
  const close = useClose();
  const [places, setPlaces] = useState<Places>(start);
  const [isChanged, setChanged] = useState(false);
  useUnsavedChanges(isChanged);
  const toggle = (kind: keyof Places, name: string) => {
    setPlaces({ ...places, [kind]: toggled(places[kind], name) });
    setChanged(true);
  };
  const save = () => {
    onSave(places);
    close();
  };
  return (
    <Screen
      title={label('app_str_select_locations', 'Select Locations')}
      actions={page.data && <AppBarActionButton text={label('app_str_save', 'Save')} onClick={save} />}
    >
      <LoadedPage page={page} placeholder={<LoadTexts />}>
        {(states) =>
          states.map(({ state, districts }) => (
            <section key={state} className={styles.state}>
              <h2>{state}</h2>
              <CustomCategoryItem
                name={`${label('app_str_all_in', 'All in')} ${state}`}
                isSelected={includesName(places.states, state)}
                onClick={() => toggle('states', state)}
              />
              {districts.map(({ district }) => (
                <CustomCategoryItem
                  key={district}
                  name={district}
                  isSelected={includesName(places.district, district)}
                  onClick={() => toggle('district', district)}
                />
              ))}
            </section>
          ))
        }
      </LoadedPage>
    </Screen>
  );
}
