import { type Ref, useRef } from 'react';
import { SwitchRow } from '@/components/fields';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { SocialButton } from '@/components/SocialButton';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import { thisBusinessId } from '@/core/ownBusiness';
import { CreateJobPost, JobListing } from '@/features/jobs';
import { useOpenPage, useReplace } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { JobDetailsFields } from './JobDetailsFields';
import { isLookingForJob } from './profileDraft';
import type { ProfileSaves } from './useProfileSaves';

interface WorkFieldsProps {
  saves: ProfileSaves;
  onSaveDetails: () => void;
  /** The top of the job details, to scroll there. */
  detailsRef: Ref<HTMLDivElement>;
}

/** The fields for whether the member has work to give, or else looks for some. */
export function WorkFields({ saves, onSaveDetails, detailsRef }: WorkFieldsProps) {
  const { start, draft, change } = saves;
  const openPage = useOpenPage();
  const replace = useReplace();
  const hasBusiness = useObservable(thisBusinessId) !== '';
  const isHiring = draft.is_hiring === 1;
  /** Whether the member was looking for jobs before they switched "Hiring" on, which hides that switch. */
  const looked = useRef(start.looking_for_job);

  function turnHiring(isOn: boolean): void {
    if (isOn) looked.current = draft.looking_for_job;
    // Who hires isn't looking.
    if (hasBusiness) change({ is_hiring: Number(isOn), looking_for_job: isOn ? 0 : looked.current });
    else {
      lightHaptic().catch(() => {});
      MyApp.showSnackBar(label('app_str_register_business_for_hiring', 'Please register your business for hiring'));
    }
  }

  function createJob(): void {
    // Where something typed would get lost, the list opens above the form.
    const show = saves.hasChanges ? openPage : replace;
    const showJobs = (result?: 'created') => result && show(<JobListing siteId="" hasBusiness />);
    openPage(<CreateJobPost siteId="" />, { callback: showJobs });
  }

  return (
    <>
      <SwitchRow
        isOn={isHiring}
        text={label('app_str_is_hiring', 'Hiring for job')}
        note={label('app_str_job_hiring_msg', 'Turn this on and save to post jobs from here')}
        onChange={turnHiring}
      />
      {isHiring && start.is_hiring === 1 && (
        <SocialButton text={label('app_str_create_job', 'Create Job')} onClick={createJob} />
      )}
      {!isHiring && (
        <SwitchRow
          isOn={draft.looking_for_job === 1}
          text={label('app_str_looking_for_job', 'Looking for jobs')}
          note={label(
            'app_str_will_we_send_you_relevant_job_recommendations_based_on_your_preferences_selection_as_below_fields',
            'We will send you job recommendations based on your choices below.',
          )}
          onChange={(isOn) => change({ looking_for_job: Number(isOn) })}
        />
      )}
      {isLookingForJob(draft) && (
        <LoadedPage page={saves.jobDetails} placeholder={<LoadTexts />}>
          {(details) => (
            <JobDetailsFields ref={detailsRef} value={details} onChange={saves.changeDetails} onSave={onSaveDetails} />
          )}
        </LoadedPage>
      )}
    </>
  );
}
