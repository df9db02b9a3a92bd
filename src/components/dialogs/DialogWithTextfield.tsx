import { useState } from 'react';
import { MultilineField } from '../fields';
import { labelOr } from '../labelOr';
import { SocialButton } from '../SocialButton';
import { DialogCard } from './DialogCard';
import styles from './DialogWithTextfield.module.css';

interface DialogWithTextfieldProps {
  /** These three are label keys or texts. */
  title: string;
  fieldLabel: string;
  buttonLabel: string;
  /** What the text answers. */
  quotedText?: string;
  initialText?: string;
  /** Gets the text as typed; the dialog stays until the caller closes it. */
  onSubmit: (text: string) => unknown;
}

/** Asks for a text: a suggestion, a reply, a reason or a description. */
export function DialogWithTextfield(props: DialogWithTextfieldProps) {
  const { title, fieldLabel, buttonLabel, quotedText, initialText = '', onSubmit } = props;
  const [text, setText] = useState(initialText);
  return (
    <DialogCard title={labelOr(title)}>
      {quotedText && <p className={styles.quoted}>Re: {quotedText}</p>}
      <MultilineField autoFocus hint={labelOr(fieldLabel)} value={text} onChange={setText} />
      <SocialButton text={labelOr(buttonLabel)} onClick={() => onSubmit(text)} />
    </DialogCard>
  );
}
