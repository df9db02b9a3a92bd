import { placeholder } from '@/components/ComingSoon';

export const TabbedBusinessProfile = placeholder<{
  /** Somebody else's business; otherwise the member's own. */
  isOtherUser: boolean;
  /** The id is the business's slug, as links name it. */
  isDeepLink: boolean;
  businessId: string;
  name: string;
  referenceBy: string;
}>('Business');

export const MainExtendedViewScreen = placeholder<{ entityId: string; isDeepLink: boolean }>('Place');
