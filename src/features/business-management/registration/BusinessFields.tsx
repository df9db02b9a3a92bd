import { Building2, FileText, Mail, Phone, UserRound } from 'lucide-react';
import { SocialTextFormField } from '@/components/fields';
import { Note } from '@/components/Note';
import { type Address, SocialAddBusinessPincode } from '@/components/pincode';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { Validations } from '@/core/Validations';
import type { NewBusiness } from './newBusiness';
import styles from './registration.module.css';

interface BusinessFieldsProps {
  value: NewBusiness;
  onChange: (changed: Partial<NewBusiness>) => void;
}

const placeProblems = ({ pincode, city }: Address) => ({
  pincode: Validations.validatePincode.problem(pincode),
  city: city === '' && label('app_str_search_enter_city_msg', 'Please choose a city'),
});

/** The fields for a new business. */
export function BusinessFields({ value, onChange }: BusinessFieldsProps) {
  const field = <K extends keyof NewBusiness>(key: K) => ({
    value: value[key],
    onChange: (changed: NewBusiness[K]) => onChange({ [key]: changed }),
  });
  return (
    <>
      <h2 className={styles.title}>{label('app_str_business_register', 'Register your business')}</h2>
      <p className={styles.promise}>
        {label(
          'app_str_business_register_desc',
          'As soon as you register your business, you will be connected with Merulandi people globally',
        )}
      </p>
      <SocialTextFormField
        {...field('name')}
        labelText={starred(label('app_str_business_name', 'Business name'))}
        icon={<UserRound size={20} />}
        enterKeyHint="next"
        customValidator={(name) =>
          name === '' && label('app_str_empty_business_name_error', 'Please enter the business name')
        }
      />
      <SocialTextFormField
        value={[value.country_code, value.mobile].filter(Boolean).join(' - ')}
        isEnabled={false}
        labelText={label('app_str_business_detail_contact_information', 'Mobile number')}
        icon={<Phone size={20} />}
      />
      <Note>{label('app_str_business_number_is_seen', 'Customers see this number on the page of your business.')}</Note>
      <SocialTextFormField
        {...field('email_id')}
        labelText={label('app_str_business_email', 'E-mail')}
        icon={<Mail size={20} />}
        inputMode="email"
        enterKeyHint="next"
        customValidator={(address) =>
          address !== '' &&
          !Validations.emailValidation(address) &&
          label('app_str_edit_profile_invalid_email_error', 'Please enter a valid e-mail address')
        }
      />
      <SocialTextFormField
        {...field('address')}
        labelText={starred(label('app_str_business_address', 'Address'))}
        icon={<Building2 size={20} />}
        enterKeyHint="next"
        customValidator={(address) =>
          address === '' && label('app_str_business_address_empty_error', 'Please enter the address')
        }
      />
      <SocialTextFormField
        {...field('description')}
        labelText={label('app_str_business_description', 'Description')}
        icon={<FileText size={20} />}
        maxLines={5}
      />
      <SocialAddBusinessPincode {...field('place')} problems={placeProblems} />
    </>
  );
}
