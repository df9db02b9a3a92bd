import { door } from '@/navigation/door';

export const NewsTabs = door(() => import('./lists/NewsTabs'), 'NewsTabs');
export const DraftList = door(() => import('./lists/DraftList'), 'DraftList');
export const NewsDetailsScreen = door(() => import('./article/NewsDetailsScreen'), 'NewsDetailsScreen');
export const NewsCommentList = door(() => import('./comments/NewsCommentList'), 'NewsCommentList');

export const WriteNewsScreen = door(() => import('./writing/WriteNewsScreen'), 'WriteNewsScreen');
export const NewsSettings = door(() => import('./writing/NewsSettings'), 'NewsSettings');
