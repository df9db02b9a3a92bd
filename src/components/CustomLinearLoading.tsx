import { label } from '@/core/LanguageLabels';
import styles from './CustomLinearLoading.module.css';

/** A bar that runs while something of unknown length goes on. */
export function CustomLinearLoading() {
  return <div className={styles.track} role="progressbar" aria-label={label('app_str_loading', 'Loading')} />;
}
