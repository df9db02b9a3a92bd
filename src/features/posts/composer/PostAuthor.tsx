import { ChevronDown, Globe, UsersRound } from 'lucide-react';
import { useState } from 'react';
import { ask } from '@/api/ask';
import { getSite } from '@/api/groups';
import { Picture } from '@/components/Picture';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { profileImage, username } from '@/core/member';
import { useObservable } from '@/core/observable';
import type { Draft } from './draft';
import styles from './PostAuthor.module.css';
import { taggedNames } from './taggedNames';
import { fetchPrivacyOptions, useChoices } from './useChoices';

interface PostAuthorProps extends Pick<Draft, 'tagged' | 'privacy'> {
  /** The id of the group that the post is for; empty if it is for several, or for everybody. */
  groupId: string;
  /** All groups that the post is for. */
  groups: readonly string[];
  onPrivacy: (privacy: string) => void;
}

/** The author of the post, whom they have tagged, and who can read it. */
export function PostAuthor({ groupId, groups, tagged, privacy, onPrivacy }: PostAuthorProps) {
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
        <div className={styles.readers}>
          {groupId ? (
            <GroupPrivacy groupId={groupId} privacy={privacy} onPrivacy={onPrivacy} />
          ) : (
            <span className={styles.privacy}>
              <Globe size={16} />
              {unnamed(privacy)}
            </span>
          )}
          {groups.length > 0 && <GroupNames groups={groups} />}
        </div>
      </div>
    </header>
  );
}

/** Says for whom a post is, if the name of that designation isn't known. */
const unnamed = (privacy: string): string =>
  ['', '0'].includes(privacy) ? label('app_str_public1', 'Public') : label('app_str_some_members', 'Some members');

/** The names of the groups that get the post. */
function GroupNames({ groups }: Pick<PostAuthorProps, 'groups'>) {
  const [all] = useState(groups);
  const { data } = useLoad(all.join(), () =>
    Promise.all(all.map(async (id) => ({ id, name: (await ask(getSite, { id })).data.name }))),
  );
  if (!data) return null;
  const names = data.filter(({ id }) => groups.includes(id)).map(({ name }) => name);
  return (
    <span className={styles.groups}>
      <UsersRound size={16} aria-hidden="true" />
      {names.join(', ')}
    </span>
  );
}

/** The choice of who can read a group's post: everybody, or members with one designation. */
function GroupPrivacy({ groupId, privacy, onPrivacy }: Omit<PostAuthorProps, 'tagged' | 'groups'>) {
  const { items, choose } = useChoices(groupId, () => fetchPrivacyOptions(groupId));
  const name = items.find(({ id }) => id === privacy)?.name || unnamed(privacy);
  const title = label('app_str_select_post_privacy', 'Select Options');
  return (
    <button
      type="button"
      className={styles.privacy}
      onClick={() => choose({ title, selected: privacy, onSelect: ({ id }) => onPrivacy(id) })}
    >
      <Globe size={16} />
      {name}
      <ChevronDown size={16} />
    </button>
  );
}
