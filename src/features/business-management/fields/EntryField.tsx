import { CirclePlus, Pencil, Trash2 } from 'lucide-react';
import { useRef, useState } from 'react';
import { askToDelete } from '@/components/dialogs/askFirst';
import { InfoButton } from '@/components/dialogs/InfoButton';
import { EditBusinessStringTextField } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { Parts } from '@/components/Parts';
import { label } from '@/core/LanguageLabels';
import styles from './EntryField.module.css';

interface EntryFieldProps {
  labelText: string;
  /** Explains what belongs into the list. */
  info: string;
  /** All texts, also the one that still stands in the input: it is saved, too. */
  value: readonly string[];
  onChange: (texts: readonly string[]) => void;
  /** With more than one, the input grows with its text. */
  maxLines?: number;
  /** The question to ask before an entry is removed. */
  question?: string;
}

/** A list of texts, each of which can be changed or removed, with an input for further ones. */
export function EntryField({ labelText, info, value, onChange, maxLines = 1, question }: EntryFieldProps) {
  const input = useRef<HTMLInputElement & HTMLTextAreaElement>(null);
  const [typed, setTyped] = useState('');
  /** The entry that is being changed in the input, with its text before that. */
  const [edited, setEdited] = useState<{ index: number; text: string } | null>(null);
  const [{ length: storedCount }] = useState(value);
  const isAdding = !edited && typed.trim() !== '';
  const withEdited = (text: string) => value.map((one, index) => (index === edited?.index ? text : one));
  const rows = isAdding ? value.slice(0, -1) : withEdited(edited?.text ?? '');

  function type(text: string): void {
    setTyped(text);
    const entry = text.trim();
    if (edited) onChange(withEdited(entry || edited.text));
    else onChange(entry ? [...rows, entry] : rows);
  }
  function add(): void {
    setTyped('');
    setEdited(null);
    input.current?.focus();
  }
  function edit(index: number): void {
    if (index !== edited?.index) {
      setTyped(value[index]!);
      setEdited({ index, text: value[index]! });
    }
    input.current?.focus();
  }
  function remove(index: number): void {
    const removeNow = () => {
      onChange(value.toSpliced(index, 1));
      if (index === edited?.index) setTyped('');
      if (edited && index <= edited.index)
        setEdited(index < edited.index ? { ...edited, index: edited.index - 1 } : null);
    };
    if (question) askToDelete(question, removeNow, label('app_str_ok', 'OK').toUpperCase());
    else removeNow();
  }

  return (
    <>
      <EditBusinessStringTextField
        labelText={labelText}
        value=""
        visibilityOfTextfield={false}
        actionWidget={<InfoButton text={info} />}
      />
      <Parts items={rows.slice(0, storedCount)}>
        {(shown) => (
          <ul className={styles.entries}>
            {rows.map(
              (text, index) =>
                // Only the stored entries of a long list show bit by bit. Added ones show at once.
                (index < shown.length || index >= storedCount) && (
                  // biome-ignore lint/suspicious/noArrayIndexKey: the same text may be there twice
                  <li key={index} aria-current={index === edited?.index || undefined}>
                    <span>{text}</span>
                    <IconButton name={`${label('app_str_edit', 'Edit')}: ${text}`} onClick={() => edit(index)}>
                      <Pencil size={18} />
                    </IconButton>
                    <IconButton
                      name={`${label('app_str_delete', 'Delete')}: ${text}`}
                      className={styles.delete}
                      onClick={() => remove(index)}
                    >
                      <Trash2 size={18} />
                    </IconButton>
                  </li>
                ),
            )}
          </ul>
        )}
      </Parts>
      <div className={styles.input}>
        <EditBusinessStringTextField
          ref={input}
          labelText={labelText}
          visibilityOfLabel={false}
          padding={0}
          value={typed}
          onChange={type}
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
