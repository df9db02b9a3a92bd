import { placeholder } from '@/components/ComingSoon';

export const GroupListTabs = placeholder<{ noBack?: boolean }>('Groups', 'app_str_groups');
