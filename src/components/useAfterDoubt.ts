import { use, useEffect, useEffectEvent, useState } from 'react';
import { doubtRefresh } from '@/api/sendChange';
import { useObservable } from '@/core/observable';
import { PlaceContext } from '@/navigation/hooks';

/**
 * Calls `reload` when what is on view may be old: after a change that was refused or may have arrived, and after a long
 * time away. Covered pages wait until they are in use again: a connection that has just come back couldn't load all of
 * them at once.
 */
export function useAfterDoubt(reload: () => unknown): void {
  const doubts = useObservable(doubtRefresh);
  const [known, setKnown] = useState(doubts);
  // The context is read only when needed. Otherwise the page would be drawn anew whenever another opens or closes above
  // it.
  const isWanted = doubts !== known && use(PlaceContext).onTop;
  const renew = useEffectEvent(reload);
  useEffect(() => {
    if (!isWanted) return;
    setKnown(doubts);
    void renew();
  }, [isWanted, doubts]);
}
