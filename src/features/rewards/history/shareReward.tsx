import type { RewardHistoryData } from '@/api/rewards';
import { generateDynamicLinks } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { LocalDatabase } from '@/core/LocalDatabase';
import { fetchOrTell } from '@/core/MyApp';
import { showDialog } from '@/navigation/RouteGenerator';
import { ShareRewardsDialogPage } from './ShareRewardsDialogPage';

/** Whether the points were earned or spent, as links say it. */
export type RewardPointType = 'rewards' | 'redeem';

/** Asks where to tell others of points that were earned or spent, with a link behind the text. */
export async function shareReward(
  { id, reward_redeem_offer_id }: RewardHistoryData,
  rewardPointType: RewardPointType,
  text: string,
): Promise<void> {
  // Earned points have no offer, but a link without one opens nothing.
  const offerId = reward_redeem_offer_id || 'null';
  const ids = `redeemOfferId=${offerId}&userId=${globals.userID ?? ''}`;
  const page = encodeURIComponent(`${globals.web_url}rewards/details/${id}?${ids}`);
  // Links have always had this quotation mark, and older apps read them.
  const type = `type="reward&rewardPointType=${rewardPointType}`;
  const link = await fetchOrTell(() =>
    generateDynamicLinks(`${globals.share_url}share?reopenUrl=${page}&${ids}&${type}`),
  );
  if (link === null) return;
  void new LocalDatabase().addErrorLogs('rewardsPointHistoryDetails', link);
  showDialog(<ShareRewardsDialogPage shareText={`${text}\n${link}`} />);
}
