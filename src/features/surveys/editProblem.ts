import type { SurveyDetails } from '@/api/surveys';
import { label } from '@/core/LanguageLabels';

/** Returns why a survey can't be edited: once it is published, members may have answered. Empty if it can. */
export const editProblem = ({ approval_status }: SurveyDetails): string =>
  approval_status === 0 ? '' : label('app_str_edit_pending_survey', 'You can edit only survey pending mode.');
