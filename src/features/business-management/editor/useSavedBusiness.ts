import { useMemo, useState } from 'react';
import type { BusinessDataList } from '@/api/businesses';
import { orFail } from '@/core/Cubit';
import { act, MyApp } from '@/core/MyApp';
import { type Loose, textOf } from '@/core/record';
import type { ErrorState } from '@/core/states';
import { BusinessCubit } from '../BusinessCubit';

type Changed = Partial<BusinessDataList>;

/** The business as it is stored, for the parts of the editor that are saved as soon as they are changed. */
export interface SavedBusiness {
  business: BusinessDataList;
  cubit: BusinessCubit;
  /** Takes over what has been saved elsewhere. */
  keep: (changed: Changed) => void;
  /**
   * Waits for a change, takes over what it has led to, and tells the member how it went. True is success.
   * `changedBy` gives null where the reply doesn't tell. What may be left goes on without the member.
   */
  save: <Saved extends { model: { message: Loose } }>(
    request: Promise<Saved | ErrorState>,
    changedBy: (saved: Saved) => Changed | null,
    options?: { mayLeave: boolean },
  ) => Promise<boolean>;
  /** Fetches what has been saved elsewhere. */
  reload: () => Promise<boolean>;
}

/** `onChange` gets each change that has been saved. */
export function useSavedBusiness(opened: BusinessDataList, onChange: (changed: Changed) => void): SavedBusiness {
  const [business, setBusiness] = useState(opened);
  const [cubit] = useState(() => new BusinessCubit());

  // The same until something has been saved, so that typing elsewhere draws none of these parts anew.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the opener's callback stays what it was
  return useMemo(() => {
    const keep = (changed: Changed): void => {
      setBusiness((before) => ({ ...before, ...changed }));
      onChange(changed);
    };
    const stored = async () => orFail(await cubit.getBusinessDetails(textOf(business.id))).model.data;
    return {
      business,
      cubit,
      keep,
      save: (request, changedBy, options) =>
        act(async () => {
          const saved = orFail(await request);
          keep(changedBy(saved) ?? (await stored()));
          MyApp.showDone(saved.model.message);
        }, options),
      reload: () => act(async () => keep(await stored())),
    };
  }, [business]);
}
