/*
 * Keyed by file path, an entry opens its form or is plain text.
 */
import type { Forms } from '@/testing/forms';
import { CreateTaskSchool } from './tasks/CreateTaskSchool';

export const forms: Forms = {
  'tasks/CreateTaskSchool.tsx': { open: () => <CreateTaskSchool siteId="5" /> },
  'tasks/Period.tsx': 'a filter',
};
