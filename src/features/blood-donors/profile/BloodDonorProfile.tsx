/*
 * Shows one donor's page: portrait, ways to reach them, and the card that can be saved or shared.
 * The page loads the member's profile even when the list has passed a donor in, since only the
 * loaded profile tells whether they have stopped giving blood. From the two sources it picks a
 * view: the notice for former donors, the full page, or the loading page, which also covers
 * refusals.
 */
import { Download, Phone } from 'lucide-react';
import { useRef } from 'react';
import { ask } from '@/api/ask';
import type { DonorData } from '@/api/bloodDonors';
import { getVisitorProfile } from '@/api/profile';
import { saveToPhotos } from '@/components/codes/saveToPhotos';
import { LoadedPage } from '@/components/LoadedPage';
import { Note } from '@/components/Note';
import { PillButton } from '@/components/PillButton';
import { Portrait } from '@/components/Portrait';
import { Bar, Circle, CustomShimmer } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { ShareBar } from '@/components/ShareBar';
import { isRefused, useLoad } from '@/components/useLoad';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { isOn, textOf } from '@/core/record';
import { CustomTopButton } from '@/features/dashboard/shared';
import { lightHaptic } from '@/platform/device';
import { callDonor, writeToDonor } from '../contact';
import styles from './BloodDonorProfile.module.css';
import { BloodIdCard } from './BloodIdCard';
import { shareCard } from './shareCard';

/**
 * Just the fields that the page and the card need, so that a list entry and the smaller object
 * made by `loadDonor` both fit.
 */
export type ShownDonor = Pick<DonorData, 'name' | 'country_code' | 'phone' | 'blood_group' | 'profile_url'>;

interface BloodDonorProfileProps {
  /**
   * Keys the loading of the profile, and is also printed on the card and put into the shared link.
   */
  donorId: string;
  /** The donor as a list shows them. The profile tells whether they have stopped giving blood since. */
  donor?: ShownDonor;
}

/**
 * A function rather than a constant, so that the label is looked up at each render and not once
 * when the module loads.
 */
const title = () => label('app_str_blood_donor', 'Blood Donor');

/**
 * Turns each loosely typed field of the reply into text, so the page can test for a missing phone
 * with a plain comparison to "". The result fits `ShownDonor`, with `hasStopped` added.
 */
async function loadDonor(user_id: string) {
  const { data } = await ask(getVisitorProfile, { user_id });
  const { name, country_code, phone, blood_group, profile_url, is_blood_donor } = data;
  return {
    // Without `is_blood_donor` in the reply, the member counts as a donor.
    hasStopped: textOf(is_blood_donor) !== '' && !isOn(is_blood_donor),
    name: textOf(name),
    country_code: textOf(country_code),
    phone: textOf(phone),
    blood_group: textOf(blood_group),
    profile_url: textOf(profile_url),
  };
}

/** A donor, how to reach them, and their blood ID card. */
export function BloodDonorProfile({ donorId, donor }: BloodDonorProfileProps) {
  // Runs with or without `donor`; when a list has supplied one, the page is drawn from it while
  // this request is under way.
  const page = useLoad(donorId, () => loadDonor(donorId));
  // Must come before the choice of `known`: the list's entry may be older, and would otherwise
  // keep the contact buttons and the card on view for a former donor.
  if (page.data?.hasStopped) return <FormerDonor donor={page.data} />;
  // The list's data win even after the profile has loaded, so the page doesn't change under the
  // reader.
  const known = donor ?? page.data;
  // A refused request hides even a donor known from the list. Other failures leave that donor on
  // view, and without one they fall through to the loading page.
  if (known && !isRefused(page)) return <Donor donorId={donorId} donor={known} />;
  return (
    <Screen title={title()}>
      <LoadedPage mayBeGone page={page} placeholder={<LoadDonor />} />
    </Screen>
  );
}

/** A member who has stopped giving blood. There is no card to share, and no way to ask them for blood. */
const FormerDonor = ({ donor }: { donor: ShownDonor }) => (
  <Screen title={title()}>
    <div className={styles.donor}>
      <Portrait src={donor.profile_url} size={120} />
      <h2>{donor.name}</h2>
      <Note>{label('app_str_no_longer_blood_donor', 'This member has stopped giving blood.')}</Note>
    </div>
  </Screen>
);

/**
 * Follows the layout of `Donor`: portrait, name, buttons, then a block with the card's proportions
 * of 460 to 240.
 */
const LoadDonor = () => (
  <CustomShimmer>
    <div className={styles.donor}>
      <Circle size={120} />
      <Bar width={180} height={29} />
      <Bar width={236} height={44} radius={24} />
    </div>
    <Bar ratio={460 / 240} />
  </CustomShimmer>
);

function Donor({ donorId, donor }: { donorId: string; donor: ShownDonor }) {
  // Points at the card's own element, which both saving and sharing turn into a picture.
  const card = useRef<HTMLDivElement>(null);
  function save(): Promise<boolean> {
    void lightHaptic();
    // The ref is filled by the time of a tap, because the card is rendered together with the
    // download button.
    return saveToPhotos(card.current!, 'blood_ID');
  }
  return (
    <Screen
      title={title()}
      actions={<CustomTopButton Icon={Download} name={label('app_str_download', 'Download')} onClick={save} />}
      footer={<ShareBar onShare={() => shareCard(card.current!, donorId, donor)} />}
    >
      <div className={styles.donor}>
        <Portrait src={donor.profile_url} size={120} />
        <h2>{donor.name}</h2>
        {donor.phone !== '' && (
          <div className={styles.buttons}>
            <PillButton className={styles.chat} onClick={() => writeToDonor(donor)}>
              <img src={AssetPath.whatsapp} alt="" width={20} height={20} />
              {label('app_str_chat', 'Chat')}
            </PillButton>
            <PillButton Icon={Phone} className={styles.call} onClick={() => callDonor(donor)}>
              {label('app_str_call', 'Call')}
            </PillButton>
          </div>
        )}
      </div>
      <BloodIdCard ref={card} donorId={donorId} donor={donor} />
    </Screen>
  );
}
