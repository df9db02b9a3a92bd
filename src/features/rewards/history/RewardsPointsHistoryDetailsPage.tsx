/*
 * Fills the common history page for points that came from an activity. The title of the activity
 * goes into the headline, the body and the text to share, with general words or no share button
 * where it is missing.
 */
import type { RewardHistoryData } from '@/api/rewards';
import { dateTimeText } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { ClosingBalance, HistoryEntry } from './HistoryEntry';

/** Points that the member has earned by an activity. */
export function RewardsPointsHistoryDetailsPage({ entry }: { entry: RewardHistoryData }) {
  const { point, created_at, reward_activity } = entry;
  const { title, category } = reward_activity;
  // The points are filled in before the activity, so a title that contains "{points}" stays
  // untouched, and the function keeps "$" signs in it literal.
  const shareText =
    title &&
    label(
      'app_str_share_earned_points',
      'Hey, I have earned {points} reward points by {activity}. You can also avail this offer. Please go through this link',
    )
      .replace('{points}', point)
      .replace('{activity}', () => title);
  // The headline names the activity only if it has a category too. With a title alone it says
  // "Credited", while the body below still shows the title.
  return (
    <HistoryEntry
      title={label('app_str_reward_points_earned', 'Reward Points Earned')}
      entry={entry}
      pointsText={label('app_str_earned_points', 'Earned Points')}
      headline={
        category && title
          ? `${label('app_str_credited_for', 'Credited for')} ${title}`
          : label('app_str_credited', 'Credited')
      }
      shareText={shareText}
      rewardPointType="rewards"
    >
      <p>
        <strong>{title || label('app_str_reward_points_credited', 'Reward points credited')}</strong>
      </p>
      <p>
        {dateTimeText(created_at)}
        <br />
        <ClosingBalance entry={entry} />
      </p>
    </HistoryEntry>
  );
}
