/*
 * Draws one line of a search list as a button over its full content, with an icon, a text and an
 * optional end piece; the caller decides what a tap does.
 */
import type { LucideIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import styles from './SearchRow.module.css';

interface SearchRowProps {
  Icon: LucideIcon;
  children: ReactNode;
  /** A picture or an icon behind the text. */
  end?: ReactNode;
  onOpen: () => void;
}

export function SearchRow({ Icon, children, end, onOpen }: SearchRowProps) {
  return (
    <li>
      <button type="button" className={styles.row} onClick={onOpen}>
        <Icon size={20} aria-hidden="true" />
        <span className={styles.text}>{children}</span>
        {end}
      </button>
    </li>
  );
}
