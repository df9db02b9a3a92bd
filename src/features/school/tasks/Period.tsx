import { useState } from 'react';
import { Form } from '@/components/Form';
import { DateField, PickerField } from '@/components/fields';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import styles from './Period.module.css';

/** From one day to another, both included. */
export type Days = { from: string; to: string };
export const anyDay: Days = { from: '', to: '' };

const LIMITS = { min: '2000-01-01', max: '2101-01-01' };

interface PeriodProps {
  /** Whether the list on view is narrowed to the time between two days. */
  isNarrowed: boolean;
  onSearch: (days: Days) => unknown;
}

/** The form for two days. They count once the member searches. */
export function Period({ isNarrowed, onSearch }: PeriodProps) {
  const [days, setDays] = useState(anyDay);
  const { from, to } = days;
  const endName = label('app_str_membership_plan_end_date', 'End Date');
  // An end before the new start would find nothing.
  const start = (from: string) => setDays({ from, to: from !== '' && from <= to ? to : '' });
  const clear = () => {
    setDays(anyDay);
    return onSearch(anyDay);
  };
  return (
    <Form className={styles.period} onSubmit={() => onSearch(days)}>
      <DateField
        labelText={label('app_str_membership_plan_start_date', 'Start Date')}
        {...LIMITS}
        value={from}
        onChange={start}
      />
      {from === '' ? (
        <PickerField
          labelText={endName}
          hint={label('app_str_select_date', 'Select Date')}
          value=""
          onChoose={() => MyApp.showToast(label('app_str_start_date_first', 'Please select start date'))}
        />
      ) : (
        <DateField
          labelText={endName}
          {...LIMITS}
          min={from}
          value={to}
          onChange={(day) => setDays({ from, to: day })}
        />
      )}
      {/* After the fields have been emptied, too: the list stays narrowed until the tap on "Clear". */}
      {(to !== '' || isNarrowed) && (
        <div className={styles.buttons}>
          {to !== '' && (
            <PillButton isFilled type="submit" className={styles.search}>
              {label('app_str_home_tab_search', 'Search')}
            </PillButton>
          )}
          <PillButton isFilled className={styles.clear} onClick={clear}>
            {label('app_str_clear', 'Clear')}
          </PillButton>
        </div>
      )}
    </Form>
  );
}
