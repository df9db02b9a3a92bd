import { useRef, useState } from 'react';
import { InfoButton } from '@/components/dialogs/InfoButton';
import { Form } from '@/components/Form';
import { DateField, EditBusinessStringTextField, RadioGroup } from '@/components/fields';
import type { Loaded } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import type { CountryData } from '@/core/countries';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { EntryField } from './EntryField';
import { OwnerPhoto } from './OwnerPhoto';
import styles from './owner.module.css';
import type { OwnerDraft } from './ownerDraft';
import { PhoneField } from './PhoneField';
import { SocialLinks } from './SocialLinks';

interface OwnerFormProps {
  id: string;
  start: OwnerDraft;
  countries: Loaded<CountryData[]>;
  onSave: (owner: OwnerDraft) => Promise<unknown>;
}

type TextKey = { [K in keyof OwnerDraft]: OwnerDraft[K] extends string ? K : never }[keyof OwnerDraft];

const today = () => new Date().toLocaleDateString('en-CA');

/** What a business tells of one of its owners. */
export function OwnerForm({ id, start, countries, onSave }: OwnerFormProps) {
  const [owner, setOwner] = useState(start);
  useUnsavedChanges(owner !== start);
  const photo = useRef<HTMLButtonElement>(null);
  const change = (changed: Partial<OwnerDraft>) => setOwner((before) => ({ ...before, ...changed }));
  const field = <K extends keyof OwnerDraft>(key: K) => ({
    value: owner[key],
    onChange: (value: OwnerDraft[K]) => change({ [key]: value }),
  });
  const line = (key: TextKey) => ({ ...field(key), enterKeyHint: 'next' }) as const;

  function save(): unknown {
    if (owner.photo !== '') return onSave(owner);
    MyApp.showSnackBar(label('app_str_empty_profile_pic_error', 'Please choose a photo'));
    photo.current!.focus();
  }

  return (
    <Form id={id} className={styles.form} onSubmit={save}>
      <OwnerPhoto ref={photo} {...field('photo')} />

      <h2>{label('app_str_add_owner_section_personal_profile', 'Personal profile')}</h2>
      <EditBusinessStringTextField
        {...line('full_name')}
        labelText={label('app_str_full_name', 'Full name')}
        customValidator={(name) => name === '' && label('app_str_add_owner_empty_name_error', 'Please enter the name')}
      />
      <EditBusinessStringTextField
        {...line('email_id')}
        labelText={label('app_str_email', 'E-mail')}
        inputMode="email"
        autoCapitalize="none"
        customValidator={(address) =>
          !Validations.emailValidation(address) &&
          label('app_str_add_owner_invalid_email_error', 'Please enter a valid e-mail address')
        }
      />
      <PhoneField countries={countries} value={owner} onChange={change} />
      <div className={styles.field}>
        <DateField {...field('dob')} labelText={label('app_str_birthday', 'Birthday')} min="1800-01-01" max={today()} />
      </div>
      <EditBusinessStringTextField {...line('designation')} labelText={label('app_str_designation', 'Designation')} />
      <div className={styles.field}>
        <RadioGroup
          {...field('gender')}
          isInRow
          labelText={label('app_str_gender', 'Gender')}
          options={[
            { value: '1', text: label('app_str_male', 'Male') },
            { value: '2', text: label('app_str_female', 'Female') },
            { value: '3', text: label('app_str_other', 'Other') },
          ]}
        />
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
      <SocialLinks {...field('social_profiles')} />
    </Form>
  );
}
