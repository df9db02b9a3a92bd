import { placeholder } from '@/components/ComingSoon';
import { door } from '@/navigation/door';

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

export const ReportReasonscreen = door(() => import('./report/ReportReasonscreen'), 'ReportReasonscreen');
