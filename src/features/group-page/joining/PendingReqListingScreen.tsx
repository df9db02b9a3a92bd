import { placeholder } from '@/components/ComingSoon';

/** `onChange` follows each answered request. */
export const PendingReqListingScreen = placeholder<{ siteId: string; onChange: () => void }>(
  'Pending Request',
  'app_str_pending_req',
);
