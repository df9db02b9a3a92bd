/*
 * Shows one of three cards, depending on the collection: a spinner while there is none yet, a text
 * about the review for status '0', and a button for other statuses. The button opens the form for
 * the details and hands it renew as its callback, so that the group can be brought up to date.
 */
import { Spinner } from '@/components/Spinner';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { AddGeneralDetails } from '@/features/collections';
import { useOpenPage } from '@/navigation/hooks';
import styles from './CollectionCard.module.css';
import type { OpenedGroup } from './useGroup';

/** Leads the creator to the money that the group collects. */
export function CollectionCard({ opened: { group, collection, renew } }: { opened: OpenedGroup }) {
  const open = useOpenPage({ isFelt: true });
  // Dark behind the text, and clear where the drawing is.
  const look = {
    backgroundImage: `linear-gradient(to right, #2a1e0b calc(100% - 90px), transparent), url("${AssetPath.group_donate}")`,
  };
  // The status is a string, so it must be compared with '0' and not with the number. Past this
  // block the collection is known to exist, which the code below relies on.
  if (!collection || collection.status === '0') {
    return (
      <div className={styles.card} style={look}>
        {collection ? (
          <p>
            {label(
              'app_str_pay_collection_in_review_desc',
              'Your payment collection request is in review. Which will be verified by the administration soon. You will be notified accordingly.',
            )}
          </p>
        ) : (
          <Spinner size={28} />
        )}
      </div>
    );
  }
  // With status '1' the form is told that a collection exists. Other statuses lead to the same
  // form without one.
  const setup = <AddGeneralDetails groupId={group.id} hasCollection={collection.status === '1'} />;
  return (
    <button type="button" className={styles.card} style={look} onClick={() => open(setup, { callback: renew })}>
      {label('app_str_add_edit_pay_collection', 'Add/Edit payment collection details')}
      <img src={AssetPath.group_donate_icon} alt="" width={25} height={25} />
    </button>
  );
}
