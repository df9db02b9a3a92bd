import type { ReactNode } from 'react';
import { Section } from '@/components/Section';
import styles from './NewsSection.module.css';

/** A section whose rows reach to the edges of the screen. */
export const NewsSection = ({ title, children }: { title: ReactNode; children?: ReactNode }) => (
  <Section className={styles.section} title={title}>
    {children}
  </Section>
);
