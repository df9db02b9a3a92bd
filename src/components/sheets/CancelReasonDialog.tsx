/*
 * A sheet with a text field and a button. The typed reason stays in local state until the button
 * hands it to the caller; an empty one brings a toast instead, and the sheet stays as it is.
 */
import { useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { CloseButton } from '../CloseButton';
import { SocialTextFormField } from '../fields';
import { SocialButton } from '../SocialButton';
import styles from './CancelReasonDialog.module.css';
import { Sheet } from './Sheet';

/** Asks why a request is cancelled. The caller closes the sheet. */
export function CancelReasonDialog({ onSubmit }: { onSubmit: (reason: string) => unknown }) {
  const [reason, setReason] = useState('');
  const name = label('app_str_reason', 'Cancel Reason');
  // Both texts share one key and differ only in their fallback. With a translation they are equal,
  // and the hint is then left empty so that the field doesn't say the same thing twice.
  const hint = label('app_str_reason', 'Please enter reason');

  function submit(): unknown {
    if (reason !== '') return onSubmit(reason);
    MyApp.showToast(label('app_str_enter_reason', 'Please enter valid reason to cancel request'));
    return undefined;
  }

  return (
    <Sheet label={name}>
      <div className={styles.reason}>
        <CloseButton />
        <SocialTextFormField
          autoFocus
          labelText={name}
          hint={hint === name ? '' : hint}
          maxLines={5}
          value={reason}
          onChange={setReason}
        />
        <SocialButton text={label('app_str_submit', 'Submit')} onClick={submit} />
      </div>
    </Sheet>
  );
}
