import { type FieldProps, LabelledField, type Problem } from '@/components/fields';
import type { PaymentCollection, StepProps } from './draft';

type TextName = {
  [K in keyof PaymentCollection]: PaymentCollection[K] extends string ? K : never;
}[keyof PaymentCollection];

interface DraftFieldProps extends StepProps, Pick<FieldProps, 'hint' | 'maxLength' | 'autoCapitalize'> {
  /** Which text of the draft it holds. */
  name: TextName;
  labelText: string;
  /** What the member is told who leaves it empty; nothing where that is fine. */
  missing?: string;
  /** Gets texts that aren't empty. */
  customValidator?: (text: string) => Problem;
}

export const DraftField = ({ value, onChange, name, missing, customValidator, ...field }: DraftFieldProps) => (
  <LabelledField
    maxLength={30}
    {...field}
    value={value[name]}
    onChange={(text) => onChange({ [name]: text })}
    customValidator={(text) => (text === '' ? missing : customValidator?.(text))}
  />
);
