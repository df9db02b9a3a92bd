/*
 * Brings together the balance, the activities that earn points and the offers to spend them on. A
 * single request feeds all three: its reply sets the shared balance, fills the activities and is
 * returned as the offers. The filter is part of that request, so choosing another one loads again,
 * but the activities on screen stay meanwhile. Pages opened from here report back through
 * callbacks, which switch the tab or set the filter.
 */
import { useState } from 'react';
import { ask } from '@/api/ask';
import { type Activity, rewardActivityList } from '@/api/rewards';
import { CoverPage } from '@/components/CoverPage';
import { LoadedPage } from '@/components/LoadedPage';
import { PillButton } from '@/components/PillButton';
import { Tabs } from '@/components/Tabs';
import { useLoad } from '@/components/useLoad';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { useRefreshed } from '@/core/Refresh';
import { useOpenPage } from '@/navigation/hooks';
import type { RewardsTab } from '../claim/useClaim';
import { ClaimedOffersListPage } from '../claimed/ClaimedOffersListPage';
import { FilterRedeemPointsPage, noFilter, type RewardsFilterCriteria } from '../filter/FilterRedeemPointsPage';
import { RewardsPointsHistoryPage } from '../history/RewardsPointsHistoryPage';
import { balance, balanceUnknown } from './balance';
import { EarnPoints, LoadActivities } from './EarnPoints';
import { RedeemOffers } from './RedeemOffers';
import styles from './RewardsPage.module.css';

/** The member's points: how to earn them, and what to spend them on. */
export function RewardsPage() {
  const openPage = useOpenPage();
  const points = useObservable(balance);
  // The values are also the ids of the tabs below, and the cast in onSelect relies on that.
  const [tab, setTab] = useState<RewardsTab>('earn');
  const [filter, setFilter] = useState(noFilter);
  // An empty string means that a criterion is off. An order counts as a filter too, so time_sort
  // 'latest_offer' alone makes this true.
  const isFiltered = Object.values(filter).some((value) => value !== '');
  // Kept apart from the offers, since a filter narrows only those.
  const [activities, setActivities] = useState<Activity[] | null>(null);
  // The filter serves as the key in the form of text, so that two objects with equal criteria
  // count as the same load.
  const offers = useLoad(JSON.stringify(filter), async () => {
    // Remembered before the request, to be compared after it. If the value has changed in between,
    // the balance in the reply is ignored, while its activities and offers are still used.
    const asked = balanceUnknown.value;
    const reply = await ask(rewardActivityList, filter);
    // A reply that was on its way during a claim may still have the old balance.
    if (balanceUnknown.value === asked) balance.set(reply.currentBalance);
    // A reply without activities keeps the known ones. If there are none yet, an empty list
    // replaces null, because null stands for not loaded and would leave the placeholder up.
    setActivities((known) => reply.earn_point_offers ?? known ?? []);
    return reply.redeem_point_offers;
  });
  // Ties the offers to balanceUnknown, so that they are renewed along with it and the reply can
  // bring a fresh balance.
  useRefreshed(offers.renew, balanceUnknown);

  // Leaving the claimed offers without a wish for a tab changes nothing here. With one, the tab is
  // switched at once and the offers are renewed in the background.
  const openClaimed = () =>
    openPage<RewardsTab>(<ClaimedOffersListPage />, {
      callback: (wanted) => {
        if (!wanted) return;
        setTab(wanted);
        void offers.renew();
      },
    });
  // The page starts from the current filter. Closing it without criteria keeps that filter, and
  // new criteria change the key above, which starts the load.
  const openFilter = () =>
    openPage<RewardsFilterCriteria>(<FilterRedeemPointsPage applied={filter} />, {
      callback: (criteria) => criteria && setFilter(criteria),
    });

  const title = label('app_str_rewards_point', 'Rewards Point');
  // The tab for earning borrows the load of the offers but puts its own data and setter in place
  // of theirs, so both tabs share one loading and error state while each shows its own rows.
  return (
    <CoverPage
      title={title}
      cover={<img src={AssetPath.reward_image_new} alt="" />}
      coverHeight={200}
      onRefresh={offers.reload}
    >
      <div className={styles.balance}>
        <p>
          {label('available_balance', 'Available Balance')}
          <strong>{points}</strong>
        </p>
        <PillButton isFilled onClick={() => openPage(<RewardsPointsHistoryPage />)}>
          {label('app_str_see_your_history', 'See Your History')}
        </PillButton>
        <PillButton isFilled className={styles.claimed} onClick={openClaimed}>
          {label('app_str_see_claimed_offers', 'See Claimed Offers')}
        </PillButton>
      </div>
      <Tabs
        inScroller
        label={title}
        selected={tab}
        onSelect={(id) => setTab(id as RewardsTab)}
        tabs={[
          {
            id: 'earn',
            title: label('app_str_earn_points', 'Earn Points'),
            content: (
              <LoadedPage
                page={{ ...offers, data: activities, setData: setActivities }}
                placeholder={<LoadActivities />}
              >
                {(rows) => <EarnPoints activities={rows} />}
              </LoadedPage>
            ),
          },
          {
            id: 'redeem',
            title: label('app_str_redeem_points_offers', 'Redeem Points Offers'),
            content: <RedeemOffers page={offers} isFiltered={isFiltered} onFilter={openFilter} onLeave={setTab} />,
          },
        ]}
      />
    </CoverPage>
  );
}
