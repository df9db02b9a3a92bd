import type { ComponentProps } from 'react';
import { EditBusinessStringTextField } from '@/components/fields';
import type { Draft, TextKey } from './draft';

export interface DraftProps {
  /** As it is stored. */
  start: Draft;
  draft: Draft;
  change: (changed: Partial<Draft>) => void;
}

type LineProps = DraftProps & { name: TextKey } & Omit<
    ComponentProps<typeof EditBusinessStringTextField>,
    'value' | 'onChange' | 'name'
  >;

/** One of the texts of the form. Only what the member has changed is refused: a stored one has been taken before. */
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

/** Shows what can't be changed here; nothing where there is nothing. */
export function Fixed({ text, ...field }: { text: string } & Pick<LineProps, 'labelText' | 'actionWidget'>) {
  return text && <EditBusinessStringTextField {...field} value={text} isEnabled={false} />;
}
