import { placeholder } from '@/components/ComingSoon';

export const NewsTabs = placeholder('News');
