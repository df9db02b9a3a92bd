import type { ComponentProps } from 'react';
import styles from './RowButton.module.css';

/**
 * The main button of a row that holds others too: a tap anywhere in the row is its. Row and other buttons have a
 * `position`, and the others come later or have a `z-index`.
 */
export const RowButton = ({ className = '', ...props }: ComponentProps<'button'>) => (
  <button type="button" {...props} className={`${styles.button} ${className}`} />
);
