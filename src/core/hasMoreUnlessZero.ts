import { type Loose, textOf } from './record';

/** A few lists go on after any `loadMore` but 0; all others only after 1, as `hasMore` has it. */
export const hasMoreUnlessZero = (loadMore: Loose): boolean => textOf(loadMore) !== '0';
