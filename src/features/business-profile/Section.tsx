import type { ReactNode } from 'react';
import { Parts } from '@/components/Parts';
import { Section as PageSection } from '@/components/Section';
import styles from './Section.module.css';

/** The parts of a profile, one below the other. */
export const Sections = ({ children }: { children: ReactNode }) => <div className={styles.sections}>{children}</div>;

interface SectionProps {
  title?: string;
  /** Stands at the end of the title's line. */
  action?: ReactNode;
  children: ReactNode;
}

/** A section of a profile: its title, and a card with its content. */
export const Section = ({ children, ...head }: SectionProps) => (
  <PageSection {...head} className={styles.section}>
    <div className={styles.card}>{children}</div>
  </PageSection>
);

/** A section of short texts. Nothing if there are none. */
export function TextSection({ title, texts }: { title: string; texts: readonly string[] }) {
  if (texts.length === 0) return null;
  return (
    <Section title={title}>
      <Parts items={texts}>
        {(shown) => (
          <ul className={styles.texts}>
            {shown.map((text, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two may read the same
              <li key={index}>{text}</li>
            ))}
          </ul>
        )}
      </Parts>
    </Section>
  );
}
