import { X } from 'lucide-react';
import { type ReactNode, useId } from 'react';
import { label } from '../../core/LanguageLabels';
import { useClose } from '../../navigation/hooks';
import styles from './DialogCard.module.css';

/** The white card of the dialogs that do more than ask: a title, and a cross that closes it. */
export function DialogCard({ title, children }: { title: string; children: ReactNode }) {
  const id = useId();
  return (
    <section className={styles.card} aria-labelledby={id}>
      <CloseButton />
      <h2 id={id} className={styles.title}>
        {title}
      </h2>
      {children}
    </section>
  );
}

/** The grey cross of dialogs and sheets. */
export function CloseButton() {
  const close = useClose();
  return (
    <button type="button" className={styles.close} aria-label={label('app_str_close', 'Close')} onClick={() => close()}>
      <X size={22} />
    </button>
  );
}
