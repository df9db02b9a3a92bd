import { useEffect, useState } from 'react';
import type { BusinessDataList } from '@/api/businesses';
import type { SaveBusinessReq } from '@/api/businessManagement';
import { LocData } from '@/core/LocData';
import { withChanges } from '@/core/withChanges';
import { positionOf } from '@/platform/directions';
import type { Position } from '@/platform/location';
import { type Draft, draftOf, onTopOf, unsavedKeys } from './draft';

/** What the member changes until it is saved as a whole. A business without a position gets the phone's. */
export function useDraft(business: BusinessDataList) {
  const [found, setFound] = useState<Position | null>(null);
  const located = (record: BusinessDataList) => (positionOf(record) ? record : { ...record, ...found });
  const [known, setKnown] = useState(() => ({ business, found, start: draftOf(business) }));
  const [draft, setDraft] = useState(known.start);
  /** What the member has changed, on top of what the back end has by now. */
  const onTop = (record: BusinessDataList) => onTopOf(draftOf(located(record)), known.start, draft);

  // What they haven't changed follows what comes anew, and the position what the phone has found.
  if (known.business !== business || known.found !== found) {
    const start = draftOf(located(business));
    setKnown({ business, found, start });
    setDraft(known.business === business ? withChanges(start, known.start, draft) : onTop(business));
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the business that was opened counts
  useEffect(() => {
    if (!positionOf(business)) new LocData().getLocationData().then(setFound, () => {});
  }, []);

  const unsaved = unsavedKeys(business, draft);
  return {
    start: known.start,
    draft,
    change: (changed: Partial<Draft>) => setDraft((before) => ({ ...before, ...changed })),
    isUnsaved: (...keys: (keyof SaveBusinessReq)[]) => keys.some((key) => unsaved.includes(key)),
    /** Whether there is anything to lose: not what the phone has found. */
    isChanged: unsavedKeys(located(business), draft).length > 0,
    onTop,
  };
}
