import { CirclePlus } from 'lucide-react';
import { ChosenChips } from '@/components/career';
import { EditBusinessStringTextField } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { allTags, type Draft, tagsIn } from './draft';
import styles from './rows.module.css';

interface TagsProps {
  value: Draft;
  onChange: (changed: Partial<Draft>) => void;
}

/** Words by which the business is found. */
export function Tags({ value, onChange }: TagsProps) {
  const { tags, newTag } = value;
  const name = label('app_str_meta_tags', 'Tags');
  function add(): void {
    const typed = tagsIn(newTag);
    if (typed.length > 0 && typed.every((tag) => tags.includes(tag))) {
      MyApp.showSnackBar(label('app_str_same_tag', 'Already added this tag to the list'));
    } else onChange({ tags: allTags(value), newTag: '' });
  }
  return (
    <div className={styles.tags}>
      <EditBusinessStringTextField
        labelText={name}
        visibilityOfLabel={false}
        padding={0}
        value={newTag}
        onChange={(typed) => onChange({ newTag: typed })}
        enterKeyHint={newTag === '' ? 'next' : 'done'}
        onSubmitted={newTag === '' ? undefined : add}
        end={
          <IconButton name={`${label('app_str_add', 'Add')}: ${name}`} className={styles.add} onClick={add}>
            <CirclePlus size={24} />
          </IconButton>
        }
      />
      <ChosenChips texts={tags} onRemove={(tag) => onChange({ tags: tags.filter((one) => one !== tag) })} />
    </div>
  );
}
