import type { LucideIcon } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import { showSheet } from '@/navigation/RouteGenerator';
import { Sheet } from './Sheet';
import styles from './showMenu.module.css';

export interface MenuEntry {
  Icon: LucideIcon;
  text: string;
  /** Explains the action on a second line. */
  detail?: string;
  /** Makes the entry red, for actions against somebody, or those that can't be undone. */
  isRed?: boolean;
  run: () => unknown;
}

/** Opens a sheet with actions, a row each. */
export function showMenu(entries: readonly MenuEntry[]): void {
  const close = showSheet(
    <Sheet label={label('app_str_options', 'Options')}>
      <ul className={styles.menu}>
        {entries.map(({ Icon, text, detail, isRed, run }) => (
          <li key={text}>
            <button
              type="button"
              data-red={isRed}
              onClick={() => {
                close();
                run();
              }}
            >
              <Icon size={22} />
              <span>
                {text}
                {detail && <small>{detail}</small>}
              </span>
            </button>
          </li>
        ))}
      </ul>
    </Sheet>,
  );
}
