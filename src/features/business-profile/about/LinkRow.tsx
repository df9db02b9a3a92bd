/*
 * Draws one row with an icon, a text and the word for visiting. The address goes unchecked and
 * unchanged to openWebPage on a press, which completes it or says that it is none.
 */
import { Picture } from '@/components/Picture';
import { label } from '@/core/LanguageLabels';
import type { Loose } from '@/core/record';
import { openWebPage } from '../openWebPage';
import styles from './BusinessAboutTab.module.css';

/** A link to a page of the business elsewhere. */
export function LinkRow({ icon, text, address }: { icon: string; text: string; address: Loose }) {
  return (
    <button type="button" className={styles.link} onClick={() => openWebPage(address)}>
      <Picture src={icon} />
      <span>{text}</span>
      <strong>{label('app_str_visit', 'Visit')}</strong>
    </button>
  );
}
