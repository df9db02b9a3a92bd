import { placeholder } from '@/components/ComingSoon';

export const ChatListingPage = placeholder('Messages');
