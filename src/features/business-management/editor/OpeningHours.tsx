/*
 * Draws two parts of a form: the choice of a time zone, and the opening hours of a week with a row
 * for each day. The values belong to the caller, so a change shows only once it comes back as a
 * new `value`. A changed time or switch goes up from the day's row as a whole day, and from there
 * as a week with just that day. Only the list of time zones is loaded here.
 */
import type { HoursOperation } from '@/api/businesses';
import { storedTimezones } from '@/api/timezones';
import { optionsOf, SelectField, SwitchRow, TimeField } from '@/components/fields';
import { PillButton } from '@/components/PillButton';
import { useLoad } from '@/components/useLoad';
import { orFail } from '@/core/Cubit';
import { choiceText } from '@/core/choiceText';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { ErrorState } from '@/core/states';
import type { BusinessCubit } from '../BusinessCubit';
import { clockOf, DAYS, isOpen, timeOf, type Week, withOpen } from './hours';
import styles from './OpeningHours.module.css';

interface TimezoneProps {
  cubit: BusinessCubit;
  value: string;
  onChange: (timezone: string) => void;
}

/** The choice of a time zone. The present one is always on offer, even if the list doesn't have it. */
export function Timezone({ cubit, value, onChange }: TimezoneProps) {
  async function load() {
    const outcome = await cubit.getTimeZones();
    // If the request fails, the list of the last time will do.
    const kept = outcome instanceof ErrorState && (await storedTimezones());
    // `kept` is false after a good answer, so the fresh list is used. After an error without a
    // stored list, the error itself goes to `orFail`, so that it isn't mistaken for an empty list.
    return kept || orFail(outcome).timezones;
  }
  const zones = useLoad(null, load, { stored: storedTimezones });
  // The set drops doubles, and the filter drops empty names. With zones A and B, the value B
  // leaves A, B, while C gives A, B, C. Before a list is there, the value stands alone.
  const names = new Set([...(zones.data ?? []).map(({ name }) => textOf(name)), value].filter(Boolean));
  return (
    <div className={styles.timezone}>
      <SelectField
        labelText={label('app_str_timezone', 'Time zone')}
        options={optionsOf([...names])}
        value={value}
        onChange={onChange}
      />
      {zones.failure !== null && (
        <p role="alert">
          {failureText(zones.failure)}
          <PillButton onClick={zones.reload}>{label('app_str_retry', 'Retry')}</PillButton>
        </p>
      )}
    </div>
  );
}

interface WeekFieldsProps {
  value: Week;
  /**
   * Gets only the day that changed, so the caller must merge it into the week; taken as the whole
   * week, it would lose the other days.
   */
  onChange: (changed: Partial<Week>) => void;
}

export function WeekFields({ value, onChange }: WeekFieldsProps) {
  return (
    <ul className={styles.week}>
      {DAYS.map((name) => (
        <li key={name}>
          <Day value={value[name]} onChange={(day) => onChange({ [name]: day })} />
        </li>
      ))}
    </ul>
  );
}

function Day({ value, onChange }: { value: HoursOperation; onChange: (day: HoursOperation) => void }) {
  const name = choiceText(textOf(value.name));
  // Makes the field for one end of the day. The spread keeps the name and the other end, as
  // `onChange` expects a complete day. The day's name is part of the label, since the fields of
  // different days would otherwise sound alike to a screen reader.
  const time = (end: 'start_time' | 'end_time', text: string) => (
    <TimeField
      labelText={`${name}: ${text}`}
      value={clockOf(value[end])}
      // An emptied field shows the last time again.
      onChange={(clock) => clock && onChange({ ...value, [end]: timeOf(clock) })}
    />
  );
  return (
    <>
      <SwitchRow
        text={name}
        note={isOpen(value) ? undefined : label('app_str_closed', label('app_str_close', 'Closed'))}
        isOn={isOpen(value)}
        onChange={(open) => onChange(withOpen(value, open))}
      />
      {isOpen(value) && (
        <div className={styles.times}>
          {time('start_time', label('app_str_opens', 'opens'))}
          <span aria-hidden="true">–</span>
          {time('end_time', label('app_str_closes', 'closes'))}
        </div>
      )}
    </>
  );
}
