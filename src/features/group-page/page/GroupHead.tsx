/*
 * Draws the name, the visibility, the member count and a strip of portraits for a group. The count
 * and the strip open the same member list through openMembers. The strip depends on the loaded
 * members and on who is looking, which shownMembers decides, while the rest comes from the group
 * itself.
 */
import { Globe, Lock, Menu } from 'lucide-react';
import type { SiteMember } from '@/api/groupPage';
import { Picture } from '@/components/Picture';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { GroupMembers } from '../members/GroupMembers';
import styles from './GroupHead.module.css';
import type { OpenedGroup } from './useGroup';

/** The most portraits that fit. The last one stands for all further members. */
const MOST = 6;

/** The group's name, who can see it, and its members. */
export function GroupHead({ opened }: { opened: OpenedGroup }) {
  const { group, members, renew } = opened;
  const open = useOpenPage({ isFelt: true });
  // Any visibility but 'Public' gets the lock and the words for a private group.
  const isPublic = group.visibility === 'Public';
  const Icon = isPublic ? Globe : Lock;
  // Taken from the group and not from the loaded members, so it can be shown before they arrive.
  // It can also be higher than the number of people in the strip, as outsiders of a private group
  // see just the creator there.
  const count = group.members_count;
  // The strip shows one portrait fewer than min(people, MOST), but at least one, and then the menu
  // icon. So 1 person gives 1 portrait, 4 give 3, and 10 give 5.
  const people = shownMembers(opened);
  const openMembers = () => open(<GroupMembers group={group} members={members.data} onChange={renew} />);
  return (
    <header className={styles.head}>
      <strong>{group.name}</strong>
      <p className={styles.facts}>
        <Icon size={15} aria-hidden="true" />
        {isPublic ? label('app_str_public_group', 'Public group') : label('app_str_private_group', 'Private group')}
        <button type="button" onClick={openMembers}>
          <strong>{count}</strong>{' '}
          {count === 1 ? label('app_str_member', 'Member') : label('app_str_members', 'Members')}
        </button>
      </p>
      {group.member_since !== '' && (
        <p className={styles.since}>
          {label('app_str_you_are_member_since', 'You are member since')} {group.member_since}
        </p>
      )}
      <div className={styles.strip}>
        {people.length > 0 && (
          <button type="button" aria-label={label('app_str_members', 'Members')} onClick={openMembers}>
            {people.slice(0, Math.max(1, Math.min(people.length, MOST) - 1)).map(({ id, profile_url }) => (
              <Picture key={id} src={profile_url} fallback={AssetPath.dummy_profile} />
            ))}
            <span>
              <Menu size={20} />
            </span>
          </button>
        )}
      </div>
    </header>
  );
}

/** Returns the members to show. Outsiders see only the creator of a private group. */
function shownMembers({ group, members, belongs }: OpenedGroup): SiteMember[] {
  // Without data the strip has no button, but its container is still drawn.
  if (!members.data) return [];
  const { creator, managements, members: others } = members.data;
  // The order matters, as the strip cuts off the end: the creator comes first, and managers are
  // the first to drop out in a large group.
  return belongs || group.visibility === 'Public' ? [...creator, ...others, ...managements] : creator;
}
