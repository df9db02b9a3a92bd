/*
 * Holds the place filter of a business list together with the two controls for it: a button that
 * opens the sheet and a chip that shows the choice. Neither keeps the filter itself; the parent
 * passes it in and gets each change through `onFilter`, so both controls agree as long as they are
 * given the same value.
 */
import { Funnel } from 'lucide-react';
import { FilterChip } from '@/components/FilterChip';
import { IconButton } from '@/components/IconButton';
import { label } from '@/core/LanguageLabels';
import { showSheet } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import styles from './BusinessFilter.module.css';
import { BusinessFilterScreen } from './BusinessFilterScreen';

/** Narrows a list to one city or one state. Two empty texts stand for everywhere. */
export interface BusinessFilter {
  city: string;
  state: string;
}
export const everywhere: BusinessFilter = { city: '', state: '' };

interface FilterProps {
  filter: BusinessFilter;
  onFilter: (filter: BusinessFilter) => void;
}

export function FilterButton({ filter, onFilter }: FilterProps) {
  const choose = (city: string, state: string) => onFilter({ city, state });
  function open(): void {
    void lightHaptic();
    showSheet(<BusinessFilterScreen initialCity={filter.city} initialState={filter.state} onFilter={choose} />);
  }
  return (
    <IconButton name={label('app_str_filter', 'Filter')} onClick={open}>
      <Funnel size={22} />
    </IconButton>
  );
}

/** The filter that is on, with a button to remove it. */
export function ActiveFilter({ filter, onFilter }: FilterProps) {
  // One chip stands for the whole filter: the city wins if both are set, and removing it clears
  // both.
  const place = filter.city || filter.state;
  if (place === '') return null;
  return (
    <div className={styles.active}>
      <FilterChip value={place} onRemove={() => onFilter(everywhere)} />
    </div>
  );
}
