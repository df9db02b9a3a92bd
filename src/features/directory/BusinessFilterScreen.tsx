/*
 * Lets the member pick a city or a state and hands the choice back when they submit. The choice is
 * a draft in the sheet's own state: the pickers and the small clear buttons change only that, and
 * the list behind is told nothing until `answer` runs. Closing the sheet by its Close button
 * therefore drops the draft.
 */
import { ChevronRight, X } from 'lucide-react';
import { useRef, useState } from 'react';
import { ask } from '@/api/ask';
import { stateList } from '@/api/places';
import { PillButton } from '@/components/PillButton';
import { ListSelectionScreen, Sheet } from '@/components/sheets';
import { TextButton } from '@/components/TextButton';
import { label } from '@/core/LanguageLabels';
import { CitySearch } from '@/features/marketplace';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import styles from './BusinessFilterScreen.module.css';

interface BusinessFilterProps {
  initialCity: string;
  initialState: string;
  /** Called with the chosen city or state. Two empty texts remove the filter. */
  onFilter: (city: string, state: string) => void;
}

/** The sheet that narrows a list of businesses to one city or one state. */
export function BusinessFilterScreen({ initialCity, initialState, onFilter }: BusinessFilterProps) {
  const openPage = useOpenPage();
  const close = useClose();
  // The initial values are read on the first render only; later changes to the props don't reach
  // an open sheet.
  const [place, setPlace] = useState({ city: initialCity, state: initialState });
  // Keeps the states once loaded, for as long as the sheet is open. A ref is enough, since nothing
  // drawn here depends on them.
  const states = useRef<string[]>(undefined);

  async function loadStates(): Promise<string[]> {
    const { data } = await ask(stateList, { countryName: '' });
    // Reached only when the request succeeds. After a failure the ref stays undefined, so the next
    // opening of the picker loads again.
    states.current = data.map(({ state }) => state);
    return states.current;
  }

  function chooseCity(): void {
    void lightHaptic();
    // A pick empties the other field, which keeps the filter to one place: with the state
    // "Gujarat" chosen, picking "Surat" leaves city "Surat" and state "".
    const choose = (city: string) => setPlace({ city, state: '' });
    openPage(<CitySearch onCitySelected={choose} />);
  }

  function chooseState(): void {
    void lightHaptic();
    const choose = (state: string) => setPlace({ city: '', state });
    const title = label('app_str_select_state', 'Select State');
    // The first time the picker gets the function and loads the list through it; later it gets the
    // finished array and needs no request.
    const page = <ListSelectionScreen title={title} texts={states.current ?? loadStates} onSelect={choose} />;
    openPage(page);
  }

  // Serves both Submit, with the draft, and Clear, with two empty texts. Clear applies at once and
  // closes the sheet, unlike the clear button within a field, which only edits the draft.
  function answer(city: string, state: string): void {
    void lightHaptic();
    onFilter(city, state);
    close();
  }

  return (
    <Sheet label={label('app_str_filter', 'Filter')}>
      <div className={styles.filter}>
        <TextButton className={styles.close} onClick={() => close()}>
          {label('app_str_close', 'Close')}
        </TextButton>
        <PlaceField
          title={label('app_str_city', 'City')}
          hint={label('app_str_marketplace_merge_select_city', 'Please enter city from the provided list')}
          value={place.city}
          onChoose={chooseCity}
          onEmpty={() => setPlace({ ...place, city: '' })}
        />
        <p className={styles.or}>{label('app_str_or', 'OR')}</p>
        <PlaceField
          title={label('app_str_edit_business_state', 'State')}
          hint={label('app_str_marketplace_merge_select_state', 'Please enter state from the provided list')}
          value={place.state}
          onChoose={chooseState}
          onEmpty={() => setPlace({ ...place, state: '' })}
        />
        <div className={styles.answers}>
          <PillButton onClick={() => answer('', '')}>{label('app_str_clear', 'Clear')}</PillButton>
          <PillButton isFilled onClick={() => answer(place.city, place.state)}>
            {label('app_str_submit', 'Submit')}
          </PillButton>
        </div>
      </div>
    </Sheet>
  );
}

interface PlaceFieldProps {
  title: string;
  hint: string;
  /**
   * The chosen place. An empty text shows the hint and an arrow instead of the button that empties
   * the field.
   */
  value: string;
  onChoose: () => void;
  onEmpty: () => void;
}

/** A field that opens a picker. Nothing can be typed: the filter only takes places that the back end knows. */
function PlaceField({ title, hint, value, onChoose, onEmpty }: PlaceFieldProps) {
  return (
    <>
      <h3 className={styles.title}>{title}</h3>
      <div className={styles.field}>
        <button type="button" className={styles.value} aria-label={`${title}: ${value || hint}`} onClick={onChoose}>
          {value || <span>{hint}</span>}
        </button>
        {value === '' ? (
          <ChevronRight className={styles.hint} size={18} aria-hidden="true" />
        ) : (
          <button
            type="button"
            className={styles.empty}
            aria-label={`${label('app_str_clear', 'Clear')}: ${title}`}
            onClick={onEmpty}
          >
            <X size={18} />
          </button>
        )}
      </div>
    </>
  );
}
