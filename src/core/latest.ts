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
  return {
    keep(records: readonly (Partial<Changes> & Identified)[]): void {
      const changed = records.map((record) => [record.id, { ...latest.value[record.id], ...record }]);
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
