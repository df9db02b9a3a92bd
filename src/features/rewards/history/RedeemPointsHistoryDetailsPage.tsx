/*
 * Fills the common history page for points that went to an offer. The title of the offer steers
 * most of it: with a title the headline names the offer and there is a text to share, without one
 * the headline is just "Debited" and the share button is left out.
 */
import type { RewardHistoryData } from '@/api/rewards';
import { dateText, dateTimeText } from '@/core/dates';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { ClosingBalance, HistoryEntry } from './HistoryEntry';
import styles from './HistoryEntry.module.css';

/** Points that the member has spent on an offer. */
export function RedeemPointsHistoryDetailsPage({ entry }: { entry: RewardHistoryData }) {
  const { created_at, reward_redeem_offers } = entry;
  const { title, description } = reward_redeem_offers;
  // An empty title makes the whole text empty. The offer goes in last and through a function, so
  // that signs such as "$&" or "{app}" in a title stay as they are instead of being read as a
  // pattern or filled in.
  const shareText =
    title &&
    label(
      'app_str_share_redeemed_offer',
      'Hey, I have unlocked an awesome offer in {app}. I have got {offer}. You can also avail this offer. Please go through this link',
    )
      .replace('{app}', globals.app_name)
      .replace('{offer}', () => title);
  return (
    <HistoryEntry
      title={label('app_str_reward_points_redeemed', 'Reward Points Redeemed')}
      entry={entry}
      pointsText={label('app_str_redeem_points', 'Redeem Points')}
      headline={title ? `${label('app_str_debited_for', 'Debited for')} ${title}` : label('app_str_debited', 'Debited')}
      shareText={shareText}
      rewardPointType="redeem"
    >
      <p>
        {dateText(created_at)}
        <br />
        <ClosingBalance entry={entry} />
      </p>
      <p>{dateTimeText(created_at)}</p>
      {description && (
        <section className={styles.description}>
          <h3>{label('app_str_offer_description', 'Offer Description')}</h3>
          <p>{description}</p>
        </section>
      )}
    </HistoryEntry>
  );
}
