import { CirclePlus, Pencil, Trash2 } from 'lucide-react';
import { useRef } from 'react';
import { askToDelete } from '@/components/dialogs/askFirst';
import { InfoButton } from '@/components/dialogs/InfoButton';
import { EditBusinessStringTextField } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { Parts } from '@/components/Parts';
import { label } from '@/core/LanguageLabels';
import styles from './EntryField.module.css';
import { allEntries, type Entries, type Entry, editing, entriesOf, without } from './entries';

interface EntryFieldProps {
  labelText: string;
  /** What belongs into the list. */
  info: string;
  value: Entries;
  onChange: (value: Entries) => void;
  /** More than one makes an input that grows with its text. */
  maxLines?: number;
  /** Asked before an entry goes. */
  question?: string;
}

/** Any number of texts, each added, changed and removed by itself. */
export function EntryField({ labelText, info, value, onChange, maxLines = 1, question }: EntryFieldProps) {
  const input = useRef<HTMLInputElement & HTMLTextAreaElement>(null);

  function add(): void {
    onChange(entriesOf(allEntries(value)));
    input.current?.focus();
  }
  function edit(entry: Entry): void {
    onChange(editing(entry, value));
    input.current?.focus();
  }
  function remove(entry: Entry): void {
    const removeNow = () => onChange(without(entry, value));
    if (question) askToDelete(question, removeNow, label('app_str_ok', 'OK').toUpperCase());
    else removeNow();
  }

  const stored = value.rows.filter(({ id }) => id !== 0);
  /** They show at once, however many there were. */
  const added = value.rows.filter(({ id }) => id === 0);
  return (
    <>
      <EditBusinessStringTextField
        labelText={labelText}
        value=""
        visibilityOfTextfield={false}
        actionWidget={<InfoButton text={info} />}
      />
      <Parts items={stored}>
        {(shown) => (
          <ul className={styles.entries}>
            {[...shown, ...added].map((entry, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: new entries have no id yet
              <li key={index} aria-current={entry === value.edited || undefined}>
                <span>{entry.text}</span>
                <IconButton name={`${label('app_str_edit', 'Edit')}: ${entry.text}`} onClick={() => edit(entry)}>
                  <Pencil size={18} />
                </IconButton>
                <IconButton
                  name={`${label('app_str_delete', 'Delete')}: ${entry.text}`}
                  className={styles.delete}
                  onClick={() => remove(entry)}
                >
                  <Trash2 size={18} />
                </IconButton>
              </li>
            ))}
          </ul>
        )}
      </Parts>
      <div className={styles.input}>
        <EditBusinessStringTextField
          ref={input}
          labelText={labelText}
          visibilityOfLabel={false}
          padding={0}
          value={value.typed}
          onChange={(typed) => onChange({ ...value, typed })}
          minLines={Math.min(3, maxLines)}
          maxLines={maxLines}
          onSubmitted={maxLines === 1 ? add : undefined}
          end={
            <IconButton name={`${label('app_str_add', 'Add')}: ${labelText}`} className={styles.add} onClick={add}>
              <CirclePlus size={24} />
            </IconButton>
          }
        />
      </div>
    </>
  );
}
