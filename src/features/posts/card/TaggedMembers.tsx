/*
 * Renders the line that names the tagged members as a button, which opens a sheet with a row for
 * each of them. A tap on a business in a row closes that sheet.
 */
import type { Post } from '@/api/posts';
import { Parts } from '@/components/Parts';
import { Sheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { Person } from '@/features/profile/shared';
import { showSheet } from '@/navigation/RouteGenerator';
import { taggedNames } from '../composer/taggedNames';
import styles from './TaggedMembers.module.css';

/** "with Vikram Rathod and 2 others": a tap tells who. */
export function TaggedMembers({ tag }: Pick<Post, 'tag'>) {
  // Nothing is shown without tags, nor if the first tagged member has an empty name.
  if (!tag[0]?.user.name) return null;
  return (
    <button type="button" className={styles.tagged} onClick={() => showMembers(tag)}>
      - {label('app_str_with', 'with')} {taggedNames(tag.map(({ user }) => user))}
    </button>
  );
}

function showMembers(tag: Post['tag']): void {
  // The rows call close inside an arrow function, so it is read at the tap, when showSheet has
  // returned it.
  const close = showSheet(
    <Sheet isTitled label={label('app_str_in_this_post', 'In this post')}>
      <Parts items={tag}>
        {(shown) => (
          <ul className={styles.people}>
            {shown.map(({ user }) => (
              <li key={user.id}>
                <Person person={user} onBusiness={() => close()} />
              </li>
            ))}
          </ul>
        )}
      </Parts>
    </Sheet>,
  );
}
