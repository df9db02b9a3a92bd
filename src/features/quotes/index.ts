/*
 * Offers both pages as lazy screens, which import their modules on demand.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

export const WriteQuote = lazyScreen(() => import('./WriteQuote'), 'WriteQuote');
export const BrandingBanner = lazyScreen(() => import('./BrandingBanner'), 'BrandingBanner');
