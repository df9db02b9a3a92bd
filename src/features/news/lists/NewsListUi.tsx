import { Eye, Zap } from 'lucide-react';
import type { NewsArticle } from '@/api/news';
import { Picture } from '@/components/Picture';
import { agoText } from '@/core/ages';
import { label } from '@/core/LanguageLabels';
import styles from './NewsListUi.module.css';
import { useOpenArticle } from './useOpenArticle';

interface NewsListUiProps {
  article: NewsArticle;
  /**
   * Returns the list with this row, as it is at the time of a tap. The article's page leads on to its neighbours there.
   */
  among?: () => readonly NewsArticle[];
  isFromDraft?: boolean;
  /** Shows who wrote it in place of how many have read it. */
  hasAuthor?: boolean;
}

export function NewsListUi({ article, among, isFromDraft, hasAuthor = false }: NewsListUiProps) {
  const open = useOpenArticle();
  const { name, user, visits, created_at_diff, business_logo_url } = article;
  return (
    <button type="button" className={styles.row} onClick={() => open(article, { among: among?.(), isFromDraft })}>
      <span className={styles.texts}>
        <span className={styles.headline}>{name}</span>
        <span className={styles.facts}>
          {hasAuthor && <strong>{user.name}</strong>}
          {created_at_diff !== '' && (
            <span>
              <Zap size={14} aria-hidden="true" /> {agoText(created_at_diff)}
            </span>
          )}
          {!hasAuthor && visits !== '' && (
            <span>
              <Eye size={14} aria-hidden="true" /> {visits} {label('app_str_seen', 'seen')}
            </span>
          )}
        </span>
      </span>
      <Picture src={business_logo_url} className={styles.picture} />
    </button>
  );
}
