import { ArrowRight } from 'lucide-react';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { BankFields } from './BankFields';
import type { StepProps } from './draft';
import { PersonFields } from './PersonFields';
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
    </StepPage>
  );
}
