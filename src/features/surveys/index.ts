/*
 * Offers the four survey screens through dynamic imports, so that importing this index doesn't
 * load the modules of the screens themselves.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

export const SurveyListingPage = lazyScreen(() => import('./lists/SurveyListingPage'), 'SurveyListingPage');
export const SurveyDetailsPage = lazyScreen(() => import('./page/SurveyDetailsPage'), 'SurveyDetailsPage');
export const CreateSurvey = lazyScreen(() => import('./wizard/CreateSurvey'), 'CreateSurvey');
export const ReviewQueScreens = lazyScreen(() => import('./answer/ReviewQueScreens'), 'ReviewQueScreens');
