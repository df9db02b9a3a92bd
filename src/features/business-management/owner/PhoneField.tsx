import { InfoButton } from '@/components/dialogs/InfoButton';
import { Checked, EditBusinessStringTextField, PhoneNumberInputField, type Problem } from '@/components/fields';
import { CountryPicker, offerOf } from '@/components/fields/CountryPicker';
import type { Loaded } from '@/components/useLoad';
import type { CountryData } from '@/core/countries';
import { label } from '@/core/LanguageLabels';
import { splitPasted, typedLength, withoutPrefix } from '@/core/mobileNumber';
import { textOf } from '@/core/record';
import { starred } from '@/core/starred';
import { Validations } from '@/core/Validations';
import styles from './owner.module.css';

interface Phone {
  /** "+91"; empty stands for the first country on offer. */
  country_code: string;
  mobile: string;
}

interface PhoneFieldProps {
  countries: Loaded<CountryData[]>;
  value: Phone;
  onChange: (phone: Phone) => void;
}

function problemOf(mobile: string): Problem {
  if (mobile === '') return label('app_str_add_owner_empty_phone_error', 'Please enter the mobile number');
  // Without a country, this only asks for 6 to 13 digits.
  return Validations.validatePhoneNumberRange.problem(mobile, '');
}

/** The mobile number of an owner. */
export function PhoneField({ countries, value: { country_code, mobile }, onChange }: PhoneFieldProps) {
  const { offered, country } = offerOf(countries.data ?? [], country_code);
  // A number keeps the country that it was typed for, even if the list of countries comes later.
  const change = (typed: string, country: CountryData) => {
    const country_code = textOf(country.country_code);
    onChange({ mobile: withoutPrefix(typed, country_code), country_code });
  };
  /** Takes a number. One that was pasted with "+" and a country's code also chooses that country. */
  const setNumber = (digits: string, written = '') => {
    const pasted = splitPasted(written, mobile, [country, ...offered]);
    change(pasted?.number ?? digits, pasted?.country ?? country);
  };
  return (
    <>
      <EditBusinessStringTextField
        labelText={starred(label('app_str_mobile_number', 'Mobile number'))}
        value=""
        visibilityOfTextfield={false}
        actionWidget={
          <InfoButton text={label('app_str_info_telephone_number', 'The number under which customers can reach you')} />
        }
      />
      <Checked isRequired problem={problemOf(mobile)} className={styles.number}>
        <div className={styles.phone}>
          <CountryPicker
            countries={offered}
            value={country}
            onChange={(chosen) => change(mobile, chosen)}
            onFocus={() => countries.failure && countries.reload()}
          />
          <PhoneNumberInputField
            hint={label('app_str_mobile_number', 'Mobile number')}
            value={mobile}
            onChange={setNumber}
            maxLength={typedLength(textOf(country.country_code))}
            autoComplete="off"
            enterKeyHint="next"
          />
        </div>
      </Checked>
    </>
  );
}
