/*
 * Loads a survey by its id and shows it with what the member can do: share it or take part, or,
 * for its author, edit or delete it. The loaded survey goes down to the facts, the actions and the
 * footer. Their changes come back through one function, which renews the survey and raises
 * surveysRefresh for the lists. A deletion instead closes the page with a result and raises the
 * signal itself.
 */
import { Pencil, Share2, Trash2 } from 'lucide-react';
import { ask } from '@/api/ask';
import { deleteSurvey, type SurveyDetails, surveyDetails } from '@/api/surveys';
import { askToDelete } from '@/components/dialogs/askFirst';
import { IconButton } from '@/components/IconButton';
import { LoadedPage } from '@/components/LoadedPage';
import { OutOfDate } from '@/components/OutOfDate';
import { Screen } from '@/components/Screen';
import { isRefused, useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';
import { useClose } from '@/navigation/hooks';
import { showPage } from '@/navigation/RouteGenerator';
import { lightHaptic, mediumHaptic } from '@/platform/device';
import { CreateSurvey } from '..';
import { editProblem } from '../editProblem';
import { invitationTo } from '../invitationTo';
import { surveysRefresh } from '../surveysRefresh';
import { isAuthor } from './isAuthor';
import { Participation } from './Participation';
import styles from './SurveyDetailsPage.module.css';
import { LoadSurvey, SurveyFacts } from './SurveyFacts';

interface SurveyDetailsPageProps {
  surveyId: string;
  /** Shown until the survey has come. */
  title?: string;
}

/** A survey, and what the member can do about it. Closes with "delete" once its author has deleted it. */
export function SurveyDetailsPage({ surveyId, title = '' }: SurveyDetailsPageProps) {
  const page = useLoad(surveyId, async () => (await ask(surveyDetails, { id: surveyId })).data);
  const survey = page.data;
  // The loaded title wins over the one passed in, which may be older. If both are missing, the
  // name is empty, and the placeholder draws a bar in place of the heading.
  const name = survey?.title ?? title;
  // Null until the survey has come, and also after a refusal, even if the page data still holds a
  // survey. Actions and footer go away in both cases.
  const present = isRefused(page) ? null : survey;
  // Doesn't wait for the renewal: the lists are told at once, and each loads its own data.
  const showChanges = () => {
    void page.renew();
    surveysRefresh.raise();
  };
  return (
    <Screen
      title={label('app_str_survey', 'Survey')}
      actions={present && <Actions survey={present} onEdited={showChanges} />}
      footer={present && <Participation survey={present} onAnswered={showChanges} />}
    >
      {present && <OutOfDate page={page} />}
      {name !== '' && <h2 className={styles.title}>{name}</h2>}
      <LoadedPage mayBeGone page={page} placeholder={<LoadSurvey hasTitle={name !== ''} />}>
        {(loaded) => <SurveyFacts survey={loaded} />}
      </LoadedPage>
    </Screen>
  );
}

function Actions({ survey, onEdited }: { survey: SurveyDetails; onEdited: () => void }) {
  // Fetched here, as a hook must be called from a component; the plain function that deletes gets
  // it as an argument.
  const close = useClose<'delete'>();
  return (
    <>
      {isAuthor(survey) && (
        <>
          <IconButton name={label('app_str_delete', 'Delete')} onClick={() => remove(survey.id, close)}>
            <Trash2 size={20} />
          </IconButton>
          <IconButton name={label('app_str_edit', 'Edit')} onClick={() => edit(survey, onEdited)}>
            <Pencil size={20} />
          </IconButton>
        </>
      )}
      <IconButton name={label('app_str_share_app', 'Share')} onClick={() => share(survey)}>
        <Share2 size={20} />
      </IconButton>
    </>
  );
}

function remove(survey_id: string, close: (result: 'delete') => void): void {
  const question = label('app_str_ask_delete_survey', 'Are you sure you want to delete survey ?');
  // Runs only once the question is confirmed. If the request throws, the lines after it are
  // skipped, so the page stays open and the lists stay as they are.
  const run = () =>
    act(async () => {
      const { message } = await ask(deleteSurvey, { survey_id });
      MyApp.showSuccess(message);
      // The result makes the list item that opened this page reset its filter. The signal after it
      // also reaches lists that didn't open the page, such as the one in the other tab.
      close('delete');
      surveysRefresh.raise();
    });
  askToDelete(question, run, label('app_str_delete_survey', 'Delete Survey'));
}

function edit(survey: SurveyDetails, onEdited: () => void): void {
  void mediumHaptic();
  // Empty for status 0, which lets the edit go on; any other status gives a text, which is shown
  // instead of the edit page.
  const problem = editProblem(survey);
  if (problem) {
    MyApp.showToast(problem);
    return;
  }
  const { id, site_id, site } = survey;
  // The same page as for a new survey; the survey id is what tells it which one to edit.
  showPage(<CreateSurvey siteId={site_id} groupName={site.name} groupPicture={site.logo} surveyId={id} />, {
    callback: onEdited,
  });
}

async function share({ id, title }: SurveyDetails): Promise<void> {
  void lightHaptic();
  // Covers both the making of the link and the sharing, so a failure of either ends in a message.
  try {
    const { text, link } = await invitationTo(id, title);
    await ShareData.shareExtendedProfile(text, link);
  } catch (error) {
    MyApp.showFailure(error);
  }
}
