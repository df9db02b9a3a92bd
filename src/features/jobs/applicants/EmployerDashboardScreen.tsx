import { placeholder } from '@/components/ComingSoon';

export const EmployerDashboardScreen = placeholder<{ jobId: string }>('Applicants', 'app_str_applicants');
