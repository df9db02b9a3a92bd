import { useState } from 'react';
import { ask } from '@/api/ask';
import { surveyDetails } from '@/api/surveys';
import { askFirst } from '@/components/dialogs/askFirst';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadForm } from '@/components/placeholders/LoadForm';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { useSendOnce } from '@/components/useSendOnce';
import { useUnloadQuestion } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useBackGuard, useClose } from '@/navigation/hooks';
import { NOTHING_TYPED } from './audience';
import { CreateSurveyStep2 } from './CreateSurveyStep2';
import { SurveyBasics } from './SurveyBasics';
import { SurveySummeryPage } from './SurveySummeryPage';
import { type AddSurveyDetails, latestOf, loadDraft } from './surveyDraft';
import { TargetedAudience } from './TargetedAudience';
import { useSurveyEdits } from './useSurveyEdits';

interface CreateSurveyProps {
  siteId: string;
  groupName: string;
  groupPicture: string;
  /** The survey to edit. Left out for a new one. */
  surveyId?: string;
}

/** Writes a survey for a group, or changes one, and publishes it. */
export function CreateSurvey({ siteId, surveyId, ...group }: CreateSurveyProps) {
  const start = useLoad('', () => loadDraft(siteId, surveyId));
  if (start.data) return <Steps {...start.data} {...group} />;
  return (
    <Screen title={label('app_str_add_survey_details', 'Add Survey Details')}>
      <LoadedPage page={start} placeholder={<LoadForm />} />
    </Screen>
  );
}

interface StepsProps {
  types: readonly string[];
  /** The draft that the wizard starts with. */
  draft: AddSurveyDetails;
  groupName: string;
  groupPicture: string;
}

/** The survey's details, a step for each question, who is asked, and the summary. */
function Steps({ types, draft: start, ...group }: StepsProps) {
  const close = useClose();
  const { draft, change, changeAudience, onTopOf, asksFirst, ...edits } = useSurveyEdits(start);
  const sendOnce = useSendOnce(start.survey_id, async (id) => (await ask(surveyDetails, { id })).data.title);
  const [typed, setTyped] = useState(NOTHING_TYPED);
  const [step, setStep] = useState(0);
  const { questionList } = draft;
  const hasChanges = edits.hasChanges || Object.values(typed).some(Boolean);
  useUnloadQuestion(hasChanges);

  function go(to: number): void {
    MyApp.removePageMessages();
    setStep(to);
  }
  const next = () => go(step + 1);

  useBackGuard(() => {
    if (step > 0) {
      // From the summary, too, the way back leads to the last question.
      go(Math.min(step - 1, questionList.length));
      return true;
    }
    if (!hasChanges) return false;
    if (draft.survey_id !== '') {
      // Only the changes get lost: the questions of a stored survey stay.
      const question = label('app_str_unsaved_changes', 'Your changes aren’t saved yet. Leave without them?');
      askFirst(question, label('app_str_leave', 'Leave'), close);
      return true;
    }
    const warning = 'If you tap on previous button then all your question details will be deleted.';
    const question = label('app_str_leave_survey', warning);
    askFirst(question, label('app_str_go_back', 'Go Back'), close, {
      title: label('app_str_survey', 'Survey'),
      deletes: true,
    });
    return true;
  });

  const question = questionList[step - 1];
  if (step === 0) {
    return <SurveyBasics types={types} earliest={start.startDate} value={draft} onChange={change} onNext={next} />;
  }
  if (question) {
    return (
      <CreateSurveyStep2
        key={step}
        position={step}
        count={questionList.length}
        value={question}
        onChange={(changed) => change({ questionList: questionList.with(step - 1, { ...question, ...changed }) })}
        onNext={next}
      />
    );
  }
  if (step === questionList.length + 1) {
    return (
      <TargetedAudience
        value={draft.targetAudience}
        onChange={changeAudience}
        typed={typed}
        onType={(changed) => setTyped({ ...typed, ...changed })}
        onNext={next}
      />
    );
  }
  async function latest(publish: () => unknown): Promise<AddSurveyDetails | null> {
    const now = await latestOf(start);
    return asksFirst(now, publish) ? null : onTopOf(now);
  }
  return <SurveySummeryPage {...{ draft, latest, sendOnce }} {...group} />;
}
