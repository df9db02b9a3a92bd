import { type ReactNode, useId } from 'react';
import styles from './Section.module.css';

interface SectionProps {
  title?: ReactNode;
  /** Stands at the end of the title's line. */
  action?: ReactNode;
  className?: string;
  children: ReactNode;
}

/** A part of a page with a heading. A broad strip separates it from the section above. */
export function Section({ title, action, className = '', children }: SectionProps) {
  const id = useId();
  return (
    <section aria-labelledby={title ? id : undefined} className={`${styles.section} ${className}`}>
      {title && (
        <header className={styles.head}>
          <h2 id={id}>{title}</h2>
          {action}
        </header>
      )}
      {children}
    </section>
  );
}
