/*
 * Keeps the ids of the chosen groups in its own state, which the group list both shows and
 * changes. The button passes these ids and the reward's text on to the page for a new post, or
 * shows a message if no group is chosen. That page gets this one's `close` as its callback, so
 * this page goes as well when it is called.
 */
import { useState } from 'react';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { MyGroupList } from '@/features/groups';
import { AddNewPostPage } from '@/features/posts';
import { useClose } from '@/navigation/hooks';
import { showPage } from '@/navigation/RouteGenerator';
import styles from './RewardsGroupListPage.module.css';

/** Lets the member choose the groups that are to read of a reward, and writes the post for them. */
export function RewardsGroupListPage({ shareText }: { shareText: string }) {
  const close = useClose();
  const [selected, setSelected] = useState<readonly string[]>([]);
  // Takes the id out before adding it at the end, so a group that is selected twice is still
  // listed once. From ['3', '5'], selecting '3' gives ['5', '3'] and deselecting it gives ['5'].
  const select = (id: string, isSelected: boolean) =>
    setSelected((before) => [...before.filter((one) => one !== id), ...(isSelected ? [id] : [])]);

  function navigateToPostInGroupPage(): void {
    if (selected.length === 0) {
      MyApp.showSnackBar(label('app_str_select_group_to_share', 'Please select at least one group to share in group'));
      return;
    }
    showPage(
      <AddNewPostPage
        isFromGrouping
        post_id=""
        groupIds={selected}
        isActive={false}
        contentType="text"
        contents={shareText}
        callback={close}
      />,
    );
  }

  return (
    <Screen
      title={label('app_str_share_in_group', 'Share in group')}
      actions={
        <PillButton isFilled className={styles.share} onClick={navigateToPostInGroupPage}>
          {label('app_str_continue_to_share', 'Continue to share')}
        </PillButton>
      }
    >
      <MyGroupList selected={selected} onSelect={select} />
    </Screen>
  );
}
