/*
 * Hands `lazyScreen` a dynamic import and an export name for each chat page.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

export const ChatListingPage = lazyScreen(() => import('./ChatListingPage'), 'ChatListingPage');
export const ChatPage = lazyScreen(() => import('./ChatPage'), 'ChatPage');
