import type { ReactNode } from 'react';
import { AssetPath } from '@/core/AssetPath';
import { globals } from '@/core/globals';
import styles from './AuthHead.module.css';

/** The club's logo. It stands at one place from the choice of a language to the last step of signing in or up. */
export function AuthHead({ children }: { children?: ReactNode }) {
  return (
    <header className={styles.head}>
      {children}
      <img src={AssetPath.login_logo} alt={globals.app_name} />
    </header>
  );
}
