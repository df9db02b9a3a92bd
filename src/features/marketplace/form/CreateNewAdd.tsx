import { placeholder } from '@/components/ComingSoon';

export const CreateNewAdd = placeholder('New ad', 'app_str_marketplace_add_ads');
