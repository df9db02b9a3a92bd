/*
 * Renders the chat page for a fixed thread, keyed by the page's file name.
 */
import type { Forms } from '@/testing/forms';
import { ChatPage } from './ChatPage';

export const forms: Forms = {
  'ChatPage.tsx': { open: () => <ChatPage threadId={504} /> },
};
