import { useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { useClosedByBack } from '@/navigation/hooks';
import { Form } from '../Form';
import { type FieldProps, MultilineField } from '../fields';
import { labelOr } from '../labelOr';
import { SocialButton } from '../SocialButton';
import { useUnsavedChanges } from '../useUnsavedChanges';
import { DialogCard } from './DialogCard';
import styles from './DialogWithTextfield.module.css';

interface DialogWithTextfieldProps extends Pick<FieldProps, 'customValidator'> {
  /** These three are label keys or texts. */
  title: string;
  fieldLabel: string;
  buttonLabel: string;
  /** The message being answered, shown above the field. */
  quotedText?: string;
  /** Whether the button deletes something for good. */
  deletes?: boolean;
  initialText?: string;
  /** Gets the text at every change, for callers that keep it while the dialog is closed. */
  onChange?: (text: string) => void;
  /** Gets the text as typed, once it is right; the dialog stays until the caller closes it. */
  onSubmit: (text: string) => unknown;
}

const notBlank = (text: string) =>
  text.trim() === '' && label('app_str_empty_description_error', 'Please write something first');

/** Asks for a text: a suggestion, a reply, a reason or a description. */
export function DialogWithTextfield(props: DialogWithTextfieldProps) {
  const { title, fieldLabel, buttonLabel, quotedText, initialText = '', customValidator = notBlank } = props;
  const { deletes, onChange, onSubmit } = props;
  const [text, setText] = useState(initialText);
  useClosedByBack();
  useUnsavedChanges(text !== initialText && !onChange);
  return (
    <DialogCard title={labelOr(title)}>
      {quotedText && <p className={styles.quoted}>Re: {quotedText}</p>}
      <Form onSubmit={() => onSubmit(text)}>
        <MultilineField
          autoFocus
          hint={labelOr(fieldLabel)}
          value={text}
          onChange={(typed) => {
            setText(typed);
            onChange?.(typed);
          }}
          customValidator={customValidator}
        />
        <SocialButton type="submit" deletes={deletes} text={labelOr(buttonLabel)} />
      </Form>
    </DialogCard>
  );
}
