import { ExternalLink } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import styles from './FramedApp.module.css';

/** The app inside another page's frame: all it does there is to lead to a window of its own. */
export function FramedApp() {
  return (
    <a className={styles.link} href={location.href} target="_blank" rel="noopener">
      <ExternalLink size={18} />
      {label('app_str_open_in_browser', 'Open in browser')}
    </a>
  );
}
