/*
 * Draws the search bar with a button that shows the current place, or a hint to select a city
 * while `place` is empty. It keeps no state of its own: taps go to the parent through the
 * callbacks, and the new place comes back as a prop.
 */
import { X } from 'lucide-react';
import { IconButton } from '@/components/IconButton';
import { SearchBar } from '@/components/places/SearchHeader';
import { label } from '@/core/LanguageLabels';
import styles from './CityBar.module.css';

interface CityBarProps {
  /** The place around which donors are listed; "" for none. */
  place: string;
  onChoose: () => void;
  onClear: () => void;
}

/** The page's bar, which tells where donors are looked for. */
export function CityBar({ place, onChoose, onClear }: CityBarProps) {
  // Without a place this is the button's text; with one it starts the accessible name, as in
  // "Select City: Pune".
  const hint = label('app_str_marketplace_select_city', 'Select City');
  return (
    <SearchBar title={label('app_str_blood_donors', 'Blood Donors')}>
      <button
        type="button"
        className={styles.city}
        aria-label={place === '' ? hint : `${hint}: ${place}`}
        data-empty={place === '' || undefined}
        onClick={onChoose}
      >
        {place || hint}
      </button>
      {place !== '' && (
        <IconButton name={label('app_str_clear', 'Clear')} onClick={onClear}>
          <X size={20} />
        </IconButton>
      )}
    </SearchBar>
  );
}
