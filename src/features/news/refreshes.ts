import { Refresh } from '@/core/Refresh';

/** Raised when an article has been saved, or no longer is. */
export const savedRefresh = new Refresh();

/** Raised when the member has commented on an article: its page, which shows the first comments, loads again. */
export const commentsRefresh = new Refresh();
