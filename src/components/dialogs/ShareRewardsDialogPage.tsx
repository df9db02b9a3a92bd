import { FilePlus2, Users } from 'lucide-react';
import type { ReactNode } from 'react';
import { label } from '../../core/LanguageLabels';
import { AddNewPostPage } from '../../features/posts';
import { useClose, useStack } from '../../navigation/hooks';
import { RouteGenerator } from '../../navigation/RouteGenerator';
import { placeholder } from '../ComingSoon';
import { AlertDialog } from './AlertDialog';
import styles from './ShareRewardsDialogPage.module.css';

/** Stands in until the rewards have their own. */
const RewardsGroupListPage = placeholder<{ offerId: string; shareText: string }>('Share in group');

/** The two ways to share a redeemed reward. */
export function ShareRewardsDialogPage({ offerId, shareText }: { offerId: string; shareText: string }) {
  const stack = useStack();
  const close = useClose();
  function open(page: ReactNode): void {
    close();
    RouteGenerator.newPageWithouName(stack, page);
  }
  return (
    <AlertDialog title={label('app_str_sharing_options', 'Sharing Options')}>
      <div className={styles.ways}>
        <button
          type="button"
          data-autofocus
          onClick={() => open(<RewardsGroupListPage offerId={offerId} shareText={shareText} />)}
        >
          <Users size={22} />
          {label('app_str_share_in_group', 'Share in group')}
        </button>
        <button
          type="button"
          onClick={() =>
            open(
              <AddNewPostPage
                isFromGrouping={false}
                isFromQuote={false}
                post_id={0}
                isActive={false}
                contentType="text"
                contents={shareText}
                files={[]}
              />,
            )
          }
        >
          <FilePlus2 size={22} />
          {label('app_str_share_in_public_posts', 'Share in public posts')}
        </button>
      </div>
    </AlertDialog>
  );
}
