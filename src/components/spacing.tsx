import styles from './spacing.module.css';

/** Empty room, twice as high as `size`. */
export const Spaces = ({ size }: { size: number }) => <div style={{ height: 2 * size }} />;

export const CustomDivider = () => <hr className={styles.divider} />;
