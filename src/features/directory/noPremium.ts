import { label } from '@/core/LanguageLabels';

/** What will stand where no premium business does. */
export const noPremium = (): string =>
  label('app_str_no_premium_yet', 'Businesses with a premium membership appear here');
