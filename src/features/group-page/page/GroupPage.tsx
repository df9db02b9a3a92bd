import { Menu, Share2, Wallet } from 'lucide-react';
import type { Site } from '@/api/groups';
import { CoverPage } from '@/components/CoverPage';
import { FloatingTabButton } from '@/components/FloatingButton';
import { IconButton } from '@/components/IconButton';
import { OutOfDate } from '@/components/OutOfDate';
import { CarouselImageList } from '@/components/pictures/CarouselImageList';
import { Tabs } from '@/components/Tabs';
import type { Loaded } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { RecurringPayScreen } from '@/features/collections';
import { useClose, useOpenPage, useStack } from '@/navigation/hooks';
import { coversOf } from './coversOf';
import styles from './GroupPage.module.css';
import { groupTabs } from './groupTabs';
import { openGroupMenu } from './openGroupMenu';
import { shareGroup } from './shareGroup';
import { waitsForClub } from './standing';
import type { OpenedGroup } from './useGroup';
import { useGroupTab } from './useGroupTab';
import { useRequestsFirst } from './useRequestsFirst';

interface GroupPageProps {
  page: Loaded<Site>;
  opened: OpenedGroup;
  /** Whether the join requests are to open above the page, once it is known that there are any. */
  openPendingRequests?: boolean;
  onJoining: () => void;
  onLeft: (group: Site) => void;
}

/** A group that has been loaded: its cover, its tabs and its menu. */
export function GroupPage({ page, opened, openPendingRequests = false, onJoining, onLeft }: GroupPageProps) {
  const { group, collection, isCreator, reload } = opened;
  const stack = useStack();
  const open = useOpenPage({ isFelt: true });
  const close = useClose();
  const tabs = groupTabs(opened, onJoining);
  const { start, tab, select } = useGroupTab(tabs);

  useRequestsFirst(opened, openPendingRequests);

  const openMenu = () =>
    openGroupMenu(opened, {
      stack,
      onDeleted: close,
      onLeft() {
        select('about');
        onLeft(group);
      },
    });
  const paysHere = !isCreator && group.is_joined_user && group.is_payment_enable && collection?.status === '1';
  return (
    <CoverPage
      title={shortened(group.name)}
      name={group.name}
      cover={<CarouselImageList isCover images={coversOf(group)} />}
      coverHeight={304}
      onRefresh={reload}
      actions={
        <>
          {!waitsForClub(group) && (
            <IconButton name={label('app_str_share_app', 'Share')} onClick={() => shareGroup(group)}>
              <Share2 size={20} />
            </IconButton>
          )}
          <IconButton name={label('app_str_group_menu', 'Group menu')} onClick={openMenu}>
            <Menu size={22} />
          </IconButton>
        </>
      }
    >
      <OutOfDate page={page} />
      <div ref={start} className={styles.start} />
      <Tabs inScroller noSwipe label={group.name} tabs={tabs} selected={tab} onSelect={select} />
      {paysHere && collection.payment_button_name !== '' && (
        <FloatingTabButton
          // A new button for each tab. A tab may open further down, which the old one would take for scrolling on, and
          // hide.
          key={tab}
          Icon={Wallet}
          text={collection.payment_button_name}
          onClick={() => open(<RecurringPayScreen groupId={group.id} groupName={group.name} />)}
        />
      )}
    </CoverPage>
  );
}

/** Cuts a long name, to leave room for the buttons beside it. */
const shortened = (name: string): string => (name.length > 22 ? `${name.slice(0, 22)}..` : name);
