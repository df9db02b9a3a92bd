import { useEffect } from 'react';
import { overlays } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import { beginWait, spoken } from '@/core/spoken';

/**
 * Invisible text that screen readers read out when it changes. It is there from the start, as they ignore the text of a
 * new element.
 */
export function SpokenText() {
  const { id, text } = useObservable(spoken);
  const isCovered = useObservable(overlays).length > 0;
  useEffect(() => (isCovered ? beginWait() : undefined), [isCovered]);
  return (
    <div role="status" className="visually-hidden">
      <p key={id}>{text}</p>
    </div>
  );
}
