import { useCallback } from 'react';
import { ask } from '@/api/ask';
import { type ClaimedOfferListData, claimedOffersList } from '@/api/rewards';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Circle } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import { useClose, useOpenPage } from '@/navigation/hooks';
import type { RewardsTab } from '../claim/useClaim';
import { useRewardRows } from '../home/useRewardRows';
import { LoadRows } from '../LoadRows';
import { BusinessLogo } from '../offer/BusinessLogo';
import { RedeemOfferDetailsPage } from '../offer/RedeemOfferDetailsPage';
import styles from './ClaimedOffersListPage.module.css';

/** The offers that the member has claimed. Closes with the tab of the rewards page to go on with. */
export function ClaimedOffersListPage() {
  const list = useRewardRows('', (page) => ask(claimedOffersList, { page }));
  const { reload } = list;
  const draw = useCallback((claim: ClaimedOfferListData) => <Claim claim={claim} onClaimed={reload} />, [reload]);
  return (
    <Screen title={label('app_str_claimed_offers', 'Claimed Offers')}>
      <PaginationListing
        list={list}
        placeholder={<LoadRows height={89} start={<Circle size={64} />} gap={16} lines={[150, 200]} />}
        empty={<NoDataFound hint={label('app_str_no_claimed_offers', 'Offers that you claim appear here')} />}
      >
        {draw}
      </PaginationListing>
    </Screen>
  );
}

function Claim({ claim, onClaimed }: { claim: ClaimedOfferListData; onClaimed: () => void }) {
  const openPage = useOpenPage();
  const close = useClose<RewardsTab>();
  const { title, description, business } = claim.reward_redeem_offers;
  const open = () =>
    openPage<RewardsTab>(<RedeemOfferDetailsPage offerId={claim.reward_redeem_offer_id} onClaimed={onClaimed} />, {
      callback: (tab) => tab && close(tab),
    });
  return (
    <button type="button" className={styles.claim} onClick={open}>
      <BusinessLogo business={business} size={64} />
      <span>
        <strong>{title || label('app_str_offer_gone', 'This offer is no longer there')}</strong>
        {description}
      </span>
    </button>
  );
}
