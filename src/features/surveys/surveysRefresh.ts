import { Refresh } from '@/core/Refresh';

/** A survey was published, answered or deleted: lists of surveys load anew. */
export const surveysRefresh = new Refresh();
