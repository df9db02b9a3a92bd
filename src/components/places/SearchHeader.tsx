import { X } from 'lucide-react';
import { useRef } from 'react';
import { label } from '../../core/LanguageLabels';
import { BackButton } from '../Screen';
import styles from './SearchHeader.module.css';

interface SearchHeaderProps {
  hint: string;
  value: string;
  onChange: (text: string) => void;
}

/** A bar whose title is a search box; it has the focus as soon as the page opens. */
export function SearchHeader({ hint, value, onChange }: SearchHeaderProps) {
  const input = useRef<HTMLInputElement>(null);
  function clear(): void {
    onChange('');
    input.current?.focus();
  }
  return (
    <header className={styles.bar}>
      <BackButton />
      <div className={styles.box}>
        <input
          ref={input}
          data-autofocus
          type="text"
          enterKeyHint="search"
          autoComplete="off"
          aria-label={hint}
          placeholder={hint}
          value={value}
          // What is typed next takes the place of an earlier search.
          onFocus={(event) => event.target.select()}
          onChange={(event) => onChange(event.target.value)}
        />
        <button type="button" aria-label={label('app_str_clear', 'Clear')} onClick={clear}>
          <X size={20} />
        </button>
      </div>
    </header>
  );
}
