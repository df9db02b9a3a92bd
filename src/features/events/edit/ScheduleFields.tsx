import { Globe } from 'lucide-react';
import { DateField, RadioGroup, TimeField } from '@/components/fields';
import { today } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { useOpenPage } from '@/navigation/hooks';
import { isRepeated } from '../schedule';
import styles from './edit.module.css';
import {
  type DraftProps,
  type EventDraft,
  endDayProblem,
  endTimeProblem,
  hasDay,
  lastDayProblem,
  movedEnd,
  movedStart,
  movedStartTime,
  repetitionOptions,
  startTimeProblem,
  whenProblem,
} from './eventDraft';
import { TimezoneSelection } from './TimezoneSelection';

/** The first day that a new event can have: today, on the device or in its first time zone, whichever is earlier. */
const firstDay = ({ start_date }: EventDraft) => (start_date < today() ? start_date : today());

/** The fields for when the event takes place, and how often. */
export function ScheduleFields({ value, start, onChange }: DraftProps) {
  const openPage = useOpenPage();
  const startText = label('app_str_start_event', 'Start event');
  const endText = label('app_str_end_event', 'End event');
  const time = label('app_str_time', 'Time');
  const shownDay = (day: string) => (hasDay(day) ? day : '');
  /** Returns the day as it is stored. An empty field stays "0000-00-00" if the stored event has that for no day. */
  const storedAs = (stored: string, day: string) => (day === shownDay(stored) ? stored : day);

  const chooseTimezone = () =>
    openPage(<TimezoneSelection onSelect={(timezoneName, timezone_id) => onChange({ timezoneName, timezone_id })} />);

  return (
    <>
      <RadioGroup
        isInRow
        labelText={starred(label('app_str_set_schedule', 'Schedule'))}
        options={repetitionOptions(start)}
        value={value.event_repeat}
        onChange={(event_repeat) => onChange({ event_repeat })}
      />
      {/* biome-ignore lint/a11y/useSemanticElements: a fieldset would want a legend, which the first field is */}
      <div role="group" aria-label={startText} className={styles.when}>
        <DateField
          labelText={startText}
          min={start.id === '' ? firstDay(start) : undefined}
          value={shownDay(value.start_date)}
          onChange={(day) => onChange(movedStart(value, day))}
          customValidator={whenProblem}
        />
        <TimeField
          labelText={time}
          value={value.start_time}
          onChange={(start_time) => onChange(movedStartTime(value, start_time))}
          customValidator={(start_time) => startTimeProblem({ ...value, start_time }, start)}
        />
      </div>
      {/* biome-ignore lint/a11y/useSemanticElements: as above */}
      <div role="group" aria-label={endText} className={styles.when}>
        <DateField
          labelText={endText}
          min={value.start_date}
          value={shownDay(value.end_date)}
          onChange={(day) => onChange(movedEnd(value, day))}
          customValidator={(day) => endDayProblem({ ...value, end_date: storedAs(value.end_date, day) })}
        />
        <TimeField
          labelText={time}
          value={value.end_time}
          onChange={(end_time) => onChange({ end_time })}
          customValidator={(end_time) => endTimeProblem({ ...value, end_time })}
        />
      </div>
      {isRepeated(value) && (
        <DateField
          labelText={label('app_str_last_date_of_event', 'Last date of event')}
          min={shownDay(value.end_date)}
          value={shownDay(value.event_end_date)}
          onChange={(event_end_date) => onChange({ event_end_date })}
          customValidator={(day) =>
            lastDayProblem({ ...value, event_end_date: storedAs(value.event_end_date, day) }, start)
          }
        />
      )}
      <button type="button" className={styles.timezone} onClick={chooseTimezone}>
        <Globe size={24} aria-hidden="true" />
        <span>
          {value.timezoneName} <small>- {label('app_str_timezone', 'Time zone')}</small>
        </span>
      </button>
    </>
  );
}
