import { useId } from 'react';
import { loadCountries } from '@/api/countries';
import type { UserProfileData } from '@/api/profile';
import { ProfileTextField } from '@/components/fields';
import { CountryPicker, offerOf } from '@/components/fields/CountryPicker';
import { PillButton } from '@/components/PillButton';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { splitPasted, typedLength, withoutPrefix } from '@/core/mobileNumber';
import { textOf } from '@/core/record';
import { Validations } from '@/core/Validations';
import styles from './edit.module.css';
import type { EditedProfile } from './profileDraft';
import { TextRow } from './rows';

interface PhoneRowProps extends EditedProfile {
  /** The profile as it was last saved. */
  start: UserProfileData;
  /** Called with a number of the right length and its dialling code. */
  onVerify: (phone: string, countryCode: string) => void;
}

const phoneLabel = () => label('app_str_phone_number', 'Phone number');

/** Returns the number without the code of India, with which some are stored. */
const withoutCode = (phone: unknown) => textOf(phone).replaceAll('+91-', '');

/** The member's number. As long as it isn't proven to be theirs, there is a button for that. */
export function PhoneRow(props: PhoneRowProps) {
  const { is_verified_phone, country_code, phone } = props.start;
  if (textOf(is_verified_phone) === '0') return <UnverifiedPhone {...props} />;
  const number = [country_code, phone].map(textOf).join('-');
  return <TextRow labelText={phoneLabel()} value={textOf(phone) && number} isEnabled={false} />;
}

function UnverifiedPhone({ start, draft, change, onVerify }: PhoneRowProps) {
  const id = useId();
  const { google_id, facebook_id, apple_id } = start;
  const countries = useLoad(null, loadCountries);
  const { offered, country } = offerOf(countries.data ?? [], textOf(draft.country_code));
  const countryCode = textOf(country.country_code);
  const number = withoutCode(draft.phone);
  const savedNumber = withoutCode(start.phone);
  // Members who have signed up by number can't change it, unless it is missing.
  const canChange =
    savedNumber === '' || [google_id, facebook_id, apple_id].some((account) => textOf(account).trim() !== '');

  /** Takes a number. One that was pasted with "+" and a country's code also chooses that country. */
  function setNumber(digits: string, written = ''): void {
    const pasted = splitPasted(written, number, [country, ...offered]);
    const country_code = textOf((pasted?.country ?? country).country_code);
    change({ phone: withoutPrefix(pasted?.number ?? digits, country_code), country_code });
  }
  function verify(): void {
    if (number === '') {
      MyApp.showSnackBar(label('app_str_add_owner_empty_phone_error', 'Please enter the mobile number'));
    } else if (Validations.validatePhoneNumberRange(number, countryCode)) onVerify(number, countryCode);
  }

  return (
    <div className={styles.phone}>
      <label htmlFor={id}>{phoneLabel()}</label>
      <CountryPicker
        countries={offered}
        value={country}
        onChange={({ country_code }) => change({ country_code })}
        onFocus={() => countries.failure && countries.reload()}
      />
      <div className={styles.number}>
        <ProfileTextField
          id={id}
          hint={label('app_str_mobile_number', 'Mobile number')}
          value={number}
          onChange={setNumber}
          digitsOnly
          isEnabled={canChange}
          maxLength={typedLength(countryCode)}
          autoComplete="tel-national"
          customValidator={(text) =>
            text !== savedNumber && Validations.validatePhoneNumberRange.problem(text, countryCode)
          }
        />
      </div>
      <PillButton onClick={verify}>{label('app_str_verify_number', 'Verify Number')}</PillButton>
    </div>
  );
}
