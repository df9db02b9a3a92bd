import { useState } from 'react';
import { DateField, LabelledField, type Option, RadioGroup, SelectField } from '@/components/fields';
import { Note } from '@/components/Note';
import { today } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { PayGroupScreen, type PayTabProps } from './PayGroupScreen';

/** Where a member plans repeated payments. They only make the first one: nothing carries out the plan yet. */
export function PayFrequentlyScreen(props: PayTabProps) {
  const [frequency, setFrequency] = useState('');
  const chosen = payFreqList().find(({ value }) => value === frequency);
  const name = label('app_str_select_frequency', 'Select Frequency');
  return (
    <PayGroupScreen {...props}>
      <Note>{label('app_str_pay_once_now', "You pay once now. Later payments aren't made by themselves.")}</Note>
      <SelectField labelText={name} hint={name} options={payFreqList()} value={frequency} onChange={setFrequency} />
      {chosen && <WeeklyFreq periods={chosen.periods} />}
    </PayGroupScreen>
  );
}

/** Returns the day, or the earliest one if the day lies before it: no choice here may keep the member from paying. */
const notBefore = (earliest: string, day: string) => (day < earliest ? earliest : day);

/** The fields for the first day, and for the end: a day, or a number of periods. */
function WeeklyFreq({ periods }: { periods: string }) {
  const [start, setStart] = useState(today);
  const [end, setEnd] = useState(today);
  const [weekday, setWeekday] = useState('Monday');
  const [mode, setMode] = useState('date');
  const [number, setNumber] = useState('');
  const numberName = label('app_str_enter_number', 'Enter Number');
  const startFrom = (chosen: string) => {
    const day = notBefore(today(), chosen);
    setStart(day);
    setEnd(notBefore(day, end));
  };
  return (
    <>
      <DateField
        labelText={label('app_str_membership_plan_start_date', 'Start Date')}
        min={today()}
        value={start}
        onChange={startFrom}
      />
      <RadioGroup
        isInRow
        labelText={label('app_str_payment_duration', 'Duration')}
        options={[
          { value: 'date', text: label('app_str_payment_until_date', 'Select Date') },
          { value: 'number', text: periods },
        ]}
        value={mode}
        onChange={setMode}
      />
      {mode === 'number' ? (
        <LabelledField
          labelText={numberName}
          hint={numberName}
          value={number}
          onChange={setNumber}
          restrictSpecialChars
          maxLength={4}
        />
      ) : (
        <>
          <DateField
            labelText={label('app_str_membership_plan_end_date', 'End Date')}
            min={start}
            value={end}
            onChange={(chosen) => setEnd(notBefore(start, chosen))}
          />
          <SelectField
            labelText={label('app_str_dat', 'Day')}
            options={dayList()}
            value={weekday}
            onChange={setWeekday}
          />
        </>
      )}
    </>
  );
}

interface PayFreqModel extends Option {
  /** The words of the choice to end after a number of periods: "Enter number of weeks". */
  periods: string;
}

const payFreqList = (): PayFreqModel[] => [
  {
    value: 'Daily',
    text: label('app_str_daily', 'Daily'),
    periods: label('app_str_number_of_days', 'Enter number of days'),
  },
  {
    value: 'Weekly',
    text: label('app_str_weekly', 'Weekly'),
    periods: label('app_str_number_of_weeks', 'Enter number of weeks'),
  },
  {
    value: 'Monthly',
    text: label('app_str_monthly', 'Monthly'),
    periods: label('app_str_number_of_months', 'Enter number of months'),
  },
  {
    value: 'Quarterly',
    text: label('app_str_quarterly', 'Quarterly'),
    periods: label('app_str_number_of_quarters', 'Enter number of quarters'),
  },
  {
    value: 'Half Quarterly',
    text: label('app_str_half_quarterly', 'Half Quarterly'),
    periods: label('app_str_number_of_half_years', 'Enter number of half years'),
  },
  {
    value: 'Yearly',
    text: label('app_str_yearly', 'Yearly'),
    periods: label('app_str_number_of_years', 'Enter number of years'),
  },
];

const dayList = (): Option[] => [
  { value: 'Monday', text: label('app_str_monday', 'Monday') },
  { value: 'Tuesday', text: label('app_str_tuesday', 'Tuesday') },
  { value: 'Wednesday', text: label('app_str_wednesday', 'Wednesday') },
  { value: 'Thursday', text: label('app_str_thursday', 'Thursday') },
  { value: 'Friday', text: label('app_str_friday', 'Friday') },
  { value: 'Saturday', text: label('app_str_saturday', 'Saturday') },
  { value: 'Sunday', text: label('app_str_sunday', 'Sunday') },
];
