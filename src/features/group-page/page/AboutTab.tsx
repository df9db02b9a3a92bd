/*
 * Builds the first tab out of one opened group, which goes whole to the head, the request banner,
 * the tiles and the shortcuts, so that they agree about who is looking. Changes travel back up in
 * two ways: the join button calls onJoining, and the page behind "View more" gets renew. What
 * follows the description depends on belongs: members get shortcuts and posts, others a closed
 * section that tells them to join.
 */
import { Hourglass } from 'lucide-react';
import { Note } from '@/components/Note';
import { OutOfDate } from '@/components/OutOfDate';
import { PillButton } from '@/components/PillButton';
import { ReadMore } from '@/components/ReadMore';
import { Section } from '@/components/Section';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { Schooldashboard } from '@/features/school';
import { useOpenPage } from '@/navigation/hooks';
import { AboutGroup } from '../details/AboutGroup';
import { JoinButton } from '../joining/JoinButton';
import { PostsPageInGrouping } from '../posts/PostsPageInGrouping';
import styles from './AboutTab.module.css';
import { CollectionCard } from './CollectionCard';
import { GroupHead } from './GroupHead';
import { PendingRequests } from './PendingRequests';
import { Shortcuts } from './Shortcuts';
import { waitsForClub } from './standing';
import { Tiles } from './Tiles';
import type { OpenedGroup } from './useGroup';

interface AboutTabProps {
  opened: OpenedGroup;
  onJoining: () => void;
}

/** The first tab of a group's page: the group itself, buttons for what it offers, and its posts. */
export function AboutTab({ opened, onJoining }: AboutTabProps) {
  // missing and reload go together into the OutOfDate notice above the content, so the tab still
  // shows what did load when some parts failed.
  const { group, missing, isCreator, belongs, reload, renew } = opened;
  const open = useOpenPage({ isFelt: true });
  // Both conditions must hold. A type named "Primary School" matches in upper or lower case, but
  // without a designation name the dashboard stays away.
  const isSchool = group.asset_type.name.toLowerCase().includes('school') && group.designation_name !== '';
  // Whatever isn't exactly 'Public' counts as closed here. The note would be wrong where requests
  // are enabled, or where this person has already sent one, so either flag turns it off. It is
  // used only in the branch for people who don't belong.
  const isByInvitation = group.visibility !== 'Public' && !group.is_enable_request && !group.is_joined_request;
  return (
    <>
      <OutOfDate
        page={{ failure: missing, reload }}
        text={label('app_str_group_parts_missing', 'Some parts of this page didn’t load.')}
      />
      <div className={styles.about}>
        <GroupHead opened={opened} />
        {waitsForClub(group) && (
          <Note Icon={Hourglass}>
            {label('app_str_group_waits', 'The club still has to approve this group. Nobody can join before that.')}
          </Note>
        )}
        <PendingRequests opened={opened} />
        <JoinButton group={group} onChange={onJoining} />
        {isCreator && <CollectionCard opened={opened} />}
        <Tiles opened={opened} />
        <section className={styles.description}>
          <h2>{label('app_str_about', 'About')}</h2>
          <PillButton className={styles.more} onClick={() => open(<AboutGroup group={group} onChange={renew} />)}>
            {label('app_str_view_more', 'View more')}
          </PillButton>
          {group.description !== '' && <ReadMore lines={3}>{group.description}</ReadMore>}
        </section>
      </div>
      {isSchool && <Schooldashboard group={group} />}
      {belongs ? (
        <>
          <Shortcuts opened={opened} />
          <PostsPageInGrouping group={group} />
        </>
      ) : (
        <Section className={styles.closed}>
          <img src={AssetPath.private_group} alt="" height={70} />
          <p>{label('app_str_join_this_group_message', 'Join this group to view or post.')}</p>
          {isByInvitation && (
            <Note>{label('app_str_group_invites', 'Nobody can join by themselves: members are invited.')}</Note>
          )}
        </Section>
      )}
    </>
  );
}
