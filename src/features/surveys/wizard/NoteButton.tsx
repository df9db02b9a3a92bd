import { Info } from 'lucide-react';
import styles from './wizard.module.css';

/** Explains what stands below it. */
export const NoteButton = ({ text, onClick }: { text: string; onClick: () => void }) => (
  <button type="button" className={styles.note} onClick={onClick}>
    <Info size={18} aria-hidden="true" />
    {text}
  </button>
);
