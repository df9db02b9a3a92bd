import { ListFilter, type LucideProps } from 'lucide-react';
import { forwardRef } from 'react';
import { label } from '@/core/LanguageLabels';
import styles from './FilterOn.module.css';

/** The icon of the filter button while not all offers are listed, or in an order of their own. */
export const FilterOn = forwardRef<SVGSVGElement, LucideProps>(({ 'aria-hidden': _, ...props }, ref) => (
  <ListFilter {...props} ref={ref} className={styles.icon} role="img" aria-label={label('app_str_filter_on', 'On:')}>
    <circle key="dot" className={styles.dot} cx="21" cy="4" r="6" />
  </ListFilter>
));
