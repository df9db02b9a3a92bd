import { useLoadingRole } from '@/navigation/useLoadingRole';
import { Spinner } from '../Spinner';
import styles from './LoadSpinner.module.css';

/** What has no shape of its own, such as what a search will find. */
export const LoadSpinner = () => (
  <div className={styles.place} {...useLoadingRole()}>
    <Spinner />
  </div>
);
