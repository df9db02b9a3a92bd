import { useEffect, useMemo, useState } from 'react';
import type { BusinessDataList } from '@/api/businesses';
import type { SaveBusinessReq } from '@/api/businessManagement';
import { useEdits } from '@/components/useEdits';
import { LocData } from '@/core/LocData';
import { positionOf } from '@/platform/directions';
import type { Position } from '@/platform/location';
import { draftOf, unsavedKeys } from './draft';
import { DAYS } from './hours';

const toldOf = (
  { address, latitude, longitude, description }: ReturnType<typeof draftOf>,
  [first]: readonly string[],
) => (first === 'description' ? description : [address, latitude, longitude].filter(Boolean).join(', '));

/** The member's changes that only Save will save. A business without a position gets that of the phone. */
export function useBusinessDraft(business: BusinessDataList) {
  const [found, setFound] = useState<Position | null>(null);
  const located = (record: BusinessDataList) => draftOf(positionOf(record) ? record : { ...record, ...found });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it reads nothing else
  const start = useMemo(() => located(business), [business, found]);
  const { draft, change, hasChanges, onTopOf, asksFirst } = useEdits(start, {
    together: [['address', 'latitude', 'longitude'], ['description']],
    lists: ['activities', 'tags'],
    records: DAYS,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the business that was opened counts
  useEffect(() => {
    if (!positionOf(business)) new LocData().getLocationData().then(setFound, () => {});
  }, []);

  const unsaved = unsavedKeys(business, draft);
  const isAsFound = (['latitude', 'longitude'] as const).every((key) => found && draft[key] === String(found[key]));
  return {
    start,
    draft,
    change,
    isUnsaved: (...keys: (keyof SaveBusinessReq)[]) => keys.some((key) => unsaved.includes(key)),
    hasChanges,
    /** As that of `useEdits`, for the address and the description. */
    asksFirst: (now: BusinessDataList, save: () => unknown) => asksFirst(located(now), toldOf, save),
    /** Whether the form has the phone's position, which nobody has chosen. */
    isWherePhoneIs: !positionOf(business) && isAsFound,
    /** Returns the business as it is `now` with the member's changes, and with the phone's position if `isHere`. */
    onTopOf: (now: BusinessDataList, isHere: boolean) => onTopOf(isHere ? located(now) : draftOf(now)),
  };
}
