import { placeholder } from '@/components/ComingSoon';

export const MyVillageDashboard = placeholder('My village', 'app_str_my_village');
