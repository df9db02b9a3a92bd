import type { JobDetails } from '@/api/jobs';
import { detailsLink } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';
import { lightHaptic } from '@/platform/device';

/** Shares a job. Those who apply through the link name the member as the one who led them there. */
export async function shareJob({ id, company_name }: JobDetails): Promise<void> {
  void lightHaptic();
  const invitation = label('app_str_checkout_job', 'Hey, Checkout this Job from');
  const text = `${invitation} ${company_name} ${label('app_str_job_shared_at', 'at')} ${globals.app_name}`;
  try {
    await ShareData.shareExtendedProfile(text, await detailsLink('job', 'jobId', id));
  } catch (error) {
    MyApp.showFailure(error);
  }
}
