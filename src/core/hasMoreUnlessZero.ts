import { type Loose, textOf } from './record';

/** Whether a list has more pages, for the few that end only with a `loadMore` of 0. All others use `hasMore`. */
export const hasMoreUnlessZero = (loadMore: Loose): boolean => textOf(loadMore) !== '0';
