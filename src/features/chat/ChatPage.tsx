import { placeholder } from '@/components/ComingSoon';

export const ChatPage = placeholder<{ threadId: string }>('Chat');
