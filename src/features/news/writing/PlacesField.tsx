import type { Ref } from 'react';
import { FilterChip } from '@/components/FilterChip';
import { searchPlace } from '@/components/places';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import styles from './writing.module.css';

interface PlacesFieldProps {
  ref: Ref<HTMLElement>;
  places: readonly string[];
  onChange: (places: string[]) => void;
}

/** The places that an article is about. */
export function PlacesField({ ref, places, onChange }: PlacesFieldProps) {
  const stack = useStack();
  function add(): void {
    void lightHaptic();
    searchPlace(stack, ({ main_text }) => onChange([...places, main_text]));
  }
  return (
    <section ref={ref}>
      <h2 className={styles.heading}>{label('app_str_location', 'Location')}</h2>
      <button type="button" className={styles.addPlace} onClick={add}>
        {label('app_str_select_location', 'Add Location')}
      </button>
      {places.length > 0 && (
        <>
          <h2 className={`${styles.heading} ${styles.chosen}`}>
            {label('app_str_selected_location', 'Selected Locations')}
          </h2>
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
    </section>
  );
}
