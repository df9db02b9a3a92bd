import { label } from '@/core/LanguageLabels';
import { Spinner } from '../Spinner';
import styles from './LoadSpinner.module.css';

/** What has no shape of its own, such as what a search will find. */
export const LoadSpinner = () => (
  <div className={styles.place} role="status" aria-label={label('app_str_loading', 'Loading')}>
    <Spinner />
  </div>
);
