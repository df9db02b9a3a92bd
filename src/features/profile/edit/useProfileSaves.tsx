import { useState } from 'react';
import { verifyUserPhone } from '@/api/accounts';
import { ask } from '@/api/ask';
import type { UserProfileData } from '@/api/profile';
import { pickPhoto } from '@/components/picking/pick';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { keepProfile } from '@/core/member';
import { useClose } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';
import { UserProfileCubit } from '../record/UserProfileCubit';
import { CodeSheet } from './CodeSheet';
import { type JobDetails, loadJobDetails, saveJobDetails } from './jobDetails';
import { draftOf, trimmed, withChanges } from './profileDraft';

export type ProfileSaves = ReturnType<typeof useProfileSaves>;

/** The member's record and what they offer as workers, as they are being edited, and the ways to save them. */
export function useProfileSaves(profile: UserProfileData) {
  const close = useClose<UserProfileData>();
  const [cubit] = useState(() => new UserProfileCubit());
  /** What the back end has by now, once the page has saved something and stayed open. */
  const [saved, setSaved] = useState<UserProfileData>();
  const [start, setStart] = useState(() => draftOf(profile));
  const [draft, setDraft] = useState(start);
  const jobDetails = useLoad(null, loadJobDetails);
  const [changedDetails, setChangedDetails] = useState<JobDetails | null>(null);
  const details = changedDetails ?? jobDetails.data;
  const hasChanges = JSON.stringify(draft) !== JSON.stringify(start) || changedDetails !== null;
  useUnsavedChanges(hasChanges, saved);

  // After a lost reply the profile comes anew. What the member hasn't changed follows it.
  const [loaded, setLoaded] = useState(profile);
  if (profile !== loaded) {
    const next = draftOf(profile);
    setLoaded(profile);
    setSaved(saved && profile);
    setStart(next);
    setDraft(withChanges(next, start, draft));
  }

  /** Goes on from a saved record. */
  function settle(record: UserProfileData): void {
    const next = draftOf(record);
    setSaved(record);
    setStart(next);
    setDraft(next);
  }

  const saveRecord = async (record = draft) => orFail(await cubit.saveUserData(trimmed(record))).model.data;

  async function saveDetails(sent: JobDetails): Promise<void> {
    await saveJobDetails(sent);
    jobDetails.setData(await loadJobDetails().catch(() => sent));
    setChangedDetails(null);
  }

  /** Closes the page once all is saved. The record goes only after the job details have been accepted. */
  function save(newDetails: JobDetails | null): Promise<unknown> {
    return act(async () => {
      if (newDetails) await saveDetails(newDetails);
      close(await saveRecord());
      if (newDetails) {
        MyApp.showDone(label('app_str_looking_for_job_save_success', 'Job details updated successfully'));
      }
    });
  }

  /** Saves the number with the rest, since a code is sent only to a saved one, and asks for the code. */
  async function verify(phone: string, countryCode: string): Promise<void> {
    let record = draft;
    const isSent = await act(async () => {
      record = await saveRecord({ ...draft, phone, country_code: countryCode });
      settle(record);
      await ask(verifyUserPhone, { phone, country_code: countryCode, otp: '' });
    });
    if (!isSent) return;
    function finish(): void {
      settle({ ...record, phone, country_code: countryCode, is_verified_phone: '1' });
      void keepProfile({ is_verified_phone: '1' });
    }
    showSheet(<CodeSheet phone={phone} countryCode={countryCode} onVerified={finish} />);
  }

  async function changePicture(): Promise<void> {
    const photo = await pickPhoto();
    if (!photo) return;
    const send = async () => setSaved(orFail(await cubit.saveProfilePicture(photo)).model.data);
    await act(send, { mayLeave: true });
  }

  return {
    start,
    draft,
    change: (changed: Partial<UserProfileData>) => setDraft((before) => ({ ...before, ...changed })),
    picture: (saved ?? profile).profile_url,
    jobDetails: { ...jobDetails, data: details },
    /** Null while there is nothing of them to save. */
    changedDetails,
    changeDetails: (changed: Partial<JobDetails>) =>
      setChangedDetails((before) => ({ ...(before ?? jobDetails.data!), ...changed })),
    save,
    verify,
    changePicture,
  };
}
