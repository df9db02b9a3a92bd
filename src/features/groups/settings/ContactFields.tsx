import { SocialContactDetailsPincode } from '@/components/pincode';
import { label } from '@/core/LanguageLabels';
import { typedLength, withoutPrefix } from '@/core/mobileNumber';
import styles from './settings.module.css';
import type { Problems, SiteDraft } from './siteDraft';
import { TextField } from './TextField';

interface ContactFieldsProps {
  value: SiteDraft;
  onChange: (changed: Partial<SiteDraft>) => void;
  problems: Problems;
}

/** The fields for the group's contact person and address. */
export function ContactFields({ value, onChange, problems }: ContactFieldsProps) {
  const street = label('app_str_edit_business_street_address', 'Street address');
  return (
    <>
      <TextField
        labelText={label('app_str_contact_person', 'Contact Person')}
        hint={label('app_str_enter_contact_person', 'Enter Contact Person')}
        value={value.contactPerson}
        onChange={(contactPerson) => onChange({ contactPerson })}
        autoCapitalize="words"
      />
      <TextField
        labelText={label('app_str_contact_number', 'Contact Number')}
        hint={label('app_str_enter_contact_number', 'Enter Contact Number')}
        value={value.contactNumber}
        onChange={(typed) => onChange({ contactNumber: withoutPrefix(typed) })}
        restrictSpecialChars
        maxLength={typedLength()}
        customValidator={problems.number}
      />
      <TextField
        labelText={street}
        hint={street}
        value={value.streetAddress}
        onChange={(streetAddress) => onChange({ streetAddress })}
        autoCapitalize="words"
      />
      <div className={styles.address}>
        <SocialContactDetailsPincode
          value={value.place}
          onChange={(place) => onChange({ place })}
          problems={(place) => ({ pincode: problems.place(place) })}
        />
      </div>
    </>
  );
}
