import { useState } from 'react';
import { isSameText } from '@/api/isSameText';
import { HasArrivedBefore } from '@/api/sendChange';
import { type Loose, textOf } from '@/core/record';

/**
 * For the form of a new record. Call the returned function with the failure of each try, and the name that this has
 * sent: it gives the id of the record that an earlier try has made without an answer, which is changed from then on.
 * Otherwise it throws the failure: what another form has sent is another record.
 */
export function useArrived(nameKey: 'name' | 'full_name') {
  const [sent] = useState<string[]>([]);
  return (failure: unknown, name: string): string => {
    const earlier = [...sent];
    sent.push(name);
    const made = failure instanceof HasArrivedBefore && (failure.reply as { data?: Record<string, Loose> | null }).data;
    if (made && earlier.some((one) => isSameText(textOf(made[nameKey]), one))) return textOf(made.id);
    throw failure;
  };
}
