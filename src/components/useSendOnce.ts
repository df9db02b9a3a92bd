import { useState } from 'react';
import { isSameText } from '@/api/isSameText';
import { HasArrivedBefore } from '@/api/sendChange';

/**
 * For a form that makes a record, or changes the one with this `id`. The returned function calls `send` with the id,
 * which is empty for a new record. If an earlier try of this form has arrived after all, `send` is called again with
 * the id of that, to change it instead of making another. `titleOf` asks the back end for a record's title.
 */
export function useSendOnce(id: string, titleOf: (id: string) => Promise<string>) {
  const [made] = useState(() => ({ id, titles: [] as string[] }));
  return async (title: string, send: (id: string) => Promise<void>): Promise<void> => {
    made.titles.push(title);
    try {
      await send(made.id);
    } catch (failure) {
      if (!(failure instanceof HasArrivedBefore)) throw failure;
      const { id: arrived } = (failure.reply as { data: { id: string } }).data;
      // It may be another record, which the member left unfinished.
      if (arrived !== made.id) {
        const itsTitle = await titleOf(arrived);
        if (!made.titles.some((one) => isSameText(itsTitle, one))) throw failure;
      }
      made.id = arrived;
      await send(arrived);
    }
  };
}
