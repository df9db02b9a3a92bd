import { ExternalLink } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import styles from './FramedApp.module.css';

/** Shown instead of the app inside another page's frame: a link that opens the app in its own window. */
export function FramedApp() {
  return (
    <a className={styles.link} href={location.href} target="_blank" rel="noopener">
      <ExternalLink size={18} />
      {label('app_str_open_in_browser', 'Open in browser')}
    </a>
  );
}
