import { X } from 'lucide-react';
import { label } from '../core/LanguageLabels';
import { useClose } from '../navigation/hooks';
import styles from './CloseButton.module.css';

/** The grey cross of dialogs and sheets. */
export function CloseButton() {
  const close = useClose();
  return (
    <button type="button" className={styles.close} aria-label={label('app_str_close', 'Close')} onClick={() => close()}>
      <X size={22} />
    </button>
  );
}
