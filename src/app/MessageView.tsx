import { Spinner } from '@/components/Spinner';
import { message } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import styles from './MessageView.module.css';

/** The toast or snack bar in force. */
export function MessageView() {
  const current = useObservable(message);
  return (
    <div className={styles.place} role="status" aria-live="polite">
      {current && (
        <div key={current.id} className={styles[current.kind]}>
          <span>{current.text}</span>
          {current.loading && <Spinner size={20} />}
        </div>
      )}
    </div>
  );
}
