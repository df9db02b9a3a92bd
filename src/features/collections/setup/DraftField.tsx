import type { ComponentProps } from 'react';
import { LabelledField, type Problem } from '@/components/fields';
import { latinDigits } from '@/core/latinDigits';
import type { PaymentCollection, StepProps } from './draft';

type TextName = {
  [K in keyof PaymentCollection]: PaymentCollection[K] extends string ? K : never;
}[keyof PaymentCollection];

type TextOptions = Pick<
  ComponentProps<typeof LabelledField>,
  'hint' | 'maxLength' | 'inputMode' | 'restrictSpecialChars'
>;

interface DraftFieldProps extends StepProps, TextOptions {
  /** The text of the draft that the field holds. */
  name: TextName;
  labelText: string;
  /** Returns a typed text as the draft takes it. */
  take?: (typed: string) => string;
  /** The problem with an empty field. Left out if the field may stay empty. */
  missing?: string;
  /** Only called for texts that aren't empty. */
  customValidator?: (text: string) => Problem;
}

/** Returns a code without the blanks with which cards and cheques print it, and with the digits 0 to 9. */
export const plainCode = (typed: string): string => latinDigits(typed.replace(/\s/g, ''));

export const DraftField = ({ value, onChange, name, take, missing, customValidator, ...field }: DraftFieldProps) => (
  <LabelledField
    maxLength={30}
    {...field}
    value={value[name]}
    onChange={(text) => onChange({ [name]: take?.(text) ?? text })}
    customValidator={(text) => (text === '' ? missing : customValidator?.(text))}
  />
);
