import { Square, SquareCheck } from 'lucide-react';
import styles from './CustomCategoryItem.module.css';

interface CustomCategoryItemProps {
  name: string;
  isSelected: boolean;
  onClick: () => void;
}

/** A category with a check box. A tap anywhere in the row ticks or unticks it. */
export function CustomCategoryItem({ name, isSelected, onClick }: CustomCategoryItemProps) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: the whole row is what one taps
    <button type="button" role="checkbox" aria-checked={isSelected} className={styles.row} onClick={onClick}>
      <span>{name}</span>
      {isSelected ? <SquareCheck size={20} /> : <Square size={20} />}
    </button>
  );
}
