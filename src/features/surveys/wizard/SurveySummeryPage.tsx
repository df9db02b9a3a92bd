import { ArrowRight } from 'lucide-react';
import { ask } from '@/api/ask';
import { surveyDetails } from '@/api/surveys';
import { Picture } from '@/components/Picture';
import { Screen } from '@/components/Screen';
import { SocialButton } from '@/components/SocialButton';
import { TextButton } from '@/components/TextButton';
import type { useSendOnce } from '@/components/useSendOnce';
import { useStepStart } from '@/components/useStepStart';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { useOpenPage, useReplace } from '@/navigation/hooks';
import { mediumHaptic } from '@/platform/device';
import { ReviewQueScreens } from '..';
import { ONE_AT_A_TIME } from '../formats';
import { DraftFacts } from './DraftFacts';
import { questionToSend } from './questions';
import { SurveySuccessfullyPublishedPage } from './SurveySuccessfullyPublishedPage';
import { type AddSurveyDetails, saveSurvey } from './surveyDraft';
import styles from './wizard.module.css';

interface SurveySummeryPageProps {
  draft: AddSurveyDetails;
  /**
   * Returns the draft with all that has been saved on other devices meanwhile. Null if the member is asked first what of
   * that should stay; `publish` is called once they have answered.
   */
  latest: (publish: () => unknown) => Promise<AddSurveyDetails | null>;
  sendOnce: ReturnType<typeof useSendOnce>;
  groupName: string;
  groupPicture: string;
}

/** Whether the club still has to approve a survey. False if that can't be found out: the survey is saved by now. */
const waitsForClub = (id: string): Promise<boolean> =>
  ask(surveyDetails, { id }).then(
    ({ data }) => data.approval_status === 0,
    () => false,
  );

/** The last look at a survey before the group gets it. */
export function SurveySummeryPage({ draft, latest, sendOnce, groupName, groupPicture }: SurveySummeryPageProps) {
  const openPage = useOpenPage();
  const replace = useReplace();

  function review(): void {
    void mediumHaptic();
    const isClassic = draft.surveyFormat !== ONE_AT_A_TIME;
    const questions = draft.questionList.map(questionToSend);
    openPage(<ReviewQueScreens questions={questions} isClassic={isClassic} isReview />);
  }

  const publish = (): Promise<boolean> =>
    act(async () => {
      const survey = await latest(publish);
      if (!survey) return;
      let surveyId = '';
      await sendOnce(survey.surveyName, async (id) => {
        surveyId = await saveSurvey({ ...survey, survey_id: id });
      });
      const isWaiting = await waitsForClub(surveyId);
      replace(<SurveySuccessfullyPublishedPage surveyId={surveyId} draft={survey} isWaiting={isWaiting} />);
    });

  return (
    <Screen
      title={label('app_str_summary_survey', 'Summary of the survey')}
      footer={<SocialButton text={label('app_str_publish', 'Publish')} onClick={publish} />}
    >
      <div ref={useStepStart()} tabIndex={-1} className={styles.summary}>
        <section>
          <img src={AssetPath.survey_review} alt="" />
          <DraftFacts draft={draft} />
          <TextButton className={styles.review} onClick={review}>
            {label('app_str_review_questions', 'Review Questions')}
            <ArrowRight size={18} aria-hidden="true" />
          </TextButton>
        </section>
        <Picture src={groupPicture} className={styles.groupPicture} />
        <b>{groupName}</b>
        <p>{label('app_str_survey_display_this_group', 'Your created survey will display for this group')}</p>
      </div>
    </Screen>
  );
}
