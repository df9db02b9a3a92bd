import type { ForYou } from '@/api/events';
import { partPlaceholder } from '@/components/ComingSoon';

interface EventDetailsUIProps {
  event: ForYou;
  /** The group whose events are listed; it goes into the link that is shared. */
  siteId: string;
  /** In the colours of the village. */
  isVillage?: boolean;
}

/** An event as a card of a list. */
export const EventDetailsUI = partPlaceholder<EventDetailsUIProps>();
