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

/** The business as it is stored, for the sections of the editor that save each change at once. */
export interface SavedBusiness {
  business: BusinessDataList;
  cubit: BusinessCubit;
  /** Changes `business` here, after another page has saved something. */
  keep: (change: (before: BusinessDataList) => Changed) => void;
  /**
   * Waits for a request that saves something, changes `business`, and tells the member how it went. Returns whether it
   * worked. `changedBy` returns what has changed; if null, the business is loaded anew. With `backCancels`, the member
   * can go back instead of waiting.
   */
  save: <Saved extends { model: { message: Loose } }>(
    request: Promise<Saved | ErrorState>,
    changedBy: (saved: Saved, before: BusinessDataList) => Changed | null,
    options?: { backCancels: boolean },
  ) => Promise<boolean>;
  /** Loads the business from the back end. */
  stored: () => Promise<BusinessDataList>;
  /** Loads the business from the back end and shows it. Returns whether that worked. */
  reload: () => Promise<boolean>;
}

/** Holds the stored business while the editor is open. `onChange` is called with each saved change. */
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
    // Something has been saved since this was asked for, so it may be old already.
    if (latest.current !== before) await refresh();
    else if (now) keep(() => now);
  }, [stored, keep]);
  useRefreshed(refresh, doubtRefresh);

  // Stays the same object until something is saved. Otherwise typing would draw all these sections anew.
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
