import type { SurveyDetails } from '@/api/surveys';
import { placeholder } from '@/components/ComingSoon';

export const CreateSurvey = placeholder<{
  siteId: string;
  groupName: string;
  groupPicture: string;
  /** The survey to edit; a new one without it. */
  survey?: SurveyDetails;
}>('Add Survey Details', 'app_str_add_survey_details');
