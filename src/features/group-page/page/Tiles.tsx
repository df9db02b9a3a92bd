/*
 * Draws the large buttons below the group's head and prepares the pages behind them. Inviting
 * shares the group directly, while the others open a page. Creating a banner also ends in a signal
 * to the group's posts, so that the list further down the tab can take in the new one.
 */
import { Plus } from 'lucide-react';
import { ButtonWriteQuoteTop } from '@/components/rows/ButtonWriteQuoteTop';
import { label } from '@/core/LanguageLabels';
import { BloodDonateList } from '@/features/blood-donors';
import { CommonBusinessListingScreen } from '@/features/directory';
import { CustomTopButtons } from '@/features/posts/shared';
import { WriteQuote } from '@/features/quotes';
import { useOpenPage } from '@/navigation/hooks';
import { groupPostsRefresh } from '../posts/PostsPageInGrouping';
import { shareGroup } from './shareGroup';
import { leads, waitsForClub } from './standing';
import styles from './Tiles.module.css';
import type { OpenedGroup } from './useGroup';

/** Large buttons for what members do most with a group. The one for its businesses is there for everybody. */
export function Tiles({ opened }: { opened: OpenedGroup }) {
  const { group, belongs } = opened;
  const open = useOpenPage({ isFelt: true });
  // The editor gets the group's id as a number, while the two pages below get it as it is. leads
  // decides whether the person counts as a prime member there.
  const banner = (
    <WriteQuote
      openingSource="group"
      groupId={Number(group.id)}
      groupName={group.name}
      isPostModerate={group.is_post_moderate}
      contentKind="quotes"
      type="group"
      primeMember={leads(opened)}
    />
  );
  const donors = <BloodDonateList isFromDeepLink={false} isFromGroup openBloodGroupUpdate={false} groupId={group.id} />;
  // Built for everybody, as its button stands outside the checks for belongs.
  const businesses = <CommonBusinessListingScreen screenType="nearBy" isFromGroup groupId={group.id} />;
  // belongs is checked twice to keep the businesses between the member buttons. A member sees
  // Invite, Create Banner, Businesses and Blood Donors; while the club hasn't approved the group,
  // Invite is left out and three remain. An outsider sees one.
  return (
    <div className={styles.tiles}>
      {belongs && (
        <>
          {!waitsForClub(group) && (
            <CustomTopButtons
              CornerIcon={Plus}
              title={label('app_str_invite', 'Invite Relatives')}
              onClick={() => shareGroup(group)}
            />
          )}
          <ButtonWriteQuoteTop
            colors={[]}
            text={label('app_str_create_banner', 'Create Banner')}
            onClick={() => open(banner, { callback: () => groupPostsRefresh.raise() })}
          />
        </>
      )}
      <CustomTopButtons
        CornerIcon={Plus}
        title={label('app_str_businesses', 'Businesses')}
        onClick={() => open(businesses)}
      />
      {belongs && (
        <ButtonWriteQuoteTop
          colors={[]}
          text={label('app_str_blood_donors', 'Blood Donors')}
          onClick={() => open(donors)}
        />
      )}
    </div>
  );
}
