/*
 * Lets the member choose between sharing in groups and sharing in public posts. The text arrives
 * complete, with the link on its last line, and is handed on unchanged. Both ways close the dialog
 * before they open the next page, so that it doesn't wait beneath that page when the member comes
 * back.
 */
import { FilePlus2, Users } from 'lucide-react';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { label } from '@/core/LanguageLabels';
import { newPostPage } from '@/features/links/shared';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { rootStack } from '@/navigation/PageStack';
import { RewardsGroupListPage } from '..';
import styles from './ShareRewardsDialogPage.module.css';

/** The two ways to share a redeemed reward. */
export function ShareRewardsDialogPage({ shareText }: { shareText: string }) {
  // Both functions are taken while rendering, since hooks can't be called in the click handlers
  // below.
  const openPage = useOpenPage();
  const close = useClose();

  function shareInGroup(): void {
    close();
    openPage(<RewardsGroupListPage shareText={shareText} />);
  }
  function shareInPosts(): void {
    close();
    // This way takes the root stack directly instead of openPage, and starts with the text and an
    // empty list.
    newPostPage(rootStack, false, 'text', shareText, []);
  }
  return (
    <AlertDialog
      title={label('app_str_sharing_options', 'Sharing Options')}
      choices={
        <>
          <button type="button" className={styles.way} data-autofocus onClick={shareInGroup}>
            <Users size={22} />
            {label('app_str_share_in_group', 'Share in group')}
          </button>
          <button type="button" className={styles.way} onClick={shareInPosts}>
            <FilePlus2 size={22} />
            {label('app_str_share_in_public_posts', 'Share in public posts')}
          </button>
        </>
      }
    />
  );
}
