/*
 * Shows the current balance, three filter buttons and the list of entries that goes on page by
 * page. The balance lives in an observable shared with the rewards page, and it is written from
 * two sides: the cubit's own request and the replies that bring rows. A filter button goes through
 * the cubit, whose state sets the filter here, and the new filter then makes the list load other
 * rows.
 */
import { useEffect, useState } from 'react';
import { ask } from '@/api/ask';
import { type RewardHistoryData, rewardHistory } from '@/api/rewards';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { PillButton } from '@/components/PillButton';
import { Bar } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { useCubit } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { balance } from '../home/balance';
import { useRewardRows } from '../home/useRewardRows';
import { LoadRows } from '../LoadRows';
import { HistoryRow } from './HistoryRow';
import styles from './history.module.css';
import { type FilterType, RewardHistoryCubit } from './RewardHistoryCubit';

/**
 * Defined outside the component, so the list gets the same function at each render.
 */
const drawRow = (entry: RewardHistoryData) => <HistoryRow entry={entry} />;

/** All that has brought or cost the member points, the newest first. */
export function RewardsPointsHistoryPage() {
  const [filterType, setFilterType] = useState<FilterType>('debit/credit');
  const [cubit] = useCubit(
    () => new RewardHistoryCubit(),
    (state) => {
      // An empty balance in a reply doesn't wipe out the figure that is already shown.
      if (state.name === 'LoadedBalanceState' && state.currentBalance) balance.set(state.currentBalance);
      if (state.name === 'LoadedFilterTypeState') setFilterType(state.filterType);
    },
  );
  // Runs once for the cubit. A later change of the filter doesn't ask for the balance again, since
  // the filter concerns just the rows.
  useEffect(() => void cubit.loadBalance('debit/credit'), [cubit]);

  // The filter is passed beside the loader, so that rows of one filter aren't continued with pages
  // of another.
  const list = useRewardRows(filterType, async (page) => {
    const reply = await ask(rewardHistory, { page, filter_type: filterType });
    // The rows may come though the request for the balance has failed.
    if (!balance.value) balance.set(reply.currentBalance);
    return reply;
  });
  // Replaces the refresh of the list itself, so that the figure above is renewed together with the
  // rows. It ends when both are done.
  async function refresh(): Promise<void> {
    await Promise.all([cubit.loadBalance(filterType), list.refresh()]);
  }

  // The type serves as the key and as the value compared for aria-pressed, so it must be unique in
  // this table.
  const filters: [type: FilterType, name: string, look?: string][] = [
    ['debit/credit', label('app_str_all', 'All'), styles.all],
    ['credit', label('app_str_only_credited', 'Only Credited'), styles.credit],
    ['debit', label('app_str_only_debited', 'Only Debited'), styles.debit],
  ];
  // The header contains a hook call, so it has to be built at each render and must not be moved
  // behind a condition or an early return.
  const header = (
    <div className={styles.header}>
      <p>{label('app_str_current_available_balance', 'Current Available Balance')}</p>
      <p className={styles.balance}>{useObservable(balance)}</p>
      <div className={styles.filters}>
        {filters.map(([type, name, look]) => (
          <PillButton
            key={type}
            className={look}
            aria-pressed={type === filterType}
            onClick={() => cubit.changeFilterType(type)}
          >
            {name}
          </PillButton>
        ))}
      </div>
    </div>
  );
  return (
    <Screen title={label('app_str_reward_points', 'Reward Points')}>
      <PaginationListing
        list={{ ...list, refresh }}
        header={header}
        placeholder={
          <LoadRows height={89} start={<Bar width={48} height={20} radius={8} />} gap={34} lines={[130, 140, 120]} />
        }
        empty={<NoDataFound hint={label('app_str_no_points_yet', 'Points that you earn and spend appear here')} />}
      >
        {drawRow}
      </PaginationListing>
    </Screen>
  );
}
