import type { SurveyQuestion } from '@/api/surveys';
import { placeholder } from '@/components/ComingSoon';

export const ReviewQueScreens = placeholder<{
  /** `right_answer` is what stands in the inputs: nothing where the member is to answer. */
  questions: readonly SurveyQuestion[];
  /** Whether all questions stand on one page. */
  isClassic: boolean;
  /** Whether the answers are only shown. */
  isReview?: boolean;
  surveyId?: string;
  title?: string;
  siteId?: string;
}>('Review Questions', 'app_str_review_questions');
