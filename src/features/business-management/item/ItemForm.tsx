import { InfoButton } from '@/components/dialogs/InfoButton';
import { Form } from '@/components/Form';
import { ProfileTextField } from '@/components/fields';
import { useEdits } from '@/components/useEdits';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { ItemPictures } from './ItemPictures';
import styles from './item.module.css';
import type { Item, ItemKind } from './kinds';

interface ItemFormProps {
  id: string;
  kind: ItemKind;
  start: Item;
  /**
   * Saves the item. `onTopOf` adds the member's changes to the item as it is stored by now. It returns null if they have
   * to answer a question first, after which this is called again.
   */
  onSave: (onTopOf: (now: Item) => Item | null) => Promise<unknown>;
}

const toldOf = ({ cost, description }: Item, [first]: readonly string[]) => (first === 'cost' ? cost : description);

export function ItemForm({ id, kind, start, onSave }: ItemFormProps) {
  const { draft, change, hasChanges, onTopOf, asksFirst } = useEdits(start, { together: [['cost'], ['description']] });
  useUnsavedChanges(hasChanges);
  const texts = kind.texts();
  const field = <K extends keyof Item>(key: K) => ({
    value: draft[key],
    onChange: (value: Item[K]) => change({ [key]: value }),
  });

  const save = (): Promise<unknown> => onSave((now) => (asksFirst(now, toldOf, save) ? null : onTopOf(now)));
  return (
    <Form id={id} className={styles.form} onSubmit={save}>
      <h2>{starred(texts.name)}</h2>
      <ProfileTextField
        {...field('name')}
        hint={texts.name}
        autoCapitalize="words"
        enterKeyHint="next"
        customValidator={(name) => name.trim() === '' && texts.noName}
      />
      <h2>{texts.pictures}</h2>
      <ItemPictures {...field('pictures')} most={kind.mostPictures} />
      <h2>{label('app_str_cost', 'Cost')}</h2>
      <ProfileTextField
        {...field('cost')}
        hint={label('app_str_cost', 'Cost')}
        enterKeyHint="next"
        end={<InfoButton text={texts.cost} />}
      />
      <h2>{starred(label('app_str_description', 'Description'))}</h2>
      <ProfileTextField
        {...field('description')}
        hint={label('app_str_enter_description', 'Enter description')}
        minLines={3}
        maxLines={10}
        maxLength={300}
        customValidator={(description) =>
          description.trim() === '' && label('app_str_empty_service_desc_error', 'Please enter a description')
        }
      />
    </Form>
  );
}
