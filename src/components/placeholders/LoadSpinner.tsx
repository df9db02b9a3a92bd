import { useLoadingRole } from '@/navigation/useLoadingRole';
import { Spinner } from '../Spinner';
import styles from './LoadSpinner.module.css';

/** A spinner for content whose shape isn't known before, such as the results of a search. */
export const LoadSpinner = () => (
  <div className={styles.place} {...useLoadingRole()}>
    <Spinner />
  </div>
);
