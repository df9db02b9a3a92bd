/*
 * Shows a list of texts to choose from, either given at once or fetched first, with placeholders
 * or a retry until they are there.
 */
import { label } from '@/core/LanguageLabels';
import { entriesOf, ListSelection } from '../ListSelection';
import { LoadFailed } from '../Notice';
import { LoadTexts } from '../placeholders/LoadTexts';
import { Screen } from '../Screen';
import { useLoad } from '../useLoad';

interface ListSelectionScreenProps {
  title?: string;
  /** The texts, or a function that fetches them. */
  texts: readonly string[] | (() => Promise<readonly string[]>);
  onSelect: (text: string) => void;
}

/** A page to choose one of several texts. A tap closes it. */
export function ListSelectionScreen({ title, texts, onSelect }: ListSelectionScreenProps) {
  // Hooks must run on every render, so a given list passes through here too; its result isn't
  // used.
  const { data, failure, reload } = useLoad('', async () => (typeof texts === 'function' ? texts() : texts));
  const name = title ?? label('app_str_select_categories', 'Select Categories');
  const shown = typeof texts === 'function' ? data : texts;
  // An empty list counts as loaded, since an empty array is truthy.
  if (shown) return <ListSelection title={name} items={entriesOf(shown)} onSelect={(entry) => onSelect(entry.name)} />;
  return <Screen title={name}>{failure ? <LoadFailed failure={failure} onRetry={reload} /> : <LoadTexts />}</Screen>;
}
