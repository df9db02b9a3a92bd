import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { plain } from '@/core/starred';
import { formatText } from '../formats';
import { TitleValue } from '../TitleValue';
import type { AddSurveyDetails } from './surveyDraft';

export const DraftFacts = ({ draft }: { draft: AddSurveyDetails }) => (
  <div>
    <TitleValue title={plain(label('app_str_survey_name', 'Survey Name*'))} value={draft.surveyName} />
    <TitleValue title={label('app_str_type_of_survey', 'Survey Type')} value={choiceText(draft.surveyType)} />
    <TitleValue title={label('app_str_survey_format', 'Survey Format')} value={formatText(draft.surveyFormat)} />
    <TitleValue title={label('app_str_num_of_que', 'Number Of Questions')} value={draft.questionList.length} />
  </div>
);
