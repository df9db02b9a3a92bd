/*
 * Draws a short form of a post as one button, with its author, age, text and first picture, and
 * opens the full post on the stack that the caller hands in.
 */
import type { Post } from '@/api/posts';
import { Picture } from '@/components/Picture';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { SinglePostDetailsScreen } from '@/features/posts';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import styles from './PostResult.module.css';

/** The beginning of a post; a tap opens the whole of it. */
export function PostResult({ post, stack }: { post: Post; stack: PageStack }) {
  const { id, user, content, created_at_diff, images } = post;
  // The reply gives only the length of time, so "3 days" is shown as "3 days ago". Without an age
  // the whole line is left out.
  const age = textOf(created_at_diff);
  // Only the first image is shown. The optional access covers a post whose list of images is
  // empty.
  const picture = textOf(images[0]?.full_url);
  const open = () => RouteGenerator.newPageWithouName(stack, <SinglePostDetailsScreen postId={textOf(id)} siteId="" />);
  return (
    <button type="button" className={styles.post} onClick={open}>
      <Picture className={styles.author} src={textOf(user.profile_url)} fallback={AssetPath.dummy_profile} />
      <span className={styles.texts}>
        <span className={styles.name}>{textOf(user.name)}</span>
        {age !== '' && <span className={styles.age}>{`${age} ${label('app_str_ago', 'ago')}`}</span>}
        <span className={styles.content}>{textOf(content)}</span>
      </span>
      {picture !== '' && <Picture className={styles.picture} src={picture} fallback={AssetPath.app_logo} />}
    </button>
  );
}
