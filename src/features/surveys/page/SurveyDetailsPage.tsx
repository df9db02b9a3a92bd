import { placeholder } from '@/components/ComingSoon';

export const SurveyDetailsPage = placeholder<{ surveyId: string; title?: string }>('Survey', 'app_str_survey');
