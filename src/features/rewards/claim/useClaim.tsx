import { Refused } from '@/api/ask';
import type { ClaimOfferData, RedeemPointOffer } from '@/api/rewards';
import { askInSheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { useOpenPage } from '@/navigation/hooks';
import { balanceUnknown, forgetBalance } from '../home/balance';
import { ClaimOfferSuccessPage } from './ClaimOfferSuccessPage';
import { claimOnce } from './claimOnce';

/** The tabs of the rewards page. Pages above it close with the one that the member wants to see. */
export type RewardsTab = 'earn' | 'redeem';

type Claimable = Pick<RedeemPointOffer, 'id' | 'point' | 'title' | 'description'>;

interface ClaimOptions {
  /** Called when the points are spent. Null if nothing tells what for. */
  onClaimed?: (claimed: ClaimOfferData | null) => void;
  /** Called when the member leaves the success page for a tab of the rewards page. */
  onLeave: (tab: RewardsTab) => void;
}

export const availText = ({ point }: Pick<Claimable, 'point'>): string =>
  `${label('app_str_avail_this_offer_for', 'Avail this offer for')} ${point} ${label('app_str_points', 'points')}`;

/**
 * Returns a function that asks whether to spend the points, then claims the offer and shows its code. Pass `isFirst` if
 * the page shows that the member hasn't claimed the offer yet.
 */
export function useClaim({ onClaimed, onLeave }: ClaimOptions): (offer: Claimable, isFirst?: boolean) => void {
  const openPage = useOpenPage();

  const claim = (offer: Claimable, isFirst?: boolean) =>
    act(async () => {
      const { data, message } = await claimOnce(offer, isFirst).catch((failure) => {
        // If the reply got lost, the points may be gone. After a refusal, all pages load anew by themselves.
        if (!(failure instanceof Refused)) balanceUnknown.raise();
        throw failure;
      });
      onClaimed?.(data);
      if (!data) {
        MyApp.showSuccess(message);
        balanceUnknown.raise();
        return;
      }
      // Another device may have earned or spent points, too.
      forgetBalance();
      openPage<RewardsTab>(<ClaimOfferSuccessPage offer={data} />, {
        callback: (tab) => tab && onLeave(tab),
      });
    });

  return (offer, isFirst) => {
    const debited = label('app_str_points_will_be_debited', 'Points will be debited.');
    askInSheet({
      title: availText(offer),
      message: [offer.title || offer.description, `${offer.point} ${debited}`].filter(Boolean).join(' – '),
      leftText: label('app_str_cancel', 'Cancel'),
      rightText: label('app_str_confirm', 'Confirm'),
      onRight: () => claim(offer, isFirst),
    });
  };
}
