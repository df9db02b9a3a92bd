import { useSyncExternalStore } from 'react';
import { memberValue } from './memberValue';
import { useObservable } from './observable';

interface Identified {
  id: string;
}

/**
 * The newest values of records, by id. Lists, cards and pages read them here by `useOne` and `useAll`, so a change
 * shows everywhere.
 */
export function latestOf<Changes extends Identified>() {
  const latest = memberValue<Readonly<Record<string, Partial<Changes>>>>({});
  const times = new Map<string, number>();
  return {
    /** The ids of all records with newest values. */
    ids: (): string[] => Object.keys(latest.value),
    /** Stores values of records. `asked` is when their reply was asked for: values that are newer than that stay. */
    keep(records: readonly (Partial<Changes> & Identified)[], asked = performance.now()): void {
      const newer = records.filter(({ id }) => (times.get(id) ?? 0) <= asked);
      const changed = newer.map((record) => [record.id, { ...latest.value[record.id], ...record }]);
      for (const { id } of newer) times.set(id, asked);
      latest.set({ ...latest.value, ...Object.fromEntries(changed) });
    },
    /** Returns a record with its newest values. `useOne` does that for components. */
    withNewest: <Row extends Identified>(record: Row): Row => ({ ...record, ...latest.value[record.id] }),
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
