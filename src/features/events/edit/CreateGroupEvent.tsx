import { placeholder } from '@/components/ComingSoon';

/** An event of a group; with an empty id it stands for itself. */
export const CreateGroupEvent = placeholder<{ siteId: string }>('Create Event', 'app_str_create_event');
