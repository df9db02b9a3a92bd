import { ArrowRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { Section } from '@/components/Section';
import { TextButton } from '@/components/TextButton';
import { label } from '@/core/LanguageLabels';
import styles from './DashboardBottomDrawer.module.css';

interface StripProps {
  title: string;
  /** Opens all of it. */
  onMore?: () => void;
  children: ReactNode;
}

/** Some of what the club has, with the way to all of it where there is one. */
export const Strip = ({ title, onMore, children }: StripProps) => (
  <Section
    className={styles.strip}
    title={title}
    action={
      onMore && (
        <TextButton className={styles.more} onClick={onMore}>
          {label('app_str_show_more', 'Show more')}
          <ArrowRight size={22} />
        </TextButton>
      )
    }
  >
    {children}
  </Section>
);
