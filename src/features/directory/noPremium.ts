import { label } from '@/core/LanguageLabels';

/** Returns what an empty list of premium businesses says. */
export const noPremium = (): string =>
  label('app_str_no_premium_yet', 'Businesses with a premium membership appear here');
