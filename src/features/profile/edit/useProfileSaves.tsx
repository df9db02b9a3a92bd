import { useState } from 'react';
import { verifyUserPhone } from '@/api/accounts';
import { ask } from '@/api/ask';
import type { UserProfileData } from '@/api/profile';
import { pickPhoto } from '@/components/picking/pick';
import { sendOn } from '@/components/picking/sendOn';
import { useEdits } from '@/components/useEdits';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { keepProfile } from '@/core/member';
import { textOf } from '@/core/record';
import { announce } from '@/core/spoken';
import { useClose } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';
import { UserProfileCubit } from '../record/UserProfileCubit';
import { CodeSheet } from './CodeSheet';
import { detailsOf, loadJobDetails, saveJobDetails } from './jobDetails';
import { draftOf, loadProfile, TOGETHER, trimmed } from './profileDraft';

export type ProfileSaves = ReturnType<typeof useProfileSaves>;

/** Holds the member's profile and job details while they are being edited, and saves them. */
export function useProfileSaves(profile: UserProfileData) {
  const close = useClose<UserProfileData>();
  const [cubit] = useState(() => new UserProfileCubit());
  /** The profile as it was last saved here. Undefined if the page has saved nothing yet. */
  const [saved, setSaved] = useState<UserProfileData>();
  const [start, setStart] = useState(() => draftOf(profile));
  const { draft, change, onTopOf, forget, ...edits } = useEdits(start, { together: TOGETHER });
  const jobDetails = useLoad(null, loadJobDetails);
  const details = useEdits(jobDetails.data ?? detailsOf(), {
    lists: ['skills', 'degrees', 'locations'],
    required: ['skills', 'degrees', 'locations'],
  });
  useUnsavedChanges(edits.hasChanges || details.hasChanges, saved);

  // After a lost reply the profile is loaded anew. The form then shows that, with the member's changes.
  const [loaded, setLoaded] = useState(profile);
  if (profile !== loaded) {
    setLoaded(profile);
    setSaved(saved && profile);
    setStart(draftOf(profile));
  }

  /** Goes on editing with a record that has just been saved. */
  function startFrom(record: UserProfileData): void {
    setSaved(record);
    setStart(draftOf(record));
    forget();
  }

  /** Saves the whole record. Another device may have changed it since the form was opened, so it is loaded first. */
  async function saveRecord(changed?: Partial<UserProfileData>): Promise<UserProfileData> {
    const record = { ...onTopOf(draftOf(await loadProfile())), ...changed };
    const { message, data } = orFail(await cubit.saveUserData(trimmed(record))).model;
    // Only for screen readers: others see that the page has closed, or that it asks for the code.
    announce(textOf(message));
    return data;
  }

  async function saveDetails(): Promise<void> {
    const sent = details.onTopOf(await loadJobDetails());
    await saveJobDetails(sent);
    jobDetails.setData(await loadJobDetails().catch(() => sent));
    details.forget();
  }

  /** Saves everything, then closes the page. If the job details are refused, the profile isn't saved either. */
  function save(withDetails: boolean): Promise<unknown> {
    return act(async () => {
      if (withDetails) await saveDetails();
      close(await saveRecord());
      if (withDetails) {
        MyApp.showSuccess(label('app_str_looking_for_job_save_success', 'Job details updated successfully'));
      }
    });
  }

  /** Has a code sent to a new number. The profile is saved first, since codes are only sent to stored numbers. */
  async function verify(phone: string, countryCode: string): Promise<void> {
    let record = draft;
    const isSent = await act(async () => {
      record = await saveRecord({ phone, country_code: countryCode });
      startFrom(record);
      await ask(verifyUserPhone, { phone, country_code: countryCode, otp: '' });
    });
    if (!isSent) return;
    function finish(): void {
      startFrom({ ...record, phone, country_code: countryCode, is_verified_phone: '1' });
      void keepProfile({ is_verified_phone: '1' });
    }
    showSheet(<CodeSheet phone={phone} countryCode={countryCode} onVerified={finish} />);
  }

  async function changePicture(): Promise<void> {
    const photo = await pickPhoto();
    if (!photo) return;
    const request = cubit.saveProfilePicture(photo).then(orFail);
    const send = async () => setSaved((await request).model.data);
    const unsent = label('app_str_profile_picture_unsent', 'Your picture hasn’t arrived. Please choose it again.');
    await sendOn(request, () => act(send, { backCancels: true }), unsent);
  }

  return {
    start,
    draft,
    change,
    picture: (saved ?? profile).profile_url,
    jobDetails: { ...jobDetails, data: jobDetails.data && details.draft },
    hasChangedDetails: details.hasChanges,
    changeDetails: details.change,
    save,
    verify,
    changePicture,
    /** Whether leaving would lose anything. */
    hasChanges: edits.hasChanges || details.hasChanges,
  };
}
