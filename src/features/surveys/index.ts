import { door } from '@/navigation/door';

export const SurveyListingPage = door(() => import('./lists/SurveyListingPage'), 'SurveyListingPage');
export const SurveyDetailsPage = door(() => import('./page/SurveyDetailsPage'), 'SurveyDetailsPage');
export const CreateSurvey = door(() => import('./wizard/CreateSurvey'), 'CreateSurvey');
export const ReviewQueScreens = door(() => import('./answer/ReviewQueScreens'), 'ReviewQueScreens');
