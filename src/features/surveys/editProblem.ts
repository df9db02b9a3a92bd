import type { SurveyDetails } from '@/api/surveys';
import { label } from '@/core/LanguageLabels';

/** Once a survey is published, members may have answered its questions. Nothing while it can be edited. */
export const editProblem = ({ approval_status }: SurveyDetails): string =>
  approval_status === 0 ? '' : label('app_str_edit_pending_survey', 'You can edit only survey pending mode.');
