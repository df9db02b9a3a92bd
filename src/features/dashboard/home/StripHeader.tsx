import { ArrowRight } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import styles from './DashboardBottomDrawer.module.css';

/** The title of a strip, with the way to all of it where there is one. */
export function StripHeader({ title, onMore }: { title: string; onMore?: () => void }) {
  return (
    <header className={styles.header}>
      <h2>{title}</h2>
      {onMore && (
        <button type="button" className={styles.more} onClick={onMore}>
          {label('app_str_show_more', 'Show more')}
          <ArrowRight size={22} />
        </button>
      )}
    </header>
  );
}
