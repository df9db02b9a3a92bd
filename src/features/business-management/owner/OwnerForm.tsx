import { useRef } from 'react';
import { InfoButton } from '@/components/dialogs/InfoButton';
import { Form } from '@/components/Form';
import { BirthdayField, EditBusinessStringTextField, GenderField } from '@/components/fields';
import { Note } from '@/components/Note';
import { pickPhoto } from '@/components/picking/pick';
import { PortraitButton } from '@/components/pictures/PortraitButton';
import { useEdits } from '@/components/useEdits';
import type { Loaded } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import type { CountryData } from '@/core/countries';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { starred } from '@/core/starred';
import { Validations } from '@/core/Validations';
import { EntryField } from '../fields/EntryField';
import { SocialLinks } from '../fields/SocialLinks';
import styles from './owner.module.css';
import type { OwnerDraft } from './ownerDraft';
import { PhoneField } from './PhoneField';

interface OwnerFormProps {
  id: string;
  start: OwnerDraft;
  countries: Loaded<CountryData[]>;
  /** Saves the owner. `onTopOf` adds the member's changes to the owner as they are stored by now. */
  onSave: (onTopOf: (now: OwnerDraft) => OwnerDraft) => Promise<unknown>;
}

type TextKey = { [K in keyof OwnerDraft]: OwnerDraft[K] extends string ? K : never }[keyof OwnerDraft];

/** The fields for one owner of a business. */
export function OwnerForm({ id, start, countries, onSave }: OwnerFormProps) {
  const {
    draft: owner,
    change,
    hasChanges,
    onTopOf,
  } = useEdits(start, {
    together: [['country_code', 'mobile']],
    lists: ['children', 'social_activities'],
  });
  useUnsavedChanges(hasChanges);
  const portrait = useRef<HTMLButtonElement>(null);
  const field = <K extends keyof OwnerDraft>(key: K) => ({
    value: owner[key],
    onChange: (value: OwnerDraft[K]) => change({ [key]: value }),
  });
  const line = (key: TextKey) => ({ ...field(key), enterKeyHint: 'next' }) as const;

  async function choosePhoto(): Promise<void> {
    const photo = await pickPhoto();
    if (photo) change({ photo });
  }
  function save(): unknown {
    if (owner.photo !== '') return onSave(onTopOf);
    MyApp.showSnackBar(label('app_str_empty_profile_pic_error', 'Please choose a photo'));
    portrait.current!.focus();
  }

  return (
    <Form id={id} className={styles.form} data-fields="filled" onSubmit={save}>
      <Note>{label('app_str_owner_is_seen', 'Customers see all of this on the page of your business.')}</Note>
      <PortraitButton ref={portrait} portrait={owner.photo} onClick={choosePhoto} />

      <h2>{label('app_str_add_owner_section_personal_profile', 'Personal profile')}</h2>
      <EditBusinessStringTextField
        {...line('full_name')}
        labelText={starred(label('app_str_full_name', 'Full name'))}
        customValidator={(name) => name === '' && label('app_str_add_owner_empty_name_error', 'Please enter the name')}
      />
      <EditBusinessStringTextField
        {...line('email_id')}
        labelText={starred(label('app_str_email', 'E-mail'))}
        inputMode="email"
        customValidator={(address) =>
          !Validations.emailValidation(address) &&
          label('app_str_add_owner_invalid_email_error', 'Please enter a valid e-mail address')
        }
      />
      <PhoneField countries={countries} value={owner} onChange={change} />
      <div className={styles.field}>
        <BirthdayField {...field('dob')} />
      </div>
      <EditBusinessStringTextField {...line('designation')} labelText={label('app_str_designation', 'Designation')} />
      <div className={styles.field}>
        <GenderField {...field('gender')} />
      </div>

      <h2>{label('app_str_add_owner_section_other_information', 'Other information')}</h2>
      <EditBusinessStringTextField {...line('father_name')} labelText={label('app_str_father_name', 'Father’s name')} />
      <EditBusinessStringTextField
        {...line('native_village')}
        labelText={label('app_str_native_village', 'Native village')}
        actionWidget={
          <InfoButton text={label('app_str_info_owner_native_village', 'The village that the family comes from')} />
        }
      />
      <EditBusinessStringTextField
        {...line('maternal_home')}
        labelText={label('app_str_maternal_home', 'Maternal home')}
        actionWidget={
          <InfoButton text={label('app_str_info_owner_maternal_home', 'The village that the mother comes from')} />
        }
      />
      <EditBusinessStringTextField
        {...line('kul_gotra')}
        labelText={label('app_str_kul_gotra', 'Kul gotra')}
        actionWidget={<InfoButton text={label('app_str_info_owner_kul_gotraa', 'The lineage of the family')} />}
      />
      <EntryField
        {...field('children')}
        labelText={label('app_str_owner_profile_children', 'Children')}
        info={label('app_str_info_owner_children', 'The names of the children')}
      />
      <EntryField
        {...field('social_activities')}
        labelText={label('app_str_social_activities', 'Social activities')}
        info={label('app_str_info_owner_social_activiy', 'What the owner does for the community')}
        maxLines={20}
        question={label('app_str_delete_business_activity_confirmation_msg', 'Do you want to delete this activity?')}
      />
      <EditBusinessStringTextField
        labelText={label('app_str_social_profile', 'Social profiles')}
        value=""
        visibilityOfTextfield={false}
        actionWidget={
          <InfoButton text={label('app_str_info_onwer_social_profile', 'Web addresses begin with https://')} />
        }
      />
      <SocialLinks value={owner} onChange={change} />
    </Form>
  );
}
