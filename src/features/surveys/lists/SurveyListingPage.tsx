import { placeholder } from '@/components/ComingSoon';

export const SurveyListingPage = placeholder<{
  siteId: string;
  isGroupCreator: boolean;
  groupName: string;
  groupPicture: string;
}>('Survey List', 'app_str_survey_list');
