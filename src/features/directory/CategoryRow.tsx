import { ChevronRight } from 'lucide-react';
import { Picture } from '@/components/Picture';
import { AssetPath } from '@/core/AssetPath';
import styles from './CategoryRow.module.css';

interface CategoryRowProps {
  image: string;
  name: string;
  onOpen: () => void;
}

export function CategoryRow({ image, name, onOpen }: CategoryRowProps) {
  return (
    <button type="button" className={styles.row} onClick={onOpen}>
      <Picture className={styles.image} src={image} fallback={AssetPath.app_logo} />
      <span>{name}</span>
      <ChevronRight size={20} aria-hidden="true" />
    </button>
  );
}
