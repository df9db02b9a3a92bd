import { Picture } from '../Picture';
import styles from './OverBlurred.module.css';

/** A picture that shows whole in its frame, over a blurred copy that fills what it leaves free. */
export function OverBlurred({ src, className = '' }: { src: string; className?: string }) {
  return (
    <span className={`${styles.frame} ${className}`}>
      <Picture className={styles.blurred} src={src} />
      <Picture className={styles.whole} src={src} />
    </span>
  );
}
