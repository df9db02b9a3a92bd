import { ask } from '@/api/ask';
import { participantAnswerLists } from '@/api/surveys';
import { fetchOrTell } from '@/core/MyApp';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { mediumHaptic } from '@/platform/device';
import { ReviewQueScreens } from '..';

/** Loads what a member has answered, and opens that. */
export async function reviewAnswers(
  stack: PageStack,
  survey_id: string,
  user_id: string,
  isClassic: boolean,
): Promise<void> {
  void mediumHaptic();
  const answers = await fetchOrTell(() => ask(participantAnswerLists, { survey_id, user_id }));
  if (!answers) return;
  RouteGenerator.newPageWithouName(stack, <ReviewQueScreens questions={answers.data} isClassic={isClassic} isReview />);
}
