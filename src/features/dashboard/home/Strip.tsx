import { ArrowRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { Section } from '@/components/Section';
import { TextButton } from '@/components/TextButton';
import { label } from '@/core/LanguageLabels';
import styles from './DashboardBottomDrawer.module.css';

interface StripProps {
  title: string;
  /** Opens the whole list. */
  onMore?: () => void;
  children: ReactNode;
}

/** A section with a few entries, and with a button for all of them if `onMore` is given. */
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
