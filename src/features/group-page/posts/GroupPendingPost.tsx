import { placeholder } from '@/components/ComingSoon';

export const GroupPendingPost = placeholder<{ siteId: string }>('Pending posts', 'app_str_pending_posts');
