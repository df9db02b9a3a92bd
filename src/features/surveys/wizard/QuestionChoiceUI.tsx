import { Minus, Plus } from 'lucide-react';
import { useId, useState } from 'react';
import { LabelledField, TextBorderFields } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import type { AnswerTypeName } from '../answerTypes';
import { CustomBottomSheet } from './CustomBottomSheet';
import { NoteButton } from './NoteButton';
import { blankChoice, type Choice, choiceRules } from './questions';
import styles from './wizard.module.css';

interface QuestionChoiceUIProps {
  type: AnswerTypeName;
  value: readonly Choice[];
  onChange: (choices: readonly Choice[]) => void;
}

/** The choices of a question, or the words for a rating. Nothing if members answer freely. */
export function QuestionChoiceUI(props: QuestionChoiceUIProps) {
  switch (props.type) {
    case 'Dropdown':
      return (
        <div className={styles.choices}>
          <NoteButton
            text={label('app_str_enter_dropdown_values', 'Enter Dropdown Values')}
            onClick={() =>
              CustomBottomSheet.showSurveyRatingDialog(
                label('app_str_dropdown_values', 'Dropdown Values'),
                label(
                  'app_str_dropdown_values_info',
                  'You can add at least 3 dropdown values and maximum up to 10 values.',
                ),
              )
            }
          />
          <Choices {...props} hint={label('app_str_dropdown_value_here', 'Enter dropdown value here')} />
        </div>
      );
    case 'Multiple Choice Questions':
      return <Choices {...props} hint={label('app_str_enter_answer_choice', 'Enter an answer choice')} />;
    case 'Checkboxes':
      return <Choices {...props} hint={label('app_str_enter_choice_here', 'Enter your choice here')} />;
    case 'Star Rating (Out of 5)':
      return <StarLabels {...props} />;
    case 'Rating scale (Out of 10)':
      return <ScaleLabels {...props} />;
    default:
      return null;
  }
}

/** Choices to fill in and to mark as right. The last one has the buttons for more and fewer. */
function Choices({ type, value, onChange, hint }: QuestionChoiceUIProps & { hint: string }) {
  const name = useId();
  const { least, most, right } = choiceRules[type];
  // The place of the choice that was just added, which gets the focus.
  const [added, setAdded] = useState(-1);

  const write = (index: number, text: string) => onChange(value.with(index, { ...value[index]!, text }));
  const mark = (index: number, isRight: boolean) =>
    onChange(
      value.map((choice, at) => {
        if (at === index) return { ...choice, isRight };
        return right === 'one' ? { ...choice, isRight: false } : choice;
      }),
    );
  function add(): void {
    setAdded(value.length);
    onChange([...value, blankChoice]);
  }

  return (
    <>
      <p className={styles.info}>
        {label('app_str_mark_right_answer', 'Mark what is right, if the question has a right answer.')}
      </p>
      <ul className={styles.choices}>
        {value.map(({ text, isRight }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: choices come and go at the end only
          <li key={index} className={styles.choice}>
            <input
              type={right === 'one' ? 'radio' : 'checkbox'}
              name={name}
              aria-label={`${label('app_str_right_answer', 'Right answer')}: ${text || index + 1}`}
              disabled={type === 'Dropdown' && text === ''}
              checked={isRight}
              onChange={({ target }) => mark(index, target.checked)}
              // A chosen radio button doesn't change by itself, neither when it is tapped again nor by the space key.
              onClick={() => isRight && mark(index, false)}
              onKeyDown={(event) => {
                if (event.key !== ' ' || !isRight) return;
                event.preventDefault();
                mark(index, false);
              }}
            />
            <TextBorderFields
              hint={hint}
              value={text}
              onChange={(changed) => write(index, changed)}
              maxLength={150}
              autoCapitalize="sentences"
              autoFocus={index === added}
              customValidator={(typed) => typed.trim() === '' && hint}
            />
            {index === value.length - 1 && (
              <span className={styles.ends}>
                {value.length < most && (
                  <IconButton name={label('app_str_add_choice', 'Add a choice')} onClick={add}>
                    <Plus size={22} />
                  </IconButton>
                )}
                {value.length > least && (
                  <IconButton
                    name={label('app_str_remove_choice', 'Remove the last choice')}
                    onClick={() => onChange(value.slice(0, -1))}
                  >
                    <Minus size={22} />
                  </IconButton>
                )}
              </span>
            )}
          </li>
        ))}
      </ul>
    </>
  );
}

function StarLabels(props: QuestionChoiceUIProps) {
  const title = label('app_str_add_rating_lables', 'Add Rating Labels');
  const note = label(
    'app_str_rating_labels_info',
    'You can add labels above your icons to indicate what the scale represents.',
  );
  return (
    <div className={styles.choices}>
      <NoteButton text={title} onClick={() => CustomBottomSheet.showSurveyRatingDialog(title, note)} />
      <RatingLabels {...props} caption={(index) => `${index + 1} ${label('app_str_rating_star', 'Star')}`} />
    </div>
  );
}

const ScaleLabels = (props: QuestionChoiceUIProps) => (
  <div className={styles.choices}>
    <h2>{label('app_str_add_rating_lables', 'Add Rating Labels')}</h2>
    <RatingLabels {...props} caption={(index) => `${label('app_str_rating_scale', 'Scale')} ${index * 5}`} />
  </div>
);

function RatingLabels(props: QuestionChoiceUIProps & { caption: (index: number) => string }) {
  const { value, onChange, caption } = props;
  const hint = label('app_str_enter_rating_label', 'Enter a rating label');
  return value.map(({ text }, index) => (
    <LabelledField
      key={caption(index)}
      labelText={starred(caption(index))}
      hint={hint}
      value={text}
      onChange={(changed) => onChange(value.with(index, { ...blankChoice, text: changed }))}
      maxLength={20}
      autoCapitalize="sentences"
      customValidator={(typed) => typed.trim() === '' && hint}
    />
  ));
}
