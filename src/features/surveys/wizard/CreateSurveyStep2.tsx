import { LabelledField } from '@/components/fields';
import { StepPage } from '@/components/StepPage';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { useStack } from '@/navigation/hooks';
import { AnswerTypeField } from './AnswerTypeField';
import { QuestionChoiceUI } from './QuestionChoiceUI';
import { type SurveyQuestionModel, startOf } from './questions';

interface CreateSurveyStep2Props {
  /** The question's place among all questions, from 1. */
  position: number;
  count: number;
  value: SurveyQuestionModel;
  onChange: (changed: Partial<SurveyQuestionModel>) => void;
  onNext: () => void;
}

/** One question: what is asked, and how it is answered. */
export function CreateSurveyStep2({ position, count, value, onChange, onNext }: CreateSurveyStep2Props) {
  const stack = useStack();
  const title = label('app_str_enter_question_title', 'Enter your question here');
  const place = `${position} ${label('app_str_out_of', 'out of')} ${count}`;
  return (
    <StepPage
      title={`${label('app_str_question', 'Question')} ${place}`}
      previous={{ text: label('app_str_previous', 'Previous'), run: () => stack.back() }}
      onNext={onNext}
    >
      <LabelledField
        labelText={starred(label('app_str_quesetion_title', 'Question Title'))}
        hint={title}
        value={value.title}
        onChange={(text) => onChange({ title: text })}
        maxLength={150}
        autoCapitalize="sentences"
        customValidator={(text) => text.trim() === '' && title}
      />
      <LabelledField
        labelText={label('app_str_question_desc', 'Question Description')}
        hint={label('app_str_enter_question_desc', 'Enter your question description here')}
        value={value.description}
        onChange={(description) => onChange({ description })}
        minLines={5}
        maxLength={300}
        autoCapitalize="sentences"
      />
      <AnswerTypeField value={value.answerType} onChange={(type) => onChange(startOf(type))} />
      <QuestionChoiceUI type={value.answerType} value={value.choices} onChange={(choices) => onChange({ choices })} />
    </StepPage>
  );
}
