import { Fragment } from 'react';
import { Strings } from '@/core/Strings';

/** The text in title case, with the words that were searched for in bold. */
export function BoldTextPortion({ text, query }: { text: string; query: string }) {
  const wanted = Strings.toTitleCase(query);
  return Strings.toTitleCase(text)
    .split(wanted)
    .map((piece, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the pieces have no identity but their place
      <Fragment key={index}>
        {index > 0 && <b>{wanted}</b>}
        {piece}
      </Fragment>
    ));
}
