import styles from './Spinner.module.css';

/** An activity spinner: twelve fading spokes on an iPhone, a turning arc elsewhere. */
export function Spinner({ size = 28 }: { size?: number }) {
  return <span className={styles.spinner} style={{ width: size, height: size }} aria-hidden="true" />;
}
