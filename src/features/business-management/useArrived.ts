import { useState } from 'react';
import { isSameText } from '@/api/isSameText';
import { HasArrivedBefore } from '@/api/sendChange';
import { type Loose, textOf } from '@/core/record';

/**
 * For the form of a new record. If the reply to an earlier try got lost, that try may have made the record. Call the
 * returned function with the failure of each try and the name that was sent. It returns the id of the record that this
 * form has made, to be changed from then on. Otherwise it throws the failure.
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
