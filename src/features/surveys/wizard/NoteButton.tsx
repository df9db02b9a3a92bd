import { Info } from 'lucide-react';
import { TextButton } from '@/components/TextButton';
import styles from './wizard.module.css';

/** A button that explains what stands below it. */
export const NoteButton = ({ text, onClick }: { text: string; onClick: () => void }) => (
  <TextButton className={styles.note} onClick={onClick}>
    <Info size={18} aria-hidden="true" />
    {text}
  </TextButton>
);
