import { Search } from 'lucide-react';
import { useId } from 'react';
import { optionsOf, SelectField, TextBorderFields } from '@/components/fields';
import { searchPlace } from '@/components/places';
import { TextButton } from '@/components/TextButton';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { starred } from '@/core/starred';
import { useStack } from '@/navigation/hooks';
import { DraftField, plainCode } from './DraftField';
import { SAVINGS_ACCOUNT, type StepProps } from './draft';
import styles from './setup.module.css';

/** The account that gets the money. */
export function BankFields(step: StepProps) {
  const { value, onChange } = step;
  const accountTypes = [
    { value: SAVINGS_ACCOUNT, text: label('app_str_savings_account', 'Savings Account') },
    { value: 'Current Account', text: label('app_str_current_account', 'Current Account') },
  ];
  const isKnown = accountTypes.some((type) => type.value === value.account_type);
  return (
    <>
      <DraftField
        {...step}
        name="bank_name"
        labelText={starred(label('app_str_bank_name', 'Bank Name'))}
        hint={label('app_str_type_here_bankname', 'Type here bank name')}
        missing={label('app_str_bank_name_required', 'Bank name is required')}
      />
      <DraftField
        {...step}
        name="ifsc_code"
        labelText={starred(label('app_str_ifsc', 'IFSC'))}
        hint={label('app_str_type_here_ifsc', 'Type here IFSC')}
        take={plainCode}
        missing={label('app_str_ifsc_required', 'IFSC is required')}
        customValidator={({ length }) =>
          length !== 11 && label('app_str_invalid_ifsc', 'Please enter 11 digit IFSC number')
        }
      />
      <DraftField
        {...step}
        name="account_no"
        labelText={starred(label('app_str_account_number', 'Account Number'))}
        hint={label('app_str_type_here_account_number', 'Type here Account Number')}
        maxLength={18}
        restrictSpecialChars
        missing={label('app_str_account_number_required', 'Account Number is required')}
        customValidator={({ length }) =>
          length < 9 && label('app_str_account_number_invalid', 'Please enter account number between 9 to 18 digits.')
        }
      />
      <DraftField
        {...step}
        name="confirmed_account_no"
        labelText={starred(label('app_str_confirm_account_number', 'Confirm Account Number'))}
        hint={label('app_str_type_here_confirm_account_number', 'Type here Confirm Account Number')}
        maxLength={18}
        restrictSpecialChars
        missing={label('app_str_confirm_account_number_required', 'Confirm Account Number is required')}
        customValidator={(repeated) =>
          repeated !== value.account_no &&
          label(
            'app_str_account_number_and_confirm_account_number_not_matched',
            'Account Number and Confirm Account Number not Matched',
          )
        }
      />
      <DraftField
        {...step}
        name="branch_name"
        labelText={starred(label('app_str_branch_name', 'Branch Name'))}
        hint={label('app_str_type_here_branch_name', 'Type here Branch Name')}
        missing={label('app_str_branch_name_required', 'Branch Name is required')}
      />
      <SelectField
        labelText={starred(label('app_str_account_type', 'Account Type'))}
        // A saved type that isn't on offer stays until another one is chosen.
        options={isKnown ? accountTypes : [...optionsOf([value.account_type]), ...accountTypes]}
        value={value.account_type}
        onChange={(account_type) => onChange({ account_type })}
      />
      <PincodeField {...step} />
      <DraftField
        {...step}
        name="upiid"
        labelText={label('app_str_upi_id', 'UPI id')}
        hint={label('app_str_type_here_upi_id', 'Type here UPI id')}
        maxLength={255}
        inputMode="email"
      />
    </>
  );
}

function PincodeField({ value, onChange }: StepProps) {
  const id = useId();
  const stack = useStack();
  const search = () => {
    MyApp.hideKeyboard();
    searchPlace(stack, ({ pincode }) => onChange({ pincode }));
  };
  return (
    <div>
      <div className={styles.withButton}>
        <label className={styles.label} htmlFor={id}>
          {starred(label('app_str_pincode', 'Pincode'))}
        </label>
        <TextButton onClick={search}>
          {label('app_str_search_pincode', 'Search pincode')}
          <Search size={17} aria-hidden="true" />
        </TextButton>
      </div>
      <TextBorderFields
        id={id}
        hint={label('app_str_type_here_pincode', 'Type here Pincode')}
        value={value.pincode}
        onChange={(pincode) => onChange({ pincode })}
        maxLength={8}
        inputMode="numeric"
        customValidator={(pincode) =>
          pincode === ''
            ? label('app_str_pincode_required', 'Pincode is required')
            : pincode.length < 6 && label('app_str_invalid_pincode', 'Invalid pincode')
        }
      />
    </div>
  );
}
