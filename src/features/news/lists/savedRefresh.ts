import { Observable } from '@/core/observable';

/** Raised when an article has been saved, or no longer is. */
export const savedRefresh = new Observable(0);
