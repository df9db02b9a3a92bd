import { Refresh } from '@/core/Refresh';

/** Raised when a survey was published, answered or deleted, so that lists of surveys load anew. */
export const surveysRefresh = new Refresh();
