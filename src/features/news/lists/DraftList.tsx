import { placeholder } from '@/components/ComingSoon';

export const DraftList = placeholder('Drafts', 'app_str_drafts');
