import { ThumbsUp } from 'lucide-react';
import type { ReactNode } from 'react';
import { RowIcon } from '@/components/RowIcon';
import { label } from '@/core/LanguageLabels';
import styles from './Counts.module.css';
import type { PostActions } from './usePostActions';

/** How many like the post, and whatever else has been counted. A tap beside that opens who likes it. */
export function Counts({ actions: { likes, openLikers }, children }: { actions: PostActions; children: ReactNode }) {
  return (
    <div className={styles.counts}>
      <button type="button" className={styles.likes} onClick={openLikers}>
        <span className={styles.badge}>
          <RowIcon Icon={ThumbsUp} size={12} />
        </span>
        {likes}
        <span className="visually-hidden">{label('app_str_likes', 'Likes')}</span>
      </button>
      {children}
    </div>
  );
}

export function viewsText(views: string): string {
  if (views === '') return label('app_str_no_views', 'No views');
  return `${views} ${views === '1' ? label('app_str_one_view', 'view') : label('app_str_views', 'views')}`;
}

export const sharesText = (shares: string): string =>
  `${shares} ${shares === '1' ? label('app_str_one_share', 'share') : label('app_str_share_count', 'shares')}`;
