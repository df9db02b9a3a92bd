import { X } from 'lucide-react';
import { useRef } from 'react';
import { label } from '@/core/LanguageLabels';
import { BorderlessStringTextField } from '../fields';
import { IconButton } from '../IconButton';
import { BackButton } from '../Screen';
import styles from './SearchHeader.module.css';

interface SearchHeaderProps {
  hint: string;
  value: string;
  onChange: (text: string) => void;
  inputMode?: 'numeric';
}

/** A bar whose title is a search box; it has the focus as soon as the page opens. */
export function SearchHeader({ hint, value, onChange, inputMode }: SearchHeaderProps) {
  const input = useRef<HTMLInputElement & HTMLTextAreaElement>(null);
  function clear(): void {
    onChange('');
    input.current?.focus();
  }
  return (
    <header className={styles.bar}>
      <BackButton />
      <div className={styles.box}>
        <BorderlessStringTextField
          ref={input}
          autoFocus
          inputMode={inputMode}
          enterKeyHint="search"
          autoComplete="off"
          hint={hint}
          value={value}
          // What is typed next takes the place of an earlier search.
          onFocus={(event) => event.target.select()}
          onChange={onChange}
          // The results come as one types; the key only has to uncover them.
          onSubmitted={() => input.current?.blur()}
        />
        <IconButton name={label('app_str_clear', 'Clear')} onClick={clear}>
          <X size={20} />
        </IconButton>
      </div>
    </header>
  );
}
