import { useEffect } from 'react';
import { overlays } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import { beginWait, spoken } from '@/core/spoken';

/** Where screen readers listen for what the app has to say. It is there from the start: they miss what a new one holds. */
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
