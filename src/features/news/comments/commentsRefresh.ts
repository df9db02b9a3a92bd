import { Refresh } from '@/core/Refresh';

/** Raised when the member has commented on an article: its page, which shows the first comments, loads again. */
export const commentsRefresh = new Refresh();
