import type { Site } from '@/api/groups';
import { partPlaceholder } from '@/components/ComingSoon';

/** Stands in the group's page, which scrolls. */
export const PostsPageInGrouping = partPlaceholder<{ group: Site }>();
