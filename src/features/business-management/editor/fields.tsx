import type { ComponentProps } from 'react';
import { EditBusinessStringTextField } from '@/components/fields';
import type { Draft, TextKey } from './draft';

export interface DraftProps {
  /** The values as they are stored. */
  start: Draft;
  draft: Draft;
  change: (changed: Partial<Draft>) => void;
}

type LineProps = DraftProps & { name: TextKey } & Omit<
    ComponentProps<typeof EditBusinessStringTextField>,
    'value' | 'onChange' | 'name'
  >;

/** A text field of the form. A stored text is never refused, since the back end has accepted it before. */
export function Line({ start, draft, change, name, customValidator, ...field }: LineProps) {
  return (
    <EditBusinessStringTextField
      enterKeyHint="next"
      {...field}
      value={draft[name]}
      onChange={(text) => change({ [name]: text })}
      customValidator={customValidator && ((text) => text !== start[name] && customValidator(text))}
    />
  );
}

/** A text that can't be changed here. Not shown if it is empty. */
export function Fixed({ text, ...field }: { text: string } & Pick<LineProps, 'labelText' | 'actionWidget'>) {
  return text && <EditBusinessStringTextField {...field} value={text} isEnabled={false} />;
}
