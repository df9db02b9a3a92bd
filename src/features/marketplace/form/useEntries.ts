import type { ListEntry } from '@/components/ListSelection';
import { useLoad } from '@/components/useLoad';
import { fetched } from '@/core/MyApp';

/** What a field can be set to. It comes while the form is read; whoever opens the field sooner waits for it. */
export function useEntries(load: () => Promise<readonly ListEntry[]>) {
  const { data, setData } = useLoad('', load);
  async function wait(): Promise<readonly ListEntry[] | null> {
    const entries = data ?? (await fetched(load));
    if (entries) setData(entries);
    return entries;
  }
  return { entries: data ?? [], wait };
}
