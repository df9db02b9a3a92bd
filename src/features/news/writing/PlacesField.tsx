import { FilterChip } from '@/components/FilterChip';
import { ChosenField } from '@/components/fields';
import { searchPlace } from '@/components/places';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import styles from './writing.module.css';

interface PlacesFieldProps {
  places: readonly string[];
  onChange: (places: string[]) => void;
}

/** The places that an article is about. */
export function PlacesField({ places, onChange }: PlacesFieldProps) {
  const stack = useStack();
  function add(): void {
    void lightHaptic();
    searchPlace(stack, ({ main_text }) => onChange([...places, main_text]));
  }
  return (
    <ChosenField
      title={label('app_str_location', 'Location')}
      problem={places.length === 0 && label('app_str_news_place_missing', 'Please select location')}
    >
      <button type="button" className={styles.addPlace} onClick={add}>
        {label('app_str_select_location', 'Add Location')}
      </button>
      {places.length > 0 && (
        <>
          <h3 className={styles.chosen}>{label('app_str_selected_location', 'Selected Locations')}</h3>
          <div className={styles.places}>
            {places.map((place, index) => (
              <FilterChip
                // biome-ignore lint/suspicious/noArrayIndexKey: the same place can stand there twice
                key={index}
                value={place}
                onRemove={() => onChange(places.toSpliced(index, 1))}
              />
            ))}
          </div>
        </>
      )}
    </ChosenField>
  );
}
