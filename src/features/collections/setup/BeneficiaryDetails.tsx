import { ArrowRight, Search } from 'lucide-react';
import { useId } from 'react';
import {
  DateField,
  type FieldProps,
  LabelledField,
  optionsOf,
  type Problem,
  SelectField,
  TextBorderFields,
} from '@/components/fields';
import { searchPlace } from '@/components/places';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { useStack } from '@/navigation/hooks';
import { starred } from '../starred';
import { type CollectionDraft, SAVINGS_ACCOUNT, type StepProps } from './draft';
import { StepPage } from './StepPage';
import styles from './setup.module.css';

interface BeneficiaryDetailsProps extends StepProps {
  onPrevious: () => void;
  onNext: () => void;
}

/** The second step: who answers for the collection, and the account that gets the money. */
export function BeneficiaryDetails({ onPrevious, onNext, ...step }: BeneficiaryDetailsProps) {
  return (
    <StepPage onPrevious={onPrevious} onNext={onNext}>
      <h2 className={styles.heading}>
        {label('app_str_authorized_person_details', 'Authorized Person Details')}
        <ArrowRight size={20} aria-hidden="true" />
      </h2>
      <PersonFields {...step} />
      <h2 className={styles.heading}>
        {label('app_str_bank_details', 'Bank Details')}
        <ArrowRight size={20} aria-hidden="true" />
      </h2>
      <p className={styles.info}>
        <img src={AssetPath.help_icon} alt="" width={25} height={25} />
        {label(
          'app_str_enter_valid_bank_details',
          'Please enter the valid bank details of the beneficiary. When any group member will pay, the payment amount will be transferred to the bank Whatever bank details you put here.',
        )}
      </p>
      <BankFields {...step} />
      <PincodeField {...step} />
      <DraftField
        {...step}
        name="upiid"
        labelText={label('app_str_upi_id', 'UPI id')}
        hint={label('app_str_type_here_upi_id', 'Type here UPI id')}
        maxLength={255}
        autoCapitalize="none"
      />
    </StepPage>
  );
}

function PersonFields(step: StepProps) {
  const { value, onChange } = step;
  return (
    <>
      <DraftField
        {...step}
        name="authorized_person_fname"
        labelText={starred(label('app_str_authorized_person_fname', "Authorized Person's First Name"))}
        hint={label('app_str_type_here_fname', 'Type here fierst name')}
        missing={label('app_str_fname_required', 'First name is required')}
      />
      <DraftField
        {...step}
        name="authorized_person_lname"
        labelText={starred(label('app_str_authorized_person_lastname', "Authorized Person's Last Name"))}
        hint={label('app_str_type_here_lastname', 'Type here last name')}
        missing={label('app_str_lastname_required', 'Last name is required')}
      />
      <DraftField
        {...step}
        name="authorized_person_mobile"
        labelText={starred(label('app_str_authorized_person_mobile_number', "Authorized Person's Mobile Number"))}
        hint={label('app_str_type_here_mobile_number', 'Type here mobile number')}
        maxLength={13}
        missing={label('app_str_mobile_number_required', 'Mobile number is required')}
      />
      <DraftField
        {...step}
        name="authorized_person_email"
        labelText={starred(label('app_str_authorized_person_email', "Authorized Person's Email"))}
        hint={label('app_str_type_here_email', 'Type here email')}
        maxLength={254}
        autoCapitalize="none"
        missing={label('app_str_email_address_required', 'Email Address is Required')}
        customValidator={(address) =>
          !Validations.emailValidation(address) &&
          label('app_str_enter_correct_email_address', 'Enter Correct Email Address')
        }
      />
      <DraftField
        {...step}
        name="authorized_person_aadhar"
        labelText={starred(label('app_str_authorized_person_aadhar_number', "Authorized Person's Aadhar Number"))}
        hint={label('app_str_type_here_aadhar_number', 'Type here aadhar number')}
        maxLength={12}
        missing={label('app_str_aadhar_number_required', 'Aadhar number is required')}
        customValidator={({ length }) =>
          length < 12 && label('app_str_invalid_aadhar', 'Please enter 12 digit Aadhar number.')
        }
      />
      <DraftField
        {...step}
        name="authorized_person_panno"
        labelText={starred(label('app_str_authorized_person_pan_number', "Authorized Person's PAN Number"))}
        hint={label('app_str_type_here_pan_number', 'Type here PAN number')}
        maxLength={10}
        missing={label('app_str_pan_number_required', 'PAN number is required')}
        customValidator={({ length }) =>
          length < 10 && label('app_str_invalid_pan', 'Please enter 10 digit PAN number.')
        }
      />
      <DraftField
        {...step}
        name="pan_holder_name"
        labelText={starred(label('app_str_authorized_person_pan_name', "Authorized Person's name on PAN card"))}
        hint={label('app_str_type_here_pan_name', 'Type here PAN name')}
        missing={label('app_str_pan_name_required', 'PAN name is required')}
      />
      <DateField
        labelText={starred(label('app_str_authorized_person_dob', "Authorized Person's Date of Birth"))}
        min="1800-01-01"
        max={new Date().toLocaleDateString('en-CA')}
        value={turned(value.dateofbirth, '/', '-')}
        onChange={(day) => onChange({ dateofbirth: turned(day, '-', '/') })}
        customValidator={(day) => day === '' && label('app_str_dob_required', 'Date of birth is required')}
      />
    </>
  );
}

/** Between "07/05/1986", as the back end has it, and "1986-05-07"; nothing for any other text. */
function turned(date: string, from: string, to: string): string {
  const parts = date.split(from);
  return parts.length === 3 ? parts.reverse().join(to) : '';
}

function BankFields(step: StepProps) {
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
        hint={label('app_str_type_here_bankname', 'Type here bankname')}
        missing={label('app_str_bank_name_required', 'Bank name is required')}
      />
      <DraftField
        {...step}
        name="ifsc_code"
        labelText={starred(label('app_str_ifsc', 'IFSC'))}
        hint={label('app_str_type_here_ifsc', 'Type here IFSC')}
        maxLength={11}
        missing={label('app_str_ifsc_required', 'IFSC is required')}
        customValidator={({ length }) =>
          length < 11 && label('app_str_invalid_ifsc', 'Please enter 11 digit IFSC number')
        }
      />
      <DraftField
        {...step}
        name="account_no"
        labelText={starred(label('app_str_account_number', 'Account Number'))}
        hint={label('app_str_type_here_account_number', 'Type here Account Number')}
        maxLength={18}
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
        // A saved type of another kind stays until one is chosen.
        options={isKnown ? accountTypes : [...optionsOf([value.account_type]), ...accountTypes]}
        value={value.account_type}
        onChange={(account_type) => onChange({ account_type })}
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
        <button type="button" onClick={search}>
          {label('app_str_search_pincode', 'Search pincode')}
          <Search size={17} aria-hidden="true" />
        </button>
      </div>
      <TextBorderFields
        id={id}
        hint={label('app_str_type_here_pincode', 'Type here Pincode')}
        value={value.pincode}
        onChange={(pincode) => onChange({ pincode })}
        maxLength={8}
        customValidator={(pincode) =>
          pincode === ''
            ? label('app_str_pincode_required', 'Pincode is required')
            : pincode.length < 6 && label('app_str_invalid_pincode', 'Invalid pincode')
        }
      />
    </div>
  );
}

type TextName = { [K in keyof CollectionDraft]: CollectionDraft[K] extends string ? K : never }[keyof CollectionDraft];

interface DraftFieldProps extends StepProps, Pick<FieldProps, 'hint' | 'maxLength' | 'autoCapitalize'> {
  /** Which text of the draft it holds. */
  name: TextName;
  labelText: string;
  /** What the member is told who leaves it empty; nothing where that is fine. */
  missing?: string;
  /** Gets texts that aren't empty. */
  customValidator?: (text: string) => Problem;
}

const DraftField = ({ value, onChange, name, missing, customValidator, ...field }: DraftFieldProps) => (
  <LabelledField
    maxLength={30}
    {...field}
    value={value[name]}
    onChange={(text) => onChange({ [name]: text })}
    customValidator={(text) => (text === '' ? missing : customValidator?.(text))}
  />
);
