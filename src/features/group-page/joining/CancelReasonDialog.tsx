import { type ReactNode, useState } from 'react';
import { CloseButton } from '@/components/CloseButton';
import { Form } from '@/components/Form';
import { SocialTextFormField } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { Sheet } from '@/components/sheets/Sheet';
import { label } from '@/core/LanguageLabels';
import styles from './CancelReasonDialog.module.css';

interface CancelReasonDialogProps {
  /** Says what will happen. */
  children: ReactNode;
  onSubmit: (reason: string) => unknown;
}

/** Asks why a request is cancelled. The caller closes the sheet. */
export function CancelReasonDialog({ children, onSubmit }: CancelReasonDialogProps) {
  const [reason, setReason] = useState('');
  const name = label('app_str_reason', 'Cancel Reason');
  const hint = label('app_str_reason', 'Please enter reason');

  return (
    <Sheet label={name}>
      <Form className={styles.reason} onSubmit={() => onSubmit(reason)}>
        <CloseButton />
        <p>{children}</p>
        <SocialTextFormField
          autoFocus
          labelText={name}
          hint={hint === name ? '' : hint}
          maxLines={5}
          value={reason}
          onChange={setReason}
          customValidator={(typed) =>
            typed.trim() === '' && label('app_str_enter_reason', 'Please enter valid reason to cancel request')
          }
        />
        <SocialButton type="submit" text={label('app_str_submit', 'Submit')} />
      </Form>
    </Sheet>
  );
}
