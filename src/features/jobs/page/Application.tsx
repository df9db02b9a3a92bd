import { ask, orRenew } from '@/api/ask';
import { cancelJobApply, type JobDetails, jobDetails } from '@/api/jobs';
import { SocialAlertDialog } from '@/components/dialogs/SocialAlertDialog';
import { SocialButton } from '@/components/SocialButton';
import type { Loaded } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { act, fetchOrTell, MyApp } from '@/core/MyApp';
import { Pref, storedText } from '@/core/Pref';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { SendJobApplication } from '../apply/SendJobApplication';
import { type Decision, decisionOn } from '../decision';
import colors from '../decision.module.css';
import styles from './Application.module.css';

interface ApplicationProps {
  page: Loaded<JobDetails>;
  job: JobDetails;
  /** Who shared the link that led to the job. */
  referenceBy: string;
}

/** Stands below a job: the button to apply for it, or what has become of the member's application. */
export function Application({ page, job, referenceBy }: ApplicationProps) {
  const openPage = useOpenPage();
  const close = useClose();
  const decision = decisionOn(job);
  if (decision) return <p className={`${styles.decision} ${colors[decision]}`}>{textOf(decision)}</p>;

  async function apply(): Promise<void> {
    if ((await storedText(Pref.businessId)) !== '') {
      const text = "You can't apply for this job because you have a business";
      MyApp.showToast(label('app_str_you_cant_apply', text), { long: true });
      return;
    }
    const reply = await fetchOrTell(() => orRenew(ask(jobDetails, { job_vacancy_id: job.id })));
    if (!reply) return;
    const now = reply.data;
    // If the member has applied on another device, the page says so from here on.
    page.setData(now);
    if (now.isUserApplyJob || decisionOn(now)) return;
    if (offerOf(now) !== offerOf(job)) return MyApp.showSnackBar(changedText());
    /** Looks once more before the application goes out: finding one's resume takes a while. */
    const isAsSeen = async () => {
      const later = (await ask(jobDetails, { job_vacancy_id: job.id })).data;
      if (offerOf(later) === offerOf(now)) return true;
      page.setData(later);
      return false;
    };
    openPage<'applied' | 'changed'>(<SendJobApplication job={now} isAsSeen={isAsSeen} referenceBy={referenceBy} />, {
      callback: (result) => {
        if (result === 'applied') close();
        else if (result === 'changed') MyApp.showSnackBar(changedText());
      },
    });
  }
  if (!job.isUserApplyJob) {
    return <SocialButton text={label('app_str_apply_for_job', 'Apply for job')} onClick={apply} />;
  }
  return (
    <SocialButton
      deletes
      text={label('app_str_widhdraw_application', 'Withdraw Application')}
      onClick={() => askToWithdraw(job, page)}
    />
  );
}

/** Returns all that a job offers and asks for, to compare it. The address of its picture may be new for each reply. */
const offerOf = ({ isUserApplyJob, is_short_listed, is_selected, is_rejected, image_fullurl, ...offer }: JobDetails) =>
  JSON.stringify(offer);

const changedText = () =>
  label('app_str_job_has_changed', 'This job has changed. Please read it again before you apply.');

function textOf(decision: Decision): string {
  if (decision === 'rejected') return label('app_str_status_rejeccted', 'your profile is rejected');
  if (decision === 'selected') return label('app_str_status_selected', 'your profile is selected');
  return label('app_str_status_shortlisted', 'your profile is shortlisted');
}

function askToWithdraw(job: JobDetails, page: Loaded<JobDetails>): void {
  const withdraw = () => {
    close();
    return act(async () => {
      const { message } = await ask(cancelJobApply, { job_vacancy_id: job.id });
      MyApp.showSuccess(message);
      // Shows that the application is gone, even if the job can't be loaded anew.
      page.setData({ ...job, isUserApplyJob: false });
      await page.renew();
    });
  };
  const close = showDialog(
    <SocialAlertDialog
      title={label('app_str_job_post', 'Job post')}
      message={label('app_str_alert_cancel_jobs', 'Do you want to withdraw your application?')}
      first={{ text: label('app_str_ok', 'OK'), run: withdraw }}
      second={{ text: label('app_str_cancel', 'Cancel'), run: () => close() }}
    />,
  );
}
