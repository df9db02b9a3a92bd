import { List, type LucideIcon, Minus, Plus, Presentation } from 'lucide-react';
import { useId } from 'react';
import { choicesOf, DateField, LabelledField, SelectField, SwitchRow } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { Note } from '@/components/Note';
import { StepPage } from '@/components/StepPage';
import { today } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { CLASSIC, formatText, ONE_AT_A_TIME } from '../formats';
import { CustomBottomSheet } from './CustomBottomSheet';
import { NoteButton } from './NoteButton';
import { blankQuestion } from './questions';
import { type AddSurveyDetails, MOST_QUESTIONS } from './surveyDraft';
import styles from './wizard.module.css';

interface DraftProps {
  value: AddSurveyDetails;
  onChange: (changed: Partial<Omit<AddSurveyDetails, 'targetAudience'>>) => void;
}

interface SurveyBasicsProps extends DraftProps {
  /** The kinds of surveys that there are. */
  types: readonly string[];
  /** The start date that the draft came with. It may lie in the past. */
  earliest: string;
  onNext: () => void;
}

/** The first step: what the survey is about, how it is answered, and when. */
export function SurveyBasics({ types, earliest, onNext, ...draft }: SurveyBasicsProps) {
  const { value, onChange } = draft;
  const name = label('app_str_enter_survey_name', 'Enter Survey name');
  const description = label('app_str_enter_description', 'Enter description..');
  // The survey's own type stays, even if it isn't on offer any more.
  const offered = value.surveyType === '' || types.includes(value.surveyType) ? types : [...types, value.surveyType];
  return (
    <StepPage title={label('app_str_add_survey_details', 'Add Survey Details')} onNext={onNext}>
      <LabelledField
        labelText={starred(label('app_str_survey_name', 'Survey Name*'))}
        hint={name}
        value={value.surveyName}
        onChange={(surveyName) => onChange({ surveyName })}
        maxLength={30}
        autoCapitalize="sentences"
        customValidator={(text) => text.trim() === '' && name}
      />
      <LabelledField
        labelText={starred(label('app_str_select_survey_description', 'Survey Description'))}
        hint={description}
        value={value.surveyDescription}
        onChange={(surveyDescription) => onChange({ surveyDescription })}
        minLines={5}
        maxLength={300}
        autoCapitalize="sentences"
        customValidator={(text) => text.trim() === '' && description}
      />
      <SelectField
        labelText={starred(label('app_str_survey_type', 'Select Survey Type*'))}
        options={choicesOf(offered)}
        value={value.surveyType}
        onChange={(surveyType) => onChange({ surveyType })}
      />
      <FormatChoice {...draft} />
      <QuestionCount {...draft} />
      <div>
        <SwitchRow
          text={`${label('app_str_show_results', 'Show results')}?`}
          isOn={value.show_results}
          onChange={(show_results) => onChange({ show_results })}
        />
        <SwitchRow
          text={`${label('app_str_show_certificates', 'Show certificates')}?`}
          isOn={value.show_certificates}
          onChange={(show_certificates) => onChange({ show_certificates })}
        />
        <Note>
          {label('app_str_results_not_shown', 'Both are saved, but the app doesn’t show results or certificates yet.')}
        </Note>
        <SwitchRow
          text={`${label('app_str_anonymous_user_allowed', 'Anonymous user allowed')}?`}
          isOn={value.is_anonymous_allowed}
          onChange={(is_anonymous_allowed) => onChange({ is_anonymous_allowed })}
        />
      </div>
      <Dates earliest={earliest} {...draft} />
    </StepPage>
  );
}

function FormatChoice({ value, onChange }: DraftProps) {
  const name = useId();
  const chosen = value.surveyFormat === ONE_AT_A_TIME ? ONE_AT_A_TIME : CLASSIC;
  const format = (surveyFormat: number) => ({
    name,
    title: formatText(surveyFormat),
    isSelected: surveyFormat === chosen,
    onSelect: () => onChange({ surveyFormat }),
  });
  return (
    <fieldset className={styles.formats}>
      <legend>{starred(label('app_str_choose_survey_format', 'Choose a survey format*'))}</legend>
      <NoteButton
        text={label('app_str_right_for_me', 'Which format is right for me')}
        onClick={() => CustomBottomSheet.showSurveyFormatInfo()}
      />
      <SurveyFormatBox
        {...format(CLASSIC)}
        Icon={List}
        description={label('app_str_survey_classic_short', 'Show all questions on a page at once')}
      />
      <SurveyFormatBox
        {...format(ONE_AT_A_TIME)}
        Icon={Presentation}
        description={label('app_str_survey_one_question_short', 'Automatically scroll to the next question')}
      />
    </fieldset>
  );
}

interface SurveyFormatBoxProps {
  /** The name that the radio buttons of one choice share. */
  name: string;
  title: string;
  description: string;
  Icon: LucideIcon;
  isSelected: boolean;
  onSelect: () => void;
}

const SurveyFormatBox = ({ name, title, description, Icon, isSelected, onSelect }: SurveyFormatBoxProps) => (
  <label className={styles.format}>
    <input type="radio" name={name} checked={isSelected} onChange={onSelect} />
    <Icon size={25} aria-hidden="true" />
    <b>{title}</b>
    <span>{description}</span>
  </label>
);

function QuestionCount({ value: { questionList }, onChange }: DraftProps) {
  const id = useId();
  const heading = label('app_str_how_many_questions', 'How many questions do you want to add to this survey?*');
  return (
    // biome-ignore lint/a11y/useSemanticElements: a legend can't stand beside the buttons
    <div role="group" aria-labelledby={id} className={styles.count}>
      <span id={id}>{starred(heading)}</span>
      <div>
        <IconButton
          name={label('app_str_fewer_questions', 'One question less')}
          disabled={questionList.length === 1}
          onClick={() => onChange({ questionList: questionList.slice(0, -1) })}
        >
          <Minus size={18} />
        </IconButton>
        <output>{questionList.length}</output>
        <IconButton
          name={label('app_str_more_questions', 'One question more')}
          disabled={questionList.length >= MOST_QUESTIONS}
          onClick={() => onChange({ questionList: [...questionList, blankQuestion()] })}
        >
          <Plus size={18} />
        </IconButton>
      </div>
    </div>
  );
}

const LATEST = '2101-01-01';

/** The dates of a survey. Each one takes the later ones along, so that they never run backwards. */
function Dates({ earliest, value, onChange }: DraftProps & Pick<SurveyBasicsProps, 'earliest'>) {
  const { startDate, endDate, expireDate } = value;
  const required = (day: string) => day === '' && label('app_str_select_date', 'Select Date');
  return (
    <>
      <DateField
        labelText={label('app_str_survey_start_date', 'Start Date')}
        min={earliest < today() ? earliest : today()}
        max={LATEST}
        value={startDate}
        onChange={(day) => onChange(day ? { startDate: day, endDate: day, expireDate: day } : { startDate: day })}
        customValidator={required}
      />
      <DateField
        labelText={label('app_str_survey_end_date', 'End Date')}
        min={startDate}
        max={LATEST}
        value={endDate}
        onChange={(day) => onChange(day ? { endDate: day, expireDate: day } : { endDate: day })}
        customValidator={required}
      />
      <DateField
        labelText={label('app_str_expiry_date', 'Expiry Date')}
        min={endDate}
        max={LATEST}
        value={expireDate}
        onChange={(day) => onChange({ expireDate: day })}
        customValidator={required}
      />
    </>
  );
}
