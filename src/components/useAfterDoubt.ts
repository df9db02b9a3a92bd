import { use, useEffect, useEffectEvent, useState } from 'react';
import { doubtRefresh } from '@/api/sendChange';
import { useObservable } from '@/core/observable';
import { PlaceContext } from '@/navigation/hooks';

/**
 * Calls `reload` when what is on view may be old: after a change that was refused or whose fate nobody knew, and after a
 * long time away. What is covered waits until it is in use again: a line that has just come back would have to carry all
 * that is open at once.
 */
export function useAfterDoubt(reload: () => unknown): void {
  const doubts = useObservable(doubtRefresh);
  const [known, setKnown] = useState(doubts);
  // Read only while it matters: else the page would be drawn anew whenever another opens or closes above it.
  const isWanted = doubts !== known && use(PlaceContext).onTop;
  const renew = useEffectEvent(reload);
  useEffect(() => {
    if (!isWanted) return;
    setKnown(doubts);
    void renew();
  }, [isWanted, doubts]);
}
