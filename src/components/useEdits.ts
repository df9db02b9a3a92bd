import { useRef, useState } from 'react';
import { isSameText } from '@/api/isSameText';
import { askWhatStays } from './dialogs/askWhatStays';

const keysOf = Object.keys as <T extends object>(record: T) => (keyof T)[];
const pickFrom = <T extends object>(keys: readonly (keyof T)[], read: (key: keyof T) => unknown) =>
  Object.fromEntries(keys.map((key) => [key, read(key)])) as Partial<T>;
const pick = <T extends object>(from: T, keys: Iterable<keyof T>) => pickFrom<T>([...keys], (key) => from[key]);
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
  /** Those of `lists` that can't be empty. If two devices have taken out all between them, the draft's items stay. */
  required?: readonly (keyof T)[];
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
export function useEdits<T extends object>(
  record: T,
  { together = [], lists = [], required = [], records = [] }: Options<T> = {},
) {
  const [edits, setEdits] = useState<Partial<T>>({});
  /** The newest edits. `edits` has them only once the form is drawn anew, and a save may come before that. */
  const latest = useRef(edits);
  /** The fields before their first change. */
  const [before] = useState(() => new Map<keyof T, T[keyof T]>());
  /**
   * What earlier tries have sent. It may be saved though its reply got lost, so fields that were turned back since then
   * are sent, too.
   */
  const [sent] = useState(() => new Map<keyof T, T[keyof T][]>());
  /** Values of another device that the member has chosen to keep. */
  const [kept] = useState(() => new Map<keyof T, T[keyof T]>());
  const draftNow = (): T => ({ ...record, ...latest.current });
  const groupOf = (key: keyof T) => together.find((keys) => keys.includes(key)) ?? [key];
  const isKept = (key: keyof T) => kept.has(key) && isSame(draftNow()[key], kept.get(key));
  function changedKeys(): (keyof T)[] {
    const draft = draftNow();
    const isChanged = (key: keyof T) => groupOf(key).some((one) => !isSame(draft[one], record[one]) && !isKept(one));
    return keysOf(latest.current).filter(isChanged);
  }
  function noteSent(values: T, keys: Iterable<keyof T>): void {
    for (const key of keys) sent.set(key, [...(sent.get(key) ?? []), values[key]]);
  }
  function change(part: Partial<T> | ((draft: T) => Partial<T>)): void {
    const draft = draftNow();
    const changes = typeof part === 'function' ? part(draft) : part;
    const keys = keysOf(changes).flatMap(groupOf);
    for (const key of keys) if (!before.has(key)) before.set(key, record[key]);
    latest.current = { ...latest.current, ...pick(draft, keys), ...changes };
    setEdits(latest.current);
  }

  function valueOnTopOf(now: T, key: keyof T): T[keyof T] {
    // What was kept stays only in place of an earlier try that has arrived late.
    if (groupOf(key).every(isKept) && !sent.get(key)?.some((one) => isSame(one, now[key]))) return now[key];
    const start = before.get(key);
    const draft = draftNow();
    const known = [start, ...(sent.get(key) ?? [])];
    if (records.includes(key))
      return mergeRecords(now[key] as object, known as object[], draft[key] as object) as T[keyof T];
    if (!lists.includes(key) || isSame(now[key], start)) return draft[key];
    const merged = mergeLists(now[key] as unknown[], known as unknown[][], draft[key] as unknown[]);
    return merged.length === 0 && required.includes(key) ? draft[key] : (merged as T[keyof T]);
  }

  /** Returns the groups of `together` in which both the member and another device have changed what `tell` tells. */
  function clashesWith(now: T, tell: Tell<T>): Group<T>[] {
    const changed = changedKeys();
    const isChanged = (keys: Group<T>) => keys.some((key) => changed.includes(key));
    return together.filter(isChanged).filter((keys) => {
      const tries = (sent.get(keys[0]!) ?? []).map((_, index) => pickFrom(keys, (key) => sent.get(key)?.[index]));
      const known = [before, new Map([...before, ...kept])].map((values) => pickFrom(keys, (key) => values.get(key)));
      const own = [draftNow(), ...known, ...tries];
      const stored = comparedBy(tell(now, keys));
      return !own.some((one) => isSameText(comparedBy(tell({ ...now, ...one }, keys)), stored));
    });
  }

  const changed = changedKeys();
  const draft: T = { ...record, ...edits };
  return {
    draft,
    /**
     * Changes fields of the draft. After something that takes a while, pass a function: it gets the latest draft, with
     * all changes made meanwhile.
     */
    change,
    /** Whether leaving would lose anything. */
    hasChanges:
      changed.length > 0 || [...sent].some(([key, values]) => values.some((value) => !isSame(value, draft[key]))),
    /** Returns what to send: the record as the back end has it `now`, with all that the member has changed. */
    onTopOf(now: T): T {
      const keys = new Set([...changedKeys(), ...sent.keys()]);
      const result = { ...now };
      for (const key of keys) result[key] = valueOnTopOf(now, key);
      noteSent(draftNow(), keys);
      return result;
    },
    /**
     * Whether the member's changes would replace something that another device has saved meanwhile, among the fields of
     * `together`. If so, asks what should stay, and then calls `save`, which asks the back end and this function again.
     * `tell` returns what members read of a group of these fields.
     */
    asksFirst(now: T, tell: Tell<T>, save: () => unknown): boolean {
      // One question for each group: `save` comes back here for the next one.
      const [group] = clashesWith(now, tell);
      if (!group) return false;
      const readIn = (values: Partial<T>) => textIn(tell({ ...now, ...values }, group));
      const start = readIn(pickFrom(group, (key) => before.get(key)));
      askWhatStays({ saved: readIn(now), own: readIn(draftNow()), start }, (isReplaced) => {
        // From here on, the other device's values count as known.
        if (isReplaced) noteSent(now, group);
        else {
          for (const key of group) kept.set(key, now[key]);
          change(pick(now, group));
        }
        return save();
      });
      return true;
    },
    /** Forgets all changes, for a form that stays open once it has been saved. */
    forget(): void {
      latest.current = {};
      setEdits({});
      before.clear();
      sent.clear();
      kept.clear();
    },
  };
}

type Group<T> = readonly (keyof T)[];
/** What members read of a group of fields. `by` compares it, where the back end may write the same in other ways. */
export type Told = string | { text: string; by: string };
type Tell<T> = (record: T, group: Group<T>) => Told;
const textIn = (told: Told) => (typeof told === 'string' ? told : told.text);
/** The back end may write an amount or a position in other ways: "250.50" for 250.5. */
const comparedBy = (told: Told) =>
  (typeof told === 'string' ? told : told.by).replace(/(\.\d*?[1-9])0+\b|\.0+\b/g, '$1');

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
