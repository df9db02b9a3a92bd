import { partPlaceholder } from '@/components/ComingSoon';

export const Schooldashboard = partPlaceholder<{ group: object }>();
