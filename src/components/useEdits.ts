import { useState } from 'react';

const keysOf = Object.keys as <T extends object>(record: T) => (keyof T)[];
const pick = <T extends object>(from: T, keys: Iterable<keyof T>) =>
  Object.fromEntries([...keys].map((key) => [key, from[key]])) as Partial<T>;
const pickFrom = <T extends object>(keys: readonly (keyof T)[], read: (key: keyof T) => unknown) =>
  Object.fromEntries(keys.map((key) => [key, read(key)])) as Partial<T>;
/** Returns a value as a text, to compare it: lists are new objects in each record, even with the same items. */
const written = (value: unknown) =>
  JSON.stringify(value, (_, part) => (part instanceof File ? [part.name, part.size, part.lastModified] : part));
const isSame = (one: unknown, other: unknown) => written(one) === written(other);

interface Options<T> {
  /**
   * Fields that only make sense together, as a place and its id. If the member changes one, all of them are saved as
   * they stand here.
   */
  together?: readonly (readonly (keyof T)[])[];
  /** Lists to which several devices may add. Only what was added or removed here is changed. */
  lists?: readonly (keyof T)[];
  /** Records within the record, as the hours of a day. Only those of their fields are changed that were changed here. */
  records?: readonly (keyof T)[];
}

/**
 * For a form that changes a `record` which the back end takes as a whole. Only what the member changes is stored here:
 * by the time they save, another device may have changed the rest.
 *
 *   const { draft, change, hasChanges, onTopOf } = useEdits(record);
 *   await ask(saveRecord, onTopOf(await loadRecord()));
 */
export function useEdits<T extends object>(record: T, { together = [], lists = [], records = [] }: Options<T> = {}) {
  const [edits, setEdits] = useState<Partial<T>>({});
  /** The fields before their first change. */
  const [before] = useState(() => new Map<keyof T, T[keyof T]>());
  /**
   * What earlier tries have sent. It may be saved though its reply got lost, so fields that were turned back since then
   * are sent, too.
   */
  const [sent] = useState(() => new Map<keyof T, T[keyof T][]>());
  const draft: T = { ...record, ...edits };
  const groupOf = (key: keyof T) => together.find((keys) => keys.includes(key)) ?? [key];
  const changed = keysOf(edits).filter((key) => groupOf(key).some((one) => !isSame(draft[one], record[one])));

  function valueOnTopOf(now: T, key: keyof T): T[keyof T] {
    const start = before.get(key);
    const known = [start, ...sent.get(key)!];
    if (records.includes(key))
      return mergeRecords(now[key] as object, known as object[], draft[key] as object) as T[keyof T];
    if (!lists.includes(key) || isSame(now[key], start)) return draft[key];
    return mergeLists(now[key] as unknown[], known as unknown[][], draft[key] as unknown[]) as T[keyof T];
  }

  return {
    draft,
    /**
     * Changes fields of the draft. After something that takes a while, pass a function: it gets the latest draft, with
     * all changes made meanwhile.
     */
    change(part: Partial<T> | ((draft: T) => Partial<T>)): void {
      setEdits((earlier) => {
        const latest = { ...record, ...earlier };
        const changes = typeof part === 'function' ? part(latest) : part;
        const keys = keysOf(changes).flatMap(groupOf);
        for (const key of keys) if (!before.has(key)) before.set(key, record[key]);
        return { ...earlier, ...pick(latest, keys), ...changes };
      });
    },
    /** Whether leaving would lose anything. */
    hasChanges:
      changed.length > 0 || [...sent].some(([key, values]) => values.some((value) => !isSame(value, draft[key]))),
    /** Returns what to send: the record as the back end has it `now`, with all that the member has changed. */
    onTopOf(now: T): T {
      for (const key of changed) if (!sent.has(key)) sent.set(key, []);
      const result = { ...now };
      for (const [key, values] of sent) {
        result[key] = valueOnTopOf(now, key);
        values.push(draft[key]);
      }
      return result;
    },
    /**
     * Returns what another device has saved in those groups of `together` that the member has changed, too: saving would
     * replace it. `tell` returns what members read of a group.
     */
    clashesWith(now: T, tell: (record: T, group: readonly (keyof T)[]) => string): string[] {
      const isChanged = (keys: readonly (keyof T)[]) => keys.some((key) => changed.includes(key));
      return together.filter(isChanged).flatMap((keys) => {
        const told = tell(now, keys);
        const tries = sent.get(keys[0]!) ?? [];
        const own = tries.map((_, index) => pickFrom(keys, (key) => sent.get(key)![index]));
        const known = [draft, pickFrom(keys, (key) => before.get(key)), ...own];
        return known.some((one) => tell({ ...now, ...one }, keys) === told) ? [] : told;
      });
    },
    /** Forgets all changes, for a form that stays open once it has been saved. */
    forget(): void {
      setEdits({});
      before.clear();
      sent.clear();
    },
  };
}

/** Returns the record as the back end has it `now`, with the fields in which the `draft` differs from any `known` one. */
function mergeRecords<Value extends object>(now: Value, known: readonly Value[], draft: Value): Value {
  const changed = keysOf(draft).filter((key) => known.some((one) => !isSame(one[key], draft[key])));
  return { ...now, ...pick(draft, changed) };
}

/**
 * Returns the list as the back end has it `now`, with the items that the member has added, and without those that they
 * have removed. `known` has the list from before the changes, and those that earlier tries have sent.
 */
function mergeLists<Item>(now: readonly Item[], known: readonly Item[][], draft: readonly Item[]): Item[] {
  const has = (list: readonly Item[], item: Item) => list.some((one) => isSame(one, item));
  const isTakenOut = (item: Item) => !has(draft, item) && known.some((list) => has(list, item));
  const isNew = (item: Item) => !known.every((list) => has(list, item));
  const added = draft.filter((item) => isNew(item) && !has(now, item));
  return [...now.filter((item) => !isTakenOut(item)), ...added];
}
