import { placeholder } from '@/components/ComingSoon';

export const RecurringPayScreen = placeholder<{ groupId: string; groupName: string }>('Pay');
