/*
 * Draws a category as a button with picture, name and chevron, and the shimmer rows that stand in
 * while such a list loads. The row keeps no state: a press just calls `onOpen`, so the caller
 * decides which page follows.
 */
import { ChevronRight } from 'lucide-react';
import { Picture } from '@/components/Picture';
import { Bar, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';
import styles from './CategoryRow.module.css';

interface CategoryRowProps {
  image: string;
  name: string;
  onOpen: () => void;
}

export function CategoryRow({ image, name, onOpen }: CategoryRowProps) {
  return (
    <button type="button" className={styles.row} onClick={onOpen}>
      <Picture className={styles.image} src={image} />
      <span>{name}</span>
      <ChevronRight size={20} aria-hidden="true" />
    </button>
  );
}

/** Placeholder for a list of categories. */
export function LoadCategories() {
  // Each row mirrors a real one: the name's bar starts at 80, after a gap of 16, a picture of 48
  // and another gap of 16.
  return (
    <CustomShimmer>
      {repeat(12, (row) => (
        <Row key={row} height={73}>
          <Gap size={16} />
          <Bar width={48} height={48} radius={14} />
          <Gap size={16} />
          <Bar width={150} height={16} />
        </Row>
      ))}
    </CustomShimmer>
  );
}
