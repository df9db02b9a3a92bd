/*
 * Edits a list of tags through an input and removable chips. What is typed counts at once: `value`
 * holds the chips and the tags still in the input, and `added` remembers which are the latter.
 */
import { CirclePlus } from 'lucide-react';
import { useState } from 'react';
import { ChosenChips } from '@/components/career';
import { EditBusinessStringTextField } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { tagsIn } from './draft';
import styles from './rows.module.css';

interface TagsProps {
  /** All tags, also those that still stand in the input: they are saved, too. */
  value: readonly string[];
  onChange: (tags: readonly string[]) => void;
}

/** The tags, words by which the business is found. */
export function Tags({ value, onChange }: TagsProps) {
  const [typed, setTyped] = useState('');
  /** Tags that so far stand only in the input. */
  const [added, setAdded] = useState<readonly string[]>([]);
  const tags = value.filter((tag) => !added.includes(tag));
  const name = label('app_str_meta_tags', 'Tags');
  function type(text: string): void {
    // Each keystroke works out the typed tags afresh, so “mil” gives way to “milk” instead of
    // staying behind. With the chip “tea”, typing “tea” adds nothing.
    const latest = tagsIn(text).filter((tag) => !tags.includes(tag));
    setTyped(text);
    setAdded(latest);
    onChange([...tags, ...latest]);
  }
  function add(): void {
    // The input holds tags, but they are chips already. The text stays, so that it can be
    // corrected.
    if (tagsIn(typed).length > 0 && added.length === 0) {
      MyApp.showSnackBar(label('app_str_same_tag', 'Already added this tag to the list'));
      return;
    }
    setTyped('');
    // Emptying this is enough to turn the typed tags into chips, as `value` has them already.
    setAdded([]);
  }
  return (
    <div className={styles.tags}>
      <EditBusinessStringTextField
        labelText={name}
        visibilityOfLabel={false}
        padding={0}
        value={typed}
        onChange={type}
        enterKeyHint={typed === '' ? 'next' : 'done'}
        onSubmitted={typed === '' ? undefined : add}
        end={
          <IconButton name={`${label('app_str_add', 'Add')}: ${name}`} className={styles.add} onClick={add}>
            <CirclePlus size={24} />
          </IconButton>
        }
      />
      <ChosenChips texts={tags} onRemove={(tag) => onChange(value.filter((one) => one !== tag))} />
    </div>
  );
}
