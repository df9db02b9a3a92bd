import { CircleCheck, Hourglass } from 'lucide-react';
import { Note } from '@/components/Note';
import { Screen } from '@/components/Screen';
import { SocialButton } from '@/components/SocialButton';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell } from '@/core/MyApp';
import { AddNewPostPage } from '@/features/posts';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { PageTitle } from '@/navigation/PageTitle';
import { lightHaptic } from '@/platform/device';
import { invitationTo } from '../invitationTo';
import { DraftFacts } from './DraftFacts';
import type { AddSurveyDetails } from './surveyDraft';
import styles from './wizard.module.css';

interface SurveySuccessfullyPublishedPageProps {
  surveyId: string;
  /** The survey as it was published. */
  draft: AddSurveyDetails;
  /** Whether the club still has to approve the survey. */
  isWaiting: boolean;
}

/** Tells that a survey is published, and offers to invite the group to it. */
export function SurveySuccessfullyPublishedPage({ surveyId, draft, isWaiting }: SurveySuccessfullyPublishedPageProps) {
  const openPage = useOpenPage();
  const close = useClose();

  async function invite(): Promise<void> {
    void lightHaptic();
    const invitation = await fetchOrTell(() => invitationTo(surveyId, draft.surveyName));
    if (!invitation) return;
    const { text, link } = invitation;
    const post = { contentType: 'text', contents: `${text}\n${link}`, link } as const;
    openPage(<AddNewPostPage isFromGrouping post_id={draft.siteId} isActive {...post} callback={close} />);
  }

  return (
    <Screen>
      <div className={styles.published}>
        <img src={AssetPath.survey_create_success} alt="" />
        <PageTitle>
          <CircleCheck size={22} aria-hidden="true" />
          {label('app_str_survey_successfully_published', 'Survey has been successfully published.')}
        </PageTitle>
        {isWaiting && (
          <div>
            <Note Icon={Hourglass}>
              {label('app_str_survey_waits', 'The club looks at it first. Until then, nobody can answer it.')}
            </Note>
          </div>
        )}
        <DraftFacts draft={draft} />
        <p>
          {label(
            'app_str_survey_share_post_in_group',
            'Share post in group about this survey and appeal to group member to take part in this survey',
          )}
        </p>
        <SocialButton text={label('app_str_share_post_in_group', 'Share post in group')} onClick={invite} />
        <span>{label('app_str_or', 'OR')}</span>
        <SocialButton text={label('app_str_goto_group', 'Go to group')} onClick={() => close()} />
      </div>
    </Screen>
  );
}
