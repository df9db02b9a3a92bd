/*
 * Draws one line of the points history as a button with the signed amount, a title, the time and
 * the closing balance. The kind of entry decides the sign, the colour and which details page a tap
 * opens, and that page gets the same entry, so nothing is loaded again.
 */
import type { RewardHistoryData } from '@/api/rewards';
import { dateTimeText } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { ClosingBalance } from './HistoryEntry';
import styles from './history.module.css';
import { RedeemPointsHistoryDetailsPage } from './RedeemPointsHistoryDetailsPage';
import { RewardsPointsHistoryDetailsPage } from './RewardsPointsHistoryDetailsPage';

/** Points that were earned or spent. A tap tells more. */
export function HistoryRow({ entry }: { entry: RewardHistoryData }) {
  const openPage = useOpenPage();
  const { point, created_at, reward_activity, reward_redeem_offers } = entry;
  // Any type other than 'credit' counts as spent.
  const isCredit = entry.credit_debit_type === 'credit';
  const DetailsPage = isCredit ? RewardsPointsHistoryDetailsPage : RedeemPointsHistoryDetailsPage;
  // The first title that isn't empty wins. A debit of 40 with neither an activity title nor an
  // offer title reads "- 40" and "Debited".
  const title =
    reward_activity.title ||
    reward_redeem_offers.title ||
    (isCredit ? label('app_str_credited', 'Credited') : label('app_str_debited', 'Debited'));
  return (
    <button type="button" className={styles.row} onClick={() => openPage(<DetailsPage entry={entry} />)}>
      <span className={`${styles.points} ${isCredit ? styles.credit : styles.debit}`}>
        {isCredit ? '+' : '-'} {point}
      </span>
      <span className={styles.texts}>
        <span className={styles.title}>{title}</span>
        <span>{dateTimeText(created_at)}</span>
        <ClosingBalance entry={entry} />
      </span>
    </button>
  );
}
