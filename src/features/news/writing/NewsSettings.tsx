import { placeholder } from '@/components/ComingSoon';

/** Closes with "refresh" once the interests have been saved. */
export const NewsSettings = placeholder('Your interests');
