import type { ComponentProps } from 'react';
import { LabelledField } from '@/components/fields';

/** Long enough for a description or a web address. */
const MOST_CHARACTERS = 2000;

export const TextField = (field: ComponentProps<typeof LabelledField>) => (
  <LabelledField maxLength={MOST_CHARACTERS} {...field} />
);
