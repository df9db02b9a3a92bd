import { useEffect, useState } from 'react';
import { LocData } from '@/core/LocData';
import type { Position } from '@/platform/location';

/** Milliseconds after which the first list doesn't wait any longer. */
const PATIENCE = 2000;

/** Where the member is: undefined while that may still come in time, null without it. It may come later, too. */
export function useOwnPosition(): Position | null | undefined {
  const [position, setPosition] = useState<Position | null>();
  useEffect(() => {
    const patience = setTimeout(() => setPosition((found) => found ?? null), PATIENCE);
    const reading = new LocData().getLocationData().catch(() => null);
    void reading.then(setPosition);
    return () => clearTimeout(patience);
  }, []);
  return position;
}
