import { BookOpen, Droplet } from 'lucide-react';
import type { ReactNode } from 'react';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { BloodDonateList } from '@/features/blood-donors';
import { JobListing } from '@/features/jobs';
import { MyVillageDashboard, MyVillageLocation } from '@/features/village';
import { showPage } from '@/navigation/RouteGenerator';
import { jobVisible, openWinCompeteApplication } from '../shared';
import styles from './DashboardBottomDrawer.module.css';

const open = (page: ReactNode) => showPage(page);

export function LookingBlood() {
  const allDonors = (
    <BloodDonateList isFromDeepLink={false} isFromGroup={false} openBloodGroupUpdate={false} groupId="" />
  );
  return (
    <button type="button" className={`${styles.entry} ${styles.blood}`} onClick={() => open(allDonors)}>
      <Droplet />
      {label('app_str_looking_for_blood_donor', 'Looking for Blood Donor')}
    </button>
  );
}

/** Opens the member's village, or the page where they choose one. */
async function openVillage(): Promise<void> {
  const { location_id } = await Pref.getUserData();
  open(textOf(location_id) === '' ? <MyVillageLocation /> : <MyVillageDashboard />);
}

export function MyVillage() {
  return (
    <button type="button" className={styles.entry} onClick={openVillage}>
      <img src={AssetPath.myvillage_icon} alt="" />
      {label('app_str_my_village', 'My Village')}
    </button>
  );
}

export function WinCompeteButton() {
  return (
    <button type="button" className={styles.entry} onClick={openWinCompeteApplication}>
      <BookOpen />
      {label('app_str_win_compete_exam', 'Wincompete - A competitive exam')}
    </button>
  );
}

/** The button for jobs, if the club's settings offer them. */
export function Lookingjobs() {
  const visible = useObservable(jobVisible);
  if (!visible) return null;
  return (
    <button
      type="button"
      className={styles.entry}
      onClick={() => open(<JobListing siteId="" hasBusiness={thisBusinessId.value !== ''} />)}
    >
      <img src={AssetPath.grp_tab_job} alt="" />
      {label('app_str_looking_for_job', 'Looking for jobs')}
    </button>
  );
}
