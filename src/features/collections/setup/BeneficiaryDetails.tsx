import { label } from '@/core/LanguageLabels';
import { BankFields } from './BankFields';
import type { StepProps } from './draft';
import { PersonFields } from './PersonFields';
import { Heading, Info } from './parts';
import { SetupStep } from './SetupStep';

interface BeneficiaryDetailsProps extends StepProps {
  onPrevious: () => void;
  onNext: () => void;
}

/** The second step: who answers for the collection, and the account that gets the money. */
export function BeneficiaryDetails({ onPrevious, onNext, ...step }: BeneficiaryDetailsProps) {
  return (
    <SetupStep onPrevious={onPrevious} onNext={onNext}>
      <Heading text={label('app_str_authorized_person_details', 'Authorized Person Details')} />
      <PersonFields {...step} />
      <Heading text={label('app_str_bank_details', 'Bank Details')} />
      <Info
        text={label(
          'app_str_enter_valid_bank_details',
          'Please enter the valid bank details of the beneficiary. When any group member will pay, the payment amount will be transferred to the bank Whatever bank details you put here.',
        )}
      />
      <BankFields {...step} />
    </SetupStep>
  );
}
