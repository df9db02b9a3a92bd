import { door } from '@/navigation/door';

export const ChatListingPage = door(() => import('./ChatListingPage'), 'ChatListingPage');
export const ChatPage = door(() => import('./ChatPage'), 'ChatPage');
