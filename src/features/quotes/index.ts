import { door } from '@/navigation/door';

export const WriteQuote = door(() => import('./WriteQuote'), 'WriteQuote');
export const BrandingBanner = door(() => import('./BrandingBanner'), 'BrandingBanner');
