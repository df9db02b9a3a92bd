import { placeholder } from '@/components/ComingSoon';

export const SurveyListingPage = placeholder<{
  siteId: string;
  isGroupCreator: boolean;
  groupName: string;
  groupPicture: string;
}>('Surveys');
export const SurveyDetailsPage = placeholder<{ surveyId: string; title?: string }>('Survey');
