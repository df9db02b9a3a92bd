import styles from './spacing.module.css';

/** Empty room, of this size above and again below. */
export const Spaces = ({ size }: { size: number }) => <div style={{ height: 2 * size }} />;

export const CustomDivider = () => <hr className={styles.divider} />;
