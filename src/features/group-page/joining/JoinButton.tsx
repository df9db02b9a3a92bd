import type { Site } from '@/api/groups';
import { partPlaceholder } from '@/components/ComingSoon';

/** `onChange` follows each successful join, withdrawal or request. */
export const JoinButton = partPlaceholder<{ group: Site; onChange: () => void }>();
