import { useState } from 'react';
import { loadCountries } from '@/api/countries';
import type { UserProfileData } from '@/api/profile';
import { ProfileTextField } from '@/components/fields';
import { CountryPicker, offerOf } from '@/components/fields/CountryPicker';
import { PillButton } from '@/components/PillButton';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { Validations } from '@/core/Validations';
import styles from './edit.module.css';

interface PhoneRowProps {
  profile: UserProfileData;
  /** Gets a number that can be right, and its dialling code. */
  onVerify: (phone: string, countryCode: string) => void;
}

const phoneLabel = () => label('app_str_phone_number', 'Phone number');

/** The member's number, which they can prove to be theirs for as long as it isn't. */
export function PhoneRow({ profile, onVerify }: PhoneRowProps) {
  if (textOf(profile.is_verified_phone) === '0') return <UnverifiedPhone profile={profile} onVerify={onVerify} />;
  const number = [profile.country_code, profile.phone].map(textOf).join('-');
  return <ProfileTextField hint={phoneLabel()} value={textOf(profile.phone) && number} isEnabled={false} />;
}

function UnverifiedPhone({ profile, onVerify }: PhoneRowProps) {
  const { google_id, facebook_id, apple_id } = profile;
  const [phone, setPhone] = useState(textOf(profile.phone));
  const [code, setCode] = useState(textOf(profile.country_code));
  const countries = useLoad(null, loadCountries);
  const { offered, country } = offerOf(countries.data ?? [], code);
  // Who signed up by number can't change it, unless there is none.
  const canChange =
    textOf(profile.phone) === '' || [google_id, facebook_id, apple_id].some((id) => textOf(id).trim() !== '');

  function verify(): void {
    const countryCode = textOf(country.country_code);
    const number = phone.replaceAll('+91-', '');
    if (number === '') {
      MyApp.showSnackBar(label('app_str_add_owner_empty_phone_error', 'Please enter the mobile number'));
    } else if (Validations.validatePhoneNumberRange(number, countryCode)) onVerify(number, countryCode);
  }

  return (
    <div className={styles.phone}>
      <CountryPicker
        countries={offered}
        value={country}
        onChange={({ country_code }) => setCode(textOf(country_code))}
        onFocus={() => countries.failure && countries.reload()}
      />
      <div className={styles.number}>
        <ProfileTextField
          hint={phoneLabel()}
          value={phone}
          onChange={setPhone}
          isEnabled={canChange}
          inputMode="tel"
          maxLength={13}
          autoComplete="tel-national"
        />
      </div>
      <PillButton onClick={verify}>{label('app_str_verify_number', 'Verify Number')}</PillButton>
    </div>
  );
}
