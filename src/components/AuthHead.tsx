import type { ReactNode } from 'react';
import { AssetPath } from '@/core/AssetPath';
import { globals } from '@/core/globals';
import styles from './AuthHead.module.css';

interface AuthHeadProps {
  children?: ReactNode;
  /** Moves the logo down, so that the content of a short page stands in the middle. */
  isLow?: boolean;
}

/** The club's logo, above each step from the choice of a language to the last one of signing in or up. */
export function AuthHead({ children, isLow }: AuthHeadProps) {
  return (
    <header className={`${styles.head} ${isLow ? styles.low : ''}`}>
      {children}
      <img src={AssetPath.login_logo} alt={globals.app_name} />
    </header>
  );
}
