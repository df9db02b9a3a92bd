import { useCallback, useMemo, useRef, useState } from 'react';
import type { BusinessDataList } from '@/api/businesses';
import { doubtRefresh } from '@/api/sendChange';
import { orFail } from '@/core/Cubit';
import { act, MyApp } from '@/core/MyApp';
import { useRefreshed } from '@/core/Refresh';
import { type Loose, textOf } from '@/core/record';
import type { ErrorState } from '@/core/states';
import { BusinessCubit } from '../BusinessCubit';
import { dropCopy } from '../change';

type Changed = Partial<BusinessDataList>;

/** The business as it is stored, for the parts of the editor that are saved as soon as they are changed. */
export interface SavedBusiness {
  business: BusinessDataList;
  cubit: BusinessCubit;
  /** Takes over what has been saved elsewhere. */
  keep: (change: (before: BusinessDataList) => Changed) => void;
  /**
   * Waits for a change, takes over what it has led to, and tells the member how it went. True is success.
   * `changedBy` gives null where the reply doesn't tell. What may be left goes on without the member.
   */
  save: <Saved extends { model: { message: Loose } }>(
    request: Promise<Saved | ErrorState>,
    changedBy: (saved: Saved, before: BusinessDataList) => Changed | null,
    options?: { backCancels: boolean },
  ) => Promise<boolean>;
  /** Fetches what the back end has by now. */
  stored: () => Promise<BusinessDataList>;
  /** Takes that over. */
  reload: () => Promise<boolean>;
}

/** `onChange` gets each change that has been saved. */
export function useSavedBusiness(opened: BusinessDataList, onChange: (changed: Changed) => void): SavedBusiness {
  const [business, setBusiness] = useState(opened);
  const latest = useRef(opened);
  const [cubit] = useState(() => new BusinessCubit());

  // biome-ignore lint/correctness/useExhaustiveDependencies: the opener's callback stays what it was
  const keep = useCallback<SavedBusiness['keep']>((change) => {
    const changed = change(latest.current);
    latest.current = { ...latest.current, ...changed };
    setBusiness(latest.current);
    onChange(changed);
  }, []);
  const stored = useCallback(async () => {
    await dropCopy();
    return orFail(await cubit.getBusinessDetails(textOf(latest.current.id))).model.data;
  }, [cubit]);

  const refresh = useCallback(async (): Promise<void> => {
    const before = latest.current;
    const now = await stored().catch(() => null);
    // What has been saved meanwhile is newer.
    if (latest.current !== before) await refresh();
    else if (now) keep(() => now);
  }, [stored, keep]);
  useRefreshed(refresh, doubtRefresh);

  // The same until something has been saved, so that typing elsewhere draws none of these parts anew.
  return useMemo(
    () => ({
      business,
      cubit,
      keep,
      stored,
      save: (request, changedBy, options) =>
        act(async () => {
          const saved = orFail(await request);
          const now = changedBy(saved, latest.current) ?? (await stored());
          keep(() => now);
          MyApp.showSuccess(saved.model.message);
        }, options),
      reload: () =>
        act(async () => {
          const now = await stored();
          keep(() => now);
        }),
    }),
    [business, cubit, keep, stored],
  );
}
