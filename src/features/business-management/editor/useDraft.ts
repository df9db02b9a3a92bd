import { useEffect, useState } from 'react';
import type { BusinessDataList } from '@/api/businesses';
import type { SaveBusinessReq } from '@/api/businessManagement';
import { LocData } from '@/core/LocData';
import { positionOf } from '@/platform/directions';
import type { Position } from '@/platform/location';
import { type Draft, draftOf, unsavedKeys } from './draft';

/** What the member changes until it is saved as a whole. A business without a position gets the phone's. */
export function useDraft(business: BusinessDataList) {
  const [draft, setDraft] = useState(() => draftOf(business));
  const [found, setFound] = useState<Position | null>(null);
  const change = (changed: Partial<Draft>) => setDraft((before) => ({ ...before, ...changed }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the business that was opened counts
  useEffect(() => {
    if (positionOf(business)) return;
    const fill = (position: Position | null) => {
      if (!position) return;
      setFound(position);
      setDraft((before) =>
        before.latitude === draft.latitude && before.longitude === draft.longitude
          ? { ...before, latitude: String(position.latitude), longitude: String(position.longitude) }
          : before,
      );
    };
    new LocData().getLocationData().then(fill, () => {});
  }, []);

  const unsaved = unsavedKeys(business, draft);
  return {
    draft,
    change,
    isUnsaved: (...keys: (keyof SaveBusinessReq)[]) => keys.some((key) => unsaved.includes(key)),
    /** Whether there is anything to lose: not what the phone has found. */
    isChanged: unsavedKeys({ ...business, ...found }, draft).length > 0,
  };
}
