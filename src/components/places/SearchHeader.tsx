import { X } from 'lucide-react';
import { type ReactNode, useRef } from 'react';
import { label } from '@/core/LanguageLabels';
import { PageTitle } from '@/navigation/PageTitle';
import { BorderlessStringTextField } from '../fields';
import { IconButton } from '../IconButton';
import { BackButton } from '../Screen';
import styles from './SearchHeader.module.css';

interface SearchBarProps {
  /** The page's name: nobody sees it, but screen readers say it. */
  title: string;
  /** What stands in the box. */
  children: ReactNode;
  /** A button beside the box. */
  action?: ReactNode;
}

/** The bar of every page that searches: the same box in the same place. */
export function SearchBar({ title, children, action }: SearchBarProps) {
  return (
    <header className={styles.bar}>
      <BackButton />
      <PageTitle className="visually-hidden">{title}</PageTitle>
      <div className={styles.box}>{children}</div>
      {action}
    </header>
  );
}

interface SearchHeaderProps {
  /** The page's name: nobody sees it, but screen readers say it. */
  title: string;
  hint: string;
  value: string;
  onChange: (text: string) => void;
  inputMode?: 'numeric';
  /** What the keyboard's action key does; the results come as one types, so it is only needed for more than those. */
  onSubmitted?: () => void;
  /** Stands in the place of the cross while there is nothing to clear. */
  whenEmpty?: ReactNode;
}

/** A bar whose title is a search box; it has the focus as soon as the page opens. */
export function SearchHeader(props: SearchHeaderProps) {
  const { hint, title, value, onChange, inputMode, onSubmitted, whenEmpty } = props;
  const input = useRef<HTMLInputElement & HTMLTextAreaElement>(null);
  function clear(): void {
    onChange('');
    input.current?.focus();
  }
  return (
    <SearchBar title={title}>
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
        onSubmitted={onSubmitted ?? (() => input.current?.blur())}
      />
      {value === '' && whenEmpty ? (
        whenEmpty
      ) : (
        <IconButton name={label('app_str_clear', 'Clear')} onClick={clear}>
          <X size={20} />
        </IconButton>
      )}
    </SearchBar>
  );
}
