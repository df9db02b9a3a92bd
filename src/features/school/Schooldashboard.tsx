import type { Site } from '@/api/groups';
import { partPlaceholder } from '@/components/ComingSoon';

export const Schooldashboard = partPlaceholder<{ group: Site }>();
