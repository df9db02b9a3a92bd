import { SwitchRow } from '@/components/fields';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { maximumProblem, minimumProblem } from './bounds';
import { DefaultAmounts } from './DefaultAmounts';
import { DescribedField } from './DescribedField';
import type { StepProps } from './draft';
import { Info } from './parts';
import { SetupStep } from './SetupStep';
import styles from './setup.module.css';

/** The first step: what the money is for, and how much members can pay. */
export function CauseDetails({ onNext, ...step }: StepProps & { onNext: () => void }) {
  const { value, onChange } = step;
  const amountHint = label('app_str_enter_amount_here', 'Enter amount here');
  return (
    <SetupStep onNext={onNext}>
      <Introduction />
      <SwitchFields {...step} />
      <DescribedField
        labelText={starred(label('app_str_purpose_collection_funds', 'Purpose of Collecting funds *'))}
        about={label(
          'app_str_purpose_collection_funds_description',
          'Please mention the purpose why this group collecting funds. This will be displayed to the group members when they initiate to pay.',
        )}
        hint={label('app_str_type_message', 'Type here you message')}
        value={value.purpose}
        onChange={(purpose) => onChange({ purpose })}
        minLines={3}
        maxLength={300}
        customValidator={(purpose) =>
          purpose === '' &&
          label('app_str_purpose_collection_funds_required', 'Purpose of collecting funds is required')
        }
      />
      <DescribedField
        labelText={label('app_str_minimum_payment_amount', 'Minimum Payment Amount')}
        about={label(
          'app_str_minimum_payment_amount_description',
          'Group members will have to pay the minimum amount you set here. They can not pay less than the minimum amount you set here.',
        )}
        hint={amountHint}
        value={value.minimum_payment_amount}
        onChange={(minimum_payment_amount) => onChange({ minimum_payment_amount })}
        inputMode="decimal"
        maxLength={12}
        customValidator={(minimum) => minimumProblem({ ...value, minimum_payment_amount: minimum })}
      />
      <DescribedField
        labelText={label('app_str_maximum_payment_amount', 'Maximum Payment Amount')}
        about={label(
          'app_str_maximum_payment_amount_description',
          'Group members will be able to pay up to the maximum amount you set here. They can not pay more than the maximum amount you set here.',
        )}
        hint={amountHint}
        value={value.maximum_payment_amount}
        onChange={(maximum_payment_amount) => onChange({ maximum_payment_amount })}
        inputMode="decimal"
        maxLength={12}
        customValidator={(maximum) => maximumProblem({ ...value, maximum_payment_amount: maximum })}
      />
      <DefaultAmounts {...step} />
      <DescribedField
        labelText={starred(label('app_str_payment_button_name', 'Payment Button Name'))}
        about={label(
          'app_str_payment_button_name_description',
          'The button name you enter here will display to the users in the group. For Ex. "Pay Your Fees", "Donate", "Pay Entry Fee", Etc. Maximum 20 characters you can set. Group members will be able to pay by clicking this button.',
        )}
        hint={label('app_str_enter_button_here', 'Enter button here')}
        value={value.payment_button_name}
        onChange={(payment_button_name) => onChange({ payment_button_name })}
        maxLength={30}
        customValidator={(name) => name === '' && label('app_str_button_name_required', 'Button name is required')}
      />
    </SetupStep>
  );
}

function Introduction() {
  const steps = [
    [AssetPath.cause_details_icon, label('app_str_cause_details', 'Cause Details')],
    [AssetPath.benificiary_details_icon, label('app_str_beneficiary_details', 'Beneficiary Details')],
    [AssetPath.documents_icon, label('app_str_documents', 'Documents')],
    [AssetPath.summary_icon, label('app_str_summary', 'Summary')],
  ] as const;
  return (
    <>
      <Info
        text={label(
          'app_str_payment_collection_group_member',
          'You can easily collect payments from group members for any of your organization or group causes. Simply follow these steps, give information about your payment collection, and start collecting payments. Please note that whatever information you add and/or edit here will go to the admin panel for review. Admins will verify all the information and give approval accordingly. Your payment collection will be enabled in this group only once the admin approves it.',
        )}
      />
      <ol className={styles.steps}>
        {steps.map(([picture, name], index) => (
          <li key={picture}>
            {label('app_str_steps', 'Step')}
            {index + 1}
            <img src={picture} alt="" width={50} height={50} />
            <strong>{name}</strong>
          </li>
        ))}
      </ol>
    </>
  );
}

const SwitchFields = ({ value, onChange }: StepProps) => (
  <div>
    <SwitchRow
      text={label('app_str_enable_group_payment', 'Enable group payment')}
      note={label(
        'app_str_enable_group_payment_description',
        'If you want to collect payment for this group for any cause, you can enable this option. Simply tap on the switch and provide us with details.',
      )}
      isOn={value.is_payment_enable}
      onChange={(is_payment_enable) => onChange({ is_payment_enable })}
    />
    {value.is_payment_enable && (
      <>
        <SwitchRow
          text={label('app_str_show_recent_payee_donor', 'Show recent payee donors')}
          note={label('app_str_show_recent_payee_donor_description', 'Show recent payee donors in group details')}
          isOn={value.is_recent_payees_donors}
          onChange={(is_recent_payees_donors) => onChange({ is_recent_payees_donors })}
        />
        <SwitchRow
          text={label('app_str_show_top_payee_donor', 'Show top payee donors')}
          note={label('app_str_show_top_payee_donor_description', 'Show top payee donors in group details')}
          isOn={value.is_top_payees_donors}
          onChange={(is_top_payees_donors) => onChange({ is_top_payees_donors })}
        />
      </>
    )}
  </div>
);
