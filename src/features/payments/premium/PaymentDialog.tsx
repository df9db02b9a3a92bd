import { ActionButton } from '@/components/ActionButton';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { label } from '@/core/LanguageLabels';
import styles from './PaymentDialog.module.css';

interface PaymentDialogProps {
  /** `onUpi` and `onOther` have to close the dialog themselves. */
  onUpi: () => unknown;
  onOther: () => unknown;
}

/** The choice between a UPI app and another way to pay. */
export function PaymentDialog({ onUpi, onOther }: PaymentDialogProps) {
  return (
    <DialogCard
      title={
        <span className={styles.title}>
          {label('app_str_please_select_payment_type', 'Please select payment type')}
        </span>
      }
    >
      <ActionButton className={styles.way} data-autofocus onClick={() => onUpi()}>
        {label('app_str_pay_using_upi', 'Pay using UPI')}
      </ActionButton>
      <ActionButton className={styles.way} onClick={() => onOther()}>
        {label('app_str_pay_using_other', 'Pay using other')}
      </ActionButton>
    </DialogCard>
  );
}
