/*
 * Draws a post without likes, comments or a menu of its own. The post's text fields pass through
 * textOf first, and what comes out empty is either replaced by a label, as the author's name, or
 * left out, as the category.
 */
import type { Post } from '@/api/posts';
import { Picture } from '@/components/Picture';
import { CustomCollagePhotos } from '@/components/pictures/CustomCollagePhotos';
import { addresses } from '@/components/pictures/showPictures';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import styles from './PostRow.module.css';

export function PostRow({ post }: { post: Post }) {
  const pictures = addresses(post.images.map(({ full_url }) => full_url));
  // An empty business name is filtered out before joining, so the dot stands only between two
  // parts: "Bakery · 2 hours ago", but "2 hours ago" without a business.
  const place = [textOf(post.business_name), `${textOf(post.created_at_diff)} ${label('app_str_ago', 'ago')}`];
  return (
    <article className={styles.post}>
      <header>
        <Picture src={textOf(post.user.profile_url)} fallback={AssetPath.app_logo} className={styles.author} />
        <div>
          <h2>{textOf(post.user.name) || label('app_str_former_member', 'Former member')}</h2>
          <p>{place.filter(Boolean).join(' · ')}</p>
        </div>
        {textOf(post.category) && <span className={styles.category}>{textOf(post.category)}</span>}
      </header>
      <p className={styles.content}>{textOf(post.content)}</p>
      {pictures.length > 0 && (
        <div className={styles.pictures}>
          <CustomCollagePhotos images={pictures} />
        </div>
      )}
    </article>
  );
}
