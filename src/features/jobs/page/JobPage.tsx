/*
 * Draws a loaded job, with its picture on top, its texts below and one main action at the foot.
 * Whose job it is decides what can be done: its poster edits it and looks at the applicants, while
 * others get the part about applying. Edits and applications both act on the same loaded page, so
 * what they change there shows here too.
 */
import { Pencil, Share2 } from 'lucide-react';
import { ask, orRenew } from '@/api/ask';
import { type JobDetails, jobDetails } from '@/api/jobs';
import { CoverPage } from '@/components/CoverPage';
import { IconButton } from '@/components/IconButton';
import { OutOfDate } from '@/components/OutOfDate';
import { Picture } from '@/components/Picture';
import { SocialButton } from '@/components/SocialButton';
import type { Loaded } from '@/components/useLoad';
import { AssetPath } from '@/core/AssetPath';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell } from '@/core/MyApp';
import { useOpenPage } from '@/navigation/hooks';
import { showPage } from '@/navigation/RouteGenerator';
import { EmployerDashboardScreen, UpdateJobPost } from '..';
import { Application } from './Application';
import styles from './JobPage.module.css';
import { JobTexts } from './JobTexts';
import { shareJob } from './shareJob';

/**
 * What the opener knows beyond the job's id. JobDetailsScreenNew hands these on as they come.
 */
export interface OpenedJob {
  /** The group whose list led here. */
  siteId?: string;
  /** Who shared the link that led here. */
  referenceBy?: string;
  /** Called when the member has edited the job. */
  onChange?: () => void;
}

interface JobPageProps extends OpenedJob {
  /**
   * Goes along with the job, since the parts below renew it or put newer data into it.
   */
  page: Loaded<JobDetails>;
  /**
   * The data of that page, already checked not to be null.
   */
  job: JobDetails;
}

/** The page of a job: all that the job tells, and what the member can do about it. */
export function JobPage({ page, job, siteId, referenceBy = '', onChange }: JobPageProps) {
  const openPage = useOpenPage();
  // Decides both the pencil above and the button at the foot, so that posters are never offered to
  // apply for their own job.
  const isOwn = job.user.id === globals.userID;
  const showEdited = () => {
    // Isn't waited for, so that the opener hears of the edit at once and not only after the job
    // has loaded again.
    void page.renew();
    onChange?.();
  };
  async function edit(): Promise<void> {
    // Saving sends the whole job, and the one on view may be old.
    const now = await fetchOrTell(() => orRenew(ask(jobDetails, { job_vacancy_id: job.id })));
    // Without a fresh copy the form stays closed.
    if (!now) return;
    showPage<'updated'>(<UpdateJobPost job={now.data} siteId={siteId} />, {
      callback: (result) => result && showEdited(),
    });
  }
  const actions = (
    <>
      {isOwn && (
        <IconButton name={label('app_str_edit', 'Edit')} onClick={edit}>
          <Pencil size={20} />
        </IconButton>
      )}
      <IconButton name={label('app_str_share_app', 'Share')} onClick={() => shareJob(job)}>
        <Share2 size={20} />
      </IconButton>
    </>
  );
  return (
    <CoverPage
      title={label('app_str_job_details', 'Job Details')}
      cover={<Picture className={styles.cover} src={job.image_fullurl} fallback={AssetPath.job_img} />}
      coverHeight={200}
      actions={actions}
      footer={
        isOwn ? (
          <SocialButton
            text={label('app_str_view_applicants', 'View Applicants')}
            onClick={() => openPage(<EmployerDashboardScreen jobId={job.id} />)}
          />
        ) : (
          <Application page={page} job={job} referenceBy={referenceBy} />
        )
      }
    >
      <OutOfDate page={page} />
      <JobTexts job={job} />
    </CoverPage>
  );
}
