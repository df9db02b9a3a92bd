import { useLoadingRole } from '@/navigation/useLoadingRole';
import styles from './CustomLinearLoading.module.css';

/** A moving bar, for work of unknown length. */
export const CustomLinearLoading = () => <div className={styles.track} {...useLoadingRole()} />;
