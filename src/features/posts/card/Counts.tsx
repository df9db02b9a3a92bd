import { ThumbsUp } from 'lucide-react';
import type { ReactNode } from 'react';
import { RowIcon } from '@/components/RowIcon';
import { label } from '@/core/LanguageLabels';
import styles from './Counts.module.css';
import type { PostActions } from './usePostActions';

/**
 * The row with the number of likes and the post's other counts. A tap anywhere but on these others opens the list of
 * who likes the post.
 */
export function Counts({ actions: { likes, openLikers }, children }: { actions: PostActions; children: ReactNode }) {
  return (
    <div className={styles.counts}>
      <button type="button" className={styles.likes} onClick={openLikers}>
        <span className={styles.badge}>
          <RowIcon Icon={ThumbsUp} size={12} />
        </span>
        {likes}
        <span className="visually-hidden">
          {likes === 1 ? label('app_str_like', 'Like') : label('app_str_likes', 'Likes')}
        </span>
      </button>
      {children}
    </div>
  );
}

// Older labels of a club have one word for any number.
export function viewsText(views: string): string {
  const many = label('app_str_views', 'views');
  if (views === '') return label('app_str_no_views', `${label('app_str_no', 'No')} ${many}`);
  if (views === '1') return `1 ${label('app_str_one_view', label('app_str_views', 'view'))}`;
  return `${views} ${many}`;
}

export function sharesText(shares: string): string {
  if (shares === '1') return `1 ${label('app_str_one_share', label('app_str_shares', 'share'))}`;
  return `${shares} ${label('app_str_share_count', label('app_str_shares', 'shares'))}`;
}
