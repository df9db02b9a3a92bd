import { useRef } from 'react';
import type { UserProfileData } from '@/api/profile';
import { Fields, Form, isFormRight } from '@/components/Form';
import { PickerField, SwitchRow } from '@/components/fields';
import { PortraitButton } from '@/components/pictures/PortraitButton';
import { SocialUserPincode } from '@/components/pincode';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { ChangePasswordScreen } from '@/features/authentication';
import { useOpenPage } from '@/navigation/hooks';
import { BloodFields } from './BloodFields';
import styles from './edit.module.css';
import { detailsProblem } from './jobDetails';
import { PersonFields } from './PersonFields';
import { PhoneRow } from './PhoneRow';
import { addressIn, addressProblems, isLookingForJob } from './profileDraft';
import { useProfileSaves } from './useProfileSaves';
import { WorkFields } from './WorkFields';

/** Everything that members tell of themselves. `id` is the form's, for the button that saves it. */
export function ProfileForm({ id, profile }: { id: string; profile: UserProfileData }) {
  const openPage = useOpenPage();
  const saves = useProfileSaves(profile);
  const { draft, change } = saves;
  const fields = { draft, change };

  const jobDetails = useRef<HTMLDivElement>(null);
  function save(withDetails: boolean): unknown {
    const problem = withDetails && detailsProblem(saves.jobDetails.data!);
    if (!problem) return saves.save(withDetails);
    // The missing field may be far from the button.
    jobDetails.current!.scrollIntoView({ block: 'center' });
    MyApp.showSnackBar(problem);
  }

  return (
    <Form id={id} data-fields="underlined" onSubmit={() => save(isLookingForJob(draft) && saves.hasChangedDetails)}>
      <Fields className={styles.form}>
        <PortraitButton portrait={textOf(saves.picture)} onClick={saves.changePicture} />
        <PhoneRow
          {...fields}
          start={saves.start}
          onVerify={(phone, countryCode) => isFormRight(id) && saves.verify(phone, countryCode)}
        />
        <PersonFields {...fields} />
        <BloodFields {...fields} />
        <SwitchRow
          isOn={draft.notification === 1}
          text={label('app_str_notification', 'Notifications')}
          onChange={(isOn) => change({ notification: Number(isOn) })}
        />
        <SocialUserPincode value={addressIn(draft)} onChange={change} problems={addressProblems} />
        <PickerField
          labelText={label('app_str_change_password', 'Change password')}
          value="*******"
          onChoose={() => openPage(<ChangePasswordScreen />)}
        />
        <WorkFields saves={saves} onSaveDetails={() => isFormRight(id) && save(true)} detailsRef={jobDetails} />
      </Fields>
    </Form>
  );
}
