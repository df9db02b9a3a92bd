import { useSyncExternalStore } from 'react';
import { memberValue } from './memberValue';
import { useObservable } from './observable';

interface Identified {
  id: string;
}

/**
 * What was last heard or done about each record of a kind, by its id: every list, card and page shows its records
 * with that. `useOne` and `useAll` give them as they are now.
 */
export function latestOf<Changes extends Identified>() {
  const latest = memberValue<Readonly<Record<string, Partial<Changes>>>>({});
  const times = new Map<string, number>();
  return {
    /** The ids of all records that have been heard of. */
    ids: (): string[] => Object.keys(latest.value),
    /** `asked` is when a reply was asked for: what has been heard or done since then is newer. */
    keep(records: readonly (Partial<Changes> & Identified)[], asked = performance.now()): void {
      const newer = records.filter(({ id }) => (times.get(id) ?? 0) <= asked);
      const changed = newer.map((record) => [record.id, { ...latest.value[record.id], ...record }]);
      for (const { id } of newer) times.set(id, asked);
      latest.set({ ...latest.value, ...Object.fromEntries(changed) });
    },
    useOne<Row extends Identified>(record: Row): Row {
      const changes = useSyncExternalStore(latest.subscribe, () => latest.value[record.id]);
      return { ...record, ...changes };
    },
    useAll<Row extends Identified>(records: readonly Row[]): Row[] {
      const changes = useObservable(latest);
      return records.map((record) => ({ ...record, ...changes[record.id] }));
    },
  };
}
