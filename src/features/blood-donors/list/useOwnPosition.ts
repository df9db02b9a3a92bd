import { useEffect, useState } from 'react';
import { LocData } from '@/core/LocData';
import type { Position } from '@/platform/location';

/** Undefined while it may still come in time for the first list, null where it doesn't. */
export type OwnPosition = Position | null | undefined;

/** Stands in for a position that nobody knows. */
export const USUAL_POSITION: Position = { latitude: 24.585445, longitude: 73.712479 };

/** Milliseconds after which the first list doesn't wait any longer. */
const PATIENCE = 2000;

/** Where the member is. It may come after it was given up, too: members take their time to allow it. */
export function useOwnPosition(): OwnPosition {
  const [position, setPosition] = useState<OwnPosition>();
  useEffect(() => {
    const patience = setTimeout(() => setPosition((found) => found ?? null), PATIENCE);
    const reading = new LocData().getLocationData().catch(() => null);
    void reading.then(setPosition);
    return () => clearTimeout(patience);
  }, []);
  return position;
}
