/*
 * Fetches the current balance and announces changes of the filter as states. It keeps neither of
 * them itself: the page that listens stores the balance and the chosen filter, and loads the rows
 * on its own.
 */
import { ask } from '@/api/ask';
import type { Arguments } from '@/api/operation';
import { rewardHistory } from '@/api/rewards';
import { RequestCubit } from '@/core/Cubit';
import { LoadingState } from '@/core/states';

export type FilterType = Arguments<typeof rewardHistory.keys>['filter_type'];

export class LoadedBalanceState {
  /**
   * The literal name lets a listener tell the states apart and gives TypeScript the matching
   * fields.
   */
  readonly name = 'LoadedBalanceState';
  constructor(readonly currentBalance: string) {}
}
export class LoadedFilterTypeState {
  readonly name = 'LoadedFilterTypeState';
  constructor(readonly filterType: FilterType) {}
}

/** Loads the balance that stands above the list of points, and tells which points are listed. */
export class RewardHistoryCubit extends RequestCubit<LoadedBalanceState | LoadedFilterTypeState> {
  loadBalance(filter_type: FilterType) {
    return this.emitOutcome(async () => {
      // The request is the one that also lists rows, but just the balance of the reply is used
      // here.
      const { currentBalance } = await ask(rewardHistory, { page: 1, filter_type });
      return new LoadedBalanceState(currentBalance);
    });
  }

  /**
   * Sends no request. The rows change when the listener takes over the new filter.
   */
  changeFilterType(filterType: FilterType): void {
    this.emit(new LoadingState(false));
    this.emit(new LoadedFilterTypeState(filterType));
  }
}
