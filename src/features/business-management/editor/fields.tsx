import type { ComponentProps } from 'react';
import { EditBusinessStringTextField } from '@/components/fields';
import type { Draft, TextKey } from './draft';

export interface DraftProps {
  draft: Draft;
  change: (changed: Partial<Draft>) => void;
}

type LineProps = DraftProps & { name: TextKey } & Omit<
    ComponentProps<typeof EditBusinessStringTextField>,
    'value' | 'onChange' | 'name'
  >;

/** One of the texts of the form. */
export function Line({ draft, change, name, ...field }: LineProps) {
  return (
    <EditBusinessStringTextField
      enterKeyHint="next"
      {...field}
      value={draft[name]}
      onChange={(text) => change({ [name]: text })}
    />
  );
}

/** Shows what can't be changed here; nothing where there is nothing. */
export function Fixed({ text, ...field }: { text: string } & Pick<LineProps, 'labelText' | 'actionWidget'>) {
  return text && <EditBusinessStringTextField {...field} value={text} isEnabled={false} />;
}
