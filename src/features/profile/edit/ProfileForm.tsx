import { useRef } from 'react';
import { BLOOD_GROUPS } from '@/api/bloodDonors';
import type { UserProfileData } from '@/api/profile';
import { Fields, Form, submitForm } from '@/components/Form';
import { BirthdayField, GenderField, PickerField, SwitchRow } from '@/components/fields';
import { entriesOf, ListSelection } from '@/components/ListSelection';
import { LoadedPage } from '@/components/LoadedPage';
import { PortraitButton } from '@/components/pictures/PortraitButton';
import { SocialUserPincode } from '@/components/pincode';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { SocialButton } from '@/components/SocialButton';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import { thisBusinessId } from '@/core/ownBusiness';
import { textOf } from '@/core/record';
import { starred } from '@/core/starred';
import { Validations } from '@/core/Validations';
import { ChangePasswordScreen } from '@/features/authentication';
import { CreateJobPost, JobListing } from '@/features/jobs';
import { useOpenPage, useReplace } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import styles from './edit.module.css';
import { JobDetailsFields } from './JobDetailsFields';
import { detailsProblem, type JobDetails } from './jobDetails';
import { PhoneRow } from './PhoneRow';
import { addressIn, addressProblems } from './profileDraft';
import { TextRow } from './rows';
import { useProfileSaves } from './useProfileSaves';

const bloodGroups = entriesOf(BLOOD_GROUPS);
const LONGEST_EMAIL = 254;

/** Everything that members tell of themselves. `id` is the form's, for the button that saves it. */
export function ProfileForm({ id, profile }: { id: string; profile: UserProfileData }) {
  const openPage = useOpenPage();
  const replace = useReplace();
  const hasBusiness = useObservable(thisBusinessId) !== '';
  const { start, draft, change, jobDetails, ...saves } = useProfileSaves(profile);
  const isHiring = draft.is_hiring === 1;
  const isLooking = !isHiring && draft.looking_for_job === 1;

  const jobFields = useRef<HTMLDivElement>(null);
  function saveWith(details: JobDetails | null): unknown {
    const problem = details && detailsProblem(details);
    if (!problem) return saves.save(details);
    // The button may be far from what lacks.
    jobFields.current!.scrollIntoView({ block: 'center' });
    MyApp.showSnackBar(problem);
  }
  const save = () => saveWith(isLooking && saves.hasChangedDetails ? jobDetails.data : null);
  /** What the button that sent the form is there for; it is done once the form has been checked. */
  const task = useRef(save);
  task.current = save;
  function submitFor(wanted: () => unknown): void {
    task.current = wanted;
    submitForm(id);
    task.current = save;
  }

  const line = (key: 'name' | 'email' | 'education' | 'interest' | 'work_company' | 'designation') => ({
    value: textOf(draft[key]),
    onChange: (text: string) => change({ [key]: text }),
  });
  const turn = (key: 'is_blood_donor' | 'notification' | 'is_hiring' | 'looking_for_job') => ({
    isOn: draft[key] === 1,
    onChange: (isOn: boolean) => change({ [key]: isOn ? 1 : 0 }),
  });
  const donor = turn('is_blood_donor');
  const hiring = turn('is_hiring');

  const bloodGroup = textOf(draft.blood_group);
  function chooseBloodGroup(): void {
    const page = (
      <ListSelection
        title={label('app_str_select_blood_group', 'Select blood group')}
        items={bloodGroups}
        selected={bloodGroups.find(({ name }) => name === bloodGroup)?.id}
        onSelect={({ name }) => change({ blood_group: name })}
      />
    );
    openPage(page);
  }
  function turnDonor(isOn: boolean): void {
    if (bloodGroup !== '') donor.onChange(isOn);
    else MyApp.showToast(label('app_str_blood_group_first', 'Please Select your blood group'));
  }
  function turnHiring(isOn: boolean): void {
    if (hasBusiness) hiring.onChange(isOn);
    else {
      lightHaptic().catch(() => {});
      MyApp.showSnackBar(label('app_str_register_business_for_hiring', 'Please register your business for hiring'));
    }
  }

  function createJob(): void {
    const showJobs = (result?: 'created') => result && replace(<JobListing siteId="" hasBusiness />);
    openPage(<CreateJobPost siteId="" />, { callback: showJobs });
  }

  return (
    <Form id={id} data-fields="underlined" onSubmit={() => task.current()}>
      <Fields className={styles.form}>
        <PortraitButton portrait={textOf(saves.picture)} onClick={saves.changePicture} />
        <PhoneRow
          start={start}
          draft={draft}
          onChange={change}
          onVerify={(phone, code) => submitFor(() => saves.verify(phone, code))}
        />
        <TextRow
          {...line('name')}
          labelText={starred(label('app_str_full_name', 'Full name'))}
          autoCapitalize="words"
          customValidator={(name) =>
            name.trim() === '' && label('app_str_add_owner_empty_name_error', 'Please enter the name')
          }
        />
        <TextRow
          {...line('email')}
          labelText={label('app_str_email', 'E-mail')}
          inputMode="email"
          maxLength={LONGEST_EMAIL}
          customValidator={(address) =>
            address.trim() !== '' &&
            !Validations.emailValidation(address.trim()) &&
            label('app_str_add_owner_invalid_email_error', 'Please enter a valid e-mail address')
          }
        />
        <BirthdayField value={textOf(draft.dob)} onChange={(dob) => change({ dob })} />
        <TextRow {...line('education')} labelText={label('app_str_education', 'Education')} />
        <TextRow {...line('interest')} labelText={label('app_str_interest', 'Interest')} />
        <TextRow {...line('work_company')} labelText={label('app_str_company_name', 'Company name')} />
        <TextRow {...line('designation')} labelText={label('app_str_designation', 'Designation')} />
        <GenderField value={textOf(draft.gender)} onChange={(gender) => change({ gender: Number(gender) })} />
        <PickerField
          labelText={label('app_str_blood_group', 'Blood Group')}
          hint={label('app_str_not_selected', 'Not selected')}
          value={bloodGroup}
          onChoose={chooseBloodGroup}
        />
        <SwitchRow
          isOn={donor.isOn}
          text={label('app_str_willing_to_donate_blood', 'Willing to donate blood!')}
          onChange={turnDonor}
        />
        <SwitchRow {...turn('notification')} text={label('app_str_notification', 'Notifications')} />
        <SocialUserPincode value={addressIn(draft)} onChange={change} problems={addressProblems(addressIn(draft))} />
        <PickerField
          labelText={label('app_str_change_password', 'Change password')}
          value="*******"
          onChoose={() => openPage(<ChangePasswordScreen />)}
        />

        <SwitchRow
          isOn={hiring.isOn}
          text={label('app_str_is_hiring', 'Hiring for job')}
          note={label('app_str_job_hiring_msg', 'Please enable this button to post job')}
          onChange={turnHiring}
        />
        {isHiring && start.is_hiring === 1 && (
          <SocialButton text={label('app_str_create_job', 'Create Job')} onClick={createJob} />
        )}
        {!isHiring && (
          <SwitchRow
            {...turn('looking_for_job')}
            text={label('app_str_looking_for_job', 'Looking for jobs')}
            note={label(
              'app_str_will_we_send_you_relevant_job_recommendations_based_on_your_preferences_selection_as_below_fields',
              'Will we send you relevant job recommendations based on your preferences selection as below fields.',
            )}
          />
        )}
        {isLooking && (
          <LoadedPage page={jobDetails} placeholder={<LoadTexts />}>
            {(details) => (
              <JobDetailsFields
                ref={jobFields}
                value={details}
                onChange={saves.changeDetails}
                onSave={() => submitFor(() => saveWith(details))}
              />
            )}
          </LoadedPage>
        )}
      </Fields>
    </Form>
  );
}
