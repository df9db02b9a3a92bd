import type { ComponentProps } from 'react';
import styles from './RowButton.module.css';

/**
 * The main button of a row with several buttons: a tap beside the others counts for it. For this, the row and the other
 * buttons need a `position`, and the others have to come later or have a `z-index`.
 */
export const RowButton = ({ className = '', ...props }: ComponentProps<'button'>) => (
  <button type="button" {...props} className={`${styles.button} ${className}`} />
);
