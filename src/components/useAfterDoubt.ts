import { doubtRefresh } from '@/api/sendChange';
import { useRenewedAfter } from './useRenewed';

/**
 * Calls `reload` when what is on view may be old: after a change that was refused or may have arrived, and after a long
 * time away. Covered pages wait until they are in use again: a connection that has just come back couldn't load all of
 * them at once.
 */
export const useAfterDoubt = (reload: () => unknown): void => useRenewedAfter(doubtRefresh, reload);
