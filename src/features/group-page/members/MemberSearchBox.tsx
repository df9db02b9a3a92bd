import { Search, X } from 'lucide-react';
import { useRef, useState } from 'react';
import { BorderlessStringTextField } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { label } from '@/core/LanguageLabels';
import styles from './MemberSearchBox.module.css';

/**
 * The field to search for members. The search starts with the keyboard's search key, and ends when the field is empty.
 */
export function MemberSearchBox({ onSearch }: { onSearch: (text: string) => void }) {
  const [text, setText] = useState('');
  const input = useRef<HTMLInputElement & HTMLTextAreaElement>(null);
  function change(typed: string): void {
    setText(typed);
    if (typed === '') onSearch('');
  }
  function clear(): void {
    change('');
    input.current?.focus();
  }
  function submit(): void {
    onSearch(text.trim());
    input.current?.blur();
  }
  return (
    <search className={styles.search}>
      <Search size={20} aria-hidden="true" />
      <BorderlessStringTextField
        ref={input}
        enterKeyHint="search"
        autoComplete="off"
        hint={label('app_str_hint_search_member', 'Search Member')}
        value={text}
        onChange={change}
        // Scrolls the field up, which leaves room for the results above the keyboard.
        onFocus={({ target }) => target.closest('section')?.scrollIntoView({ behavior: 'smooth' })}
        onSubmitted={submit}
      />
      {text !== '' && (
        <IconButton name={label('app_str_clear', 'Clear')} onClick={clear}>
          <X size={20} />
        </IconButton>
      )}
    </search>
  );
}
