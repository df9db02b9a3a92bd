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
  /** The search field. */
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
  /** Called by the keyboard's action key. Results come while the member types, so most searches don't need it. */
  onSubmitted?: () => void;
  /** Shown in place of the cross while the field is empty. */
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
        // Selects an earlier search, so that typing replaces it.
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
