import { Refresh } from '@/core/Refresh';

export { isDiscussionInUse } from './discussions';

/** Raised when a notification has told of a new message. */
export const messageRefresh = new Refresh();
