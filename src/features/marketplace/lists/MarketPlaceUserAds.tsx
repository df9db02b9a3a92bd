import { partPlaceholder } from '@/components/ComingSoon';

/** The ads of one member, as a tab; everybody's without an id. */
export const MarketPlaceUserAds = partPlaceholder<{ userId?: string }>();
