import { useEffect, useRef, useState } from 'react';
import { useObservable } from '../../core/observable';
import { useEscape } from '../../navigation/hooks';
import { MenuPage } from '../profile';
import styles from './MenuDrawer.module.css';
import { isMenuOpen } from './shared';

/** The side menu over the dashboard. It is fetched at its first opening and stays from then on. */
export function MenuDrawer() {
  const open = useObservable(isMenuOpen);
  const [wanted, setWanted] = useState(open);
  if (open && !wanted) setWanted(true);
  const panel = useRef<HTMLElement>(null);
  useEscape(open, () => isMenuOpen.set(false));

  useEffect(() => {
    if (!open) return;
    const before = document.activeElement;
    panel.current?.focus({ preventScroll: true });
    return () => {
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [open]);
  useEffect(() => () => isMenuOpen.set(false), []);

  return (
    <div className={open ? styles.open : styles.closed} inert={!open}>
      <div className={styles.backdrop} aria-hidden="true" onClick={() => isMenuOpen.set(false)} />
      <aside ref={panel} className={styles.panel} tabIndex={-1}>
        {wanted && <MenuPage />}
      </aside>
    </div>
  );
}
