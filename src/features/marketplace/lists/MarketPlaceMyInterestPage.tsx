import { partPlaceholder } from '@/components/ComingSoon';

/** The member's own ads, as a tab. */
export const MarketPlaceMyInterestPage = partPlaceholder();
