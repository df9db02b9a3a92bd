/*
 * Offers the news screens to the rest of the app, each behind a dynamic import. Screens of this
 * feature can therefore import one another from here without loading each other's code up front.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

export const NewsTabs = lazyScreen(() => import('./lists/NewsTabs'), 'NewsTabs');
export const DraftList = lazyScreen(() => import('./lists/DraftList'), 'DraftList');
export const NewsDetailsScreen = lazyScreen(() => import('./article/NewsDetailsScreen'), 'NewsDetailsScreen');
export const NewsCommentList = lazyScreen(() => import('./comments/NewsCommentList'), 'NewsCommentList');

export const WriteNewsScreen = lazyScreen(() => import('./writing/WriteNewsScreen'), 'WriteNewsScreen');
export const NewsSettings = lazyScreen(() => import('./writing/NewsSettings'), 'NewsSettings');
