import { useLoadingRole } from '@/navigation/useLoadingRole';
import styles from './CustomLinearLoading.module.css';

/** A bar that runs while something of unknown length goes on. */
export const CustomLinearLoading = () => <div className={styles.track} {...useLoadingRole()} />;
