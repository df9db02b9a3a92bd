import { type ReactNode, useRef, useState } from 'react';
import { FilterChip } from '@/components/FilterChip';
import { PickerField } from '@/components/fields';
import { SidewaysRow } from '@/components/SidewaysRow';
import { ListSelectionScreen } from '@/components/sheets';
import { useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import styles from './wizard.module.css';

interface ChipsProps {
  texts: readonly string[];
  onChange: (texts: readonly string[]) => void;
}

/** Texts that can be taken away one by one. The same text may be there twice. */
export function Chips({ texts, onChange }: ChipsProps) {
  if (texts.length === 0) return null;
  return (
    <SidewaysRow className={styles.chips} count={texts.length}>
      {texts.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the texts have no identity but their place
        <FilterChip key={index} value={text} onRemove={() => onChange(texts.toSpliced(index, 1))} />
      ))}
    </SidewaysRow>
  );
}

interface NamesFieldProps extends ChipsProps {
  title: string;
  hint: string;
  /** Returns the page to choose from, which calls `onChoose` with the chosen name. */
  page: (onChoose: (name: string) => void) => ReactNode;
}

/** Names that are chosen one after the other. */
export function NamesField({ title, hint, texts, onChange, page }: NamesFieldProps) {
  const openPage = useOpenPage();
  const [last, setLast] = useState('');
  function add(name: string): void {
    onChange([...texts, name]);
    setLast(name);
  }
  function remove(left: readonly string[]): void {
    onChange(left);
    setLast('');
  }
  function choose(): void {
    void lightHaptic();
    openPage(page(add));
  }
  return (
    <div className={styles.names}>
      <PickerField labelText={title} hint={hint} value={last} onChoose={choose} />
      <Chips texts={texts} onChange={remove} />
    </div>
  );
}

interface ListedNamesFieldProps extends Omit<NamesFieldProps, 'page'> {
  listTitle?: string;
  /** Fetches all names, once. */
  load: () => Promise<string[]>;
}

export function ListedNamesField({ listTitle, load, ...field }: ListedNamesFieldProps) {
  const names = useRef<string[]>([]);
  async function fetchNames(): Promise<string[]> {
    names.current = await load();
    return names.current;
  }
  const page = (onSelect: (name: string) => void) => (
    <ListSelectionScreen
      title={listTitle}
      texts={names.current.length > 0 ? names.current : fetchNames}
      onSelect={onSelect}
    />
  );
  return <NamesField {...field} page={page} />;
}
