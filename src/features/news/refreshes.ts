import { Refresh } from '@/core/Refresh';

/** Raised when the member has saved an article, or has taken it off the saved ones. */
export const savedRefresh = new Refresh();

/** Raised when the member has commented on an article: its page, which shows the first comments, loads again. */
export const commentsRefresh = new Refresh();
