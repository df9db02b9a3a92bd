/*
 * Decides what stands below a survey: its pending or approved state, a note that the member has
 * already answered, or the button to take part. The button loads the questions and opens them as a
 * page. A result from that page marks the member as done here and tells the parent, which loads
 * the survey again.
 */
import { useState } from 'react';
import { ask, orRenew } from '@/api/ask';
import { type SurveyDetails, surveyAnswerList } from '@/api/surveys';
import { SocialButton } from '@/components/SocialButton';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell } from '@/core/MyApp';
import { readable } from '@/core/record';
import { useOpenPage } from '@/navigation/hooks';
import { mediumHaptic } from '@/platform/device';
import { ReviewQueScreens } from '..';
import { CLASSIC } from '../formats';
import { isAuthor } from './isAuthor';
import styles from './Participation.module.css';

interface ParticipationProps {
  survey: SurveyDetails;
  onAnswered: () => void;
}

/** Stands below a survey: the button to take part, or why there is none. */
export function Participation({ survey, onAnswered }: ParticipationProps) {
  const openPage = useOpenPage();
  const { id, title, site, formet_type } = survey;
  /** Whether the member has just answered. The survey on view may not know that yet. */
  const [hasAnswered, setHasAnswered] = useState(false);

  // Sets the flag first, so that the button goes at once and doesn't wait until the parent has the
  // survey anew.
  function finish(): void {
    setHasAnswered(true);
    onAnswered();
  }
  async function participate(): Promise<void> {
    void mediumHaptic();
    const questions = await fetchOrTell(() => orRenew(ask(surveyAnswerList, { survey_id: id })));
    // Without questions no page opens, and the button stays for another try.
    if (!questions) return;
    openPage<'refresh'>(
      <ReviewQueScreens
        questions={readable(questions.data)}
        isClassic={formet_type === CLASSIC}
        surveyId={id}
        title={title}
        siteId={site.id}
      />,
      { callback: (result) => result && finish() },
    );
  }

  // The order of these checks matters: the status comes before all else, so with any value but 1
  // nobody gets the button.
  if (survey.approval_status !== 1) {
    return <p className={styles.pending}>{label('app_str_survey_pending', 'Pending')}</p>;
  }
  // Comes before the check for answers, so authors never get the button for their own survey.
  if (isAuthor(survey)) return <p className={styles.state}>{label('app_str_survey_approved', 'Approved')}</p>;
  if (survey.isUserAttended || hasAnswered) {
    return <p className={styles.state}>{label('app_str_already_participated', 'Already Participated')}</p>;
  }
  return <SocialButton text={label('app_str_participate', 'Participate')} onClick={participate} />;
}
