/*
 * Opens a sheet with a button for each entry and runs the action of the one tapped. The texts
 * serve as keys, so they must differ within a menu.
 */
import type { LucideIcon } from 'lucide-react';
import { Sheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { showSheet } from '@/navigation/RouteGenerator';
import styles from './showMenu.module.css';

interface MenuEntry {
  Icon: LucideIcon;
  text: string;
  /**
   * The result is ignored, so an asynchronous action has to handle its own failures.
   */
  run: () => unknown;
}

/** What can be done with something, a row each. */
export function showMenu(entries: readonly MenuEntry[]): void {
  const close = showSheet(
    <Sheet label={label('app_str_options', 'Options')}>
      <ul className={styles.menu}>
        {entries.map(({ Icon, text, run }) => (
          <li key={text}>
            <button
              type="button"
              onClick={() => {
                // The menu closes first, as the action may open a page or sheet itself.
                close();
                run();
              }}
            >
              <Icon size={22} />
              {text}
            </button>
          </li>
        ))}
      </ul>
    </Sheet>,
  );
}
