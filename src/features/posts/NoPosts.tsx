import { label } from '@/core/LanguageLabels';
import styles from './NoPosts.module.css';

/** Shown if there are no posts yet, below the button to write one. */
export function NoPosts() {
  return (
    <div className={styles.none}>
      <p>
        {label('app_str_posts_appear_here', "When you share posts, they'll appear here")}
        <br />
        {label('app_str_share_first_post', 'Share your first post')}
      </p>
      <h2>{label('app_str_no_post_available', 'No post available!')}</h2>
    </div>
  );
}
