/*
 * Turns a question's type into the matching input, and its answer into what that input shows. The
 * answer is a single text held by the caller; the inputs keep no copy, but read it on each render
 * and report a whole new text through onChange. Each input thus translates both ways between the
 * text that is sent and its own control. Stars and Scale share Numbers for this, while the choice
 * inputs share choicesIn.
 */
import { Star } from 'lucide-react';
import { type ReactNode, useId } from 'react';
import { DateField, optionsOf, SelectField, TextBorderFields, TimeField } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import { mediumHaptic } from '@/platform/device';
import { answerOf, chosenIn } from '../answers';
import type { AnswerTypeName } from '../answerTypes';
import styles from './AnswerInput.module.css';

interface InputProps {
  /** The choices, or the labels of a rating. */
  options: readonly string[];
  /** The answer as it is sent. Empty for none. */
  answer: string;
  /**
   * Gets the complete new answer in its sent form, which takes the place of the former one.
   */
  onChange: (answer: string) => void;
}

/**
 * The keys must match the type names in the questions letter for letter. Since the record covers
 * AnswerTypeName, a name added there without an input here fails the type check.
 */
const inputs: Record<AnswerTypeName, (props: InputProps) => ReactNode> = {
  'Multiple Choice Questions': OneChoice,
  Checkboxes: SeveralChoices,
  Textbox: FreeText,
  'Star Rating (Out of 5)': Stars,
  'Rating scale (Out of 10)': Scale,
  'Date Picker': Day,
  'Time Picker': Time,
  Dropdown: DropdownList,
};

/** The fields to answer a type of question. Nothing for a type that this version doesn't know. */
export function AnswerInput({ type, ...props }: InputProps & { type: string }) {
  // A plain lookup would also find inherited members: "constructor" would yield a function that is
  // no input. For an unknown type this is false, which React draws as nothing.
  const Input = Object.hasOwn(inputs, type) && inputs[type as AnswerTypeName];
  return Input && <Input {...props} />;
}

/** Returns each option once, since options are told apart by their texts. */
const choicesIn = (options: readonly string[]): string[] => [...new Set(options)].filter(Boolean);

function OneChoice({ options, answer, onChange }: InputProps) {
  // Radio buttons with the same name exclude each other, so each question needs a name of its own
  // when several stand on one page.
  const name = useId();
  return choicesIn(options).map((option) => (
    <label key={option} className={styles.choice}>
      <input type="radio" name={name} checked={option === answer} onChange={() => onChange(option)} />
      {option}
    </label>
  ));
}

function SeveralChoices({ options, answer, onChange }: InputProps) {
  // The options are needed to read the answer, as an option may itself contain a comma: "No,Yes,
  // often" stands for two choices, not three.
  const chosen = chosenIn(answer, options);
  const choose = (option: string, isChosen: boolean) => {
    // Taken out first even when it is about to be added, so an option can't be in the answer
    // twice. A newly ticked one goes to the end.
    const others = chosen.filter((other) => other !== option);
    onChange(answerOf(isChosen ? [...others, option] : others));
  };
  return choicesIn(options).map((option) => (
    <label key={option} className={styles.choice}>
      <input
        type="checkbox"
        checked={chosen.includes(option)}
        onChange={({ target }) => choose(option, target.checked)}
      />
      {option}
    </label>
  ));
}

function FreeText({ answer, onChange }: InputProps) {
  const hint = label('app_str_enter_your_answer', 'Enter your answer');
  return <TextBorderFields hint={hint} value={answer} onChange={onChange} maxLength={300} minLines={5} />;
}

interface NumbersProps {
  highest: number;
  /**
   * Compared as a number: "4.0" checks 4, and an empty text becomes 0, which checks nothing
   * because the numbers start at 1.
   */
  answer: string;
  onChoose: (number: number) => void;
  className?: string;
  /** Draws a number, below which its label may stand. */
  children: (number: number) => ReactNode;
}

/** The numbers from 1 on, side by side. */
function Numbers({ highest, answer, onChoose, className, children }: NumbersProps) {
  const name = useId();
  const choose = (number: number) => {
    void mediumHaptic();
    onChoose(number);
  };
  return (
    <div className={className}>
      {Array.from({ length: highest }, (_, index) => index + 1).map((number) => (
        <label key={number}>
          <input
            type="radio"
            className="visually-hidden"
            name={name}
            checked={Number(answer) === number}
            onChange={() => choose(number)}
          />
          {children(number)}
        </label>
      ))}
    </div>
  );
}

function Stars({ options, answer, onChange }: InputProps) {
  // One decimal belongs to the sent form: four stars become "4.0". Reading that back lights the
  // stars from 1 to 4, and the label of the fourth is options[3].
  return (
    <Numbers highest={5} answer={answer} onChoose={(stars) => onChange(stars.toFixed(1))} className={styles.stars}>
      {(stars) => (
        <>
          <Star size={50} data-lit={stars <= Number(answer)} aria-hidden="true" />
          <span className="visually-hidden">{`${stars} / 5`}</span>
          {options[stars - 1]}
        </>
      )}
    </Numbers>
  );
}

function Scale({ options, answer, onChange }: InputProps) {
  // What the ends of the scale mean. Others read the words below, but screen readers have to say it before the choice.
  const ends: Record<number, string | undefined> = { 1: options[0], 10: options[2] };
  // Sends whole numbers without a decimal, so 10 becomes "10". The middle label, options[1],
  // belongs to no single number and stands only in the line below.
  return (
    <>
      <Numbers highest={10} answer={answer} onChoose={(number) => onChange(String(number))} className={styles.scale}>
        {(number) => (
          <>
            <span>{number}</span>
            {ends[number] && <span className="visually-hidden">{ends[number]}</span>}
          </>
        )}
      </Numbers>
      <p className={styles.ends}>
        <span>{options[0]}</span>
        <span>{options[1]}</span>
        <span>{options[2]}</span>
      </p>
    </>
  );
}

function Day({ answer, onChange }: InputProps) {
  return (
    <DateField
      labelText={label('app_str_select_date', 'Select Date')}
      // A stored answer may have a time behind the day.
      value={answer.slice(0, 10)}
      onChange={onChange}
      min="1000-01-01"
      max="2101-01-01"
    />
  );
}

function Time({ answer, onChange }: InputProps) {
  // The seconds are cut for the field and put back on a change: "09:05:00" shows as "09:05" and
  // returns as "09:05:00". An emptied field stays empty, since ":00" alone would count as an
  // answer.
  return (
    <TimeField
      labelText={label('app_str_select_time', 'Select Time')}
      value={answer.slice(0, 5)}
      onChange={(time) => onChange(time && `${time}:00`)}
    />
  );
}

function DropdownList({ options, answer, onChange }: InputProps) {
  const title = label('app_str_select_answer', 'Select an answer');
  // An answer that isn't among the options is shown as no choice, but stays with the caller until
  // the member picks something.
  return (
    <div className={styles.dropdown}>
      <SelectField
        labelText={title}
        hint={`--${title}--`}
        options={optionsOf(choicesIn(options))}
        value={options.includes(answer) ? answer : ''}
        onChange={onChange}
      />
    </div>
  );
}
