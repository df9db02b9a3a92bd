import { detailsLink } from '@/core/dynamicLinks';
import { label } from '@/core/LanguageLabels';

/** What is said to those who are asked to take part, and a short link to the survey. */
export async function invitationTo(surveyId: string, title: string): Promise<{ text: string; link: string }> {
  const link = await detailsLink('survey', 'surveyId', surveyId);
  const plea = label('app_str_survey_share_text', 'Please take part in this survey of our group.');
  return { text: `*${title}*\n${plea}\n`, link };
}
