import { useEffect, useState } from 'react';
import { LocData } from '@/core/LocData';
import type { Position } from '@/platform/location';

/** Undefined while the first list still waits for the position, null once it goes on without. */
export type OwnPosition = Position | null | undefined;

/** The position that counts where none is known. */
export const USUAL_POSITION: Position = { latitude: 24.585445, longitude: 73.712479 };

/** Milliseconds for which the first list waits for the member's position. */
const TIMEOUT = 2000;

/** Returns where the member is. The position may come after the first list, as members take their time to allow it. */
export function useOwnPosition(): OwnPosition {
  const [position, setPosition] = useState<OwnPosition>();
  useEffect(() => {
    const patience = setTimeout(() => setPosition((found) => found ?? null), TIMEOUT);
    const reading = new LocData().getLocationData().catch(() => null);
    void reading.then(setPosition);
    return () => clearTimeout(patience);
  }, []);
  return position;
}
