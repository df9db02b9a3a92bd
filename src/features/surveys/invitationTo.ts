import { detailsLink } from '@/core/dynamicLinks';
import { label } from '@/core/LanguageLabels';

/** Returns the words that ask people to take part in a survey, and a short link to it. */
export async function invitationTo(surveyId: string, title: string): Promise<{ text: string; link: string }> {
  const link = await detailsLink('survey', 'surveyId', surveyId);
  const plea = label('app_str_survey_share_text', 'Please take part in this survey of our group.');
  return { text: `*${title}*\n${plea}\n`, link };
}
