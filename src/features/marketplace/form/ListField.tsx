import { PickerField } from '@/components/fields';
import { type ListEntry, ListSelection } from '@/components/ListSelection';
import { useLoad } from '@/components/useLoad';
import { fetchOrTell } from '@/core/MyApp';
import { useOpenPage } from '@/navigation/hooks';

interface ListFieldProps {
  labelText: string;
  /** Shown while nothing is chosen, and above the list. */
  hint: string;
  /** The id of the chosen entry. */
  value: string;
  /** The name of the chosen entry, shown until the list is there. */
  name?: string;
  /** Offers a search box, for long lists. */
  hasSearch?: boolean;
  load: () => Promise<readonly ListEntry[]>;
  onChange: (entry: ListEntry) => void;
}

/** A field for one entry of a list. The list loads at once; members who open the field sooner wait for it. */
export function ListField({ labelText, hint, value, name = '', hasSearch, load, onChange }: ListFieldProps) {
  const openPage = useOpenPage();
  const { data, setData } = useLoad('', load);
  async function choose(): Promise<void> {
    const items = data ?? (await fetchOrTell(load));
    if (!items) return;
    setData(items);
    openPage(<ListSelection title={hint} items={items} hasSearch={hasSearch} selected={value} onSelect={onChange} />);
  }
  const chosen = data?.find(({ id }) => id === value)?.name ?? name;
  return <PickerField labelText={labelText} hint={hint} value={chosen} onChoose={choose} />;
}
