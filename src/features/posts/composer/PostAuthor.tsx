import { ChevronDown, Globe } from 'lucide-react';
import type { ListEntry } from '@/components/ListSelection';
import { Picture } from '@/components/Picture';
import { label } from '@/core/LanguageLabels';
import { profileImage, username } from '@/core/member';
import { useObservable } from '@/core/observable';
import type { Draft } from './draft';
import styles from './PostAuthor.module.css';
import { taggedNames } from './taggedNames';
import { fetchPrivacyOptions, useChoices } from './useChoices';

interface PostAuthorProps extends Pick<Draft, 'tagged' | 'privacy'> {
  /** The one group that the post is for, if any. */
  groupId: string;
  onPrivacy: (privacy: ListEntry) => void;
}

/** Who writes the post, with whom and for whom. */
export function PostAuthor({ groupId, tagged, privacy, onPrivacy }: PostAuthorProps) {
  const picture = useObservable(profileImage);
  const name = useObservable(username);
  return (
    <header className={styles.author}>
      <Picture src={picture} />
      <div>
        <p>
          <b>{name}</b>
          {tagged.length > 0 && ` ${label('app_str_is_with', 'is with')} - ${taggedNames(tagged)}`}
        </p>
        {groupId ? (
          <GroupPrivacy groupId={groupId} privacy={privacy} onPrivacy={onPrivacy} />
        ) : (
          <span className={styles.privacy}>
            <Globe size={16} />
            {label('app_str_public1', 'Public')}
          </span>
        )}
      </div>
    </header>
  );
}

/** A group's post can be meant for those with one designation. */
function GroupPrivacy({ groupId, privacy, onPrivacy }: Omit<PostAuthorProps, 'tagged'>) {
  const { items, choose } = useChoices(groupId, () => fetchPrivacyOptions(groupId));
  const name =
    privacy.name || items.find(({ id }) => id === privacy.id)?.name || label('app_str_some_members', 'Some members');
  const title = label('app_str_select_post_privacy', 'Select Options');
  return (
    <button
      type="button"
      className={styles.privacy}
      onClick={() => choose({ title, selected: privacy.id, onSelect: onPrivacy })}
    >
      <Globe size={16} />
      {name}
      <ChevronDown size={16} />
    </button>
  );
}
