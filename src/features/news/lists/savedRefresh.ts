import { Refresh } from '@/core/Refresh';

/** Raised when an article has been saved, or no longer is. */
export const savedRefresh = new Refresh();
