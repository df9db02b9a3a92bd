import type { EventData } from '@/api/events';
import { placeholder } from '@/components/ComingSoon';
import type { PagedList } from '@/components/usePagedList';
import type { Observable } from '@/core/observable';

interface ManageEventScreenProps {
  siteId: string;
  /** The dashboard's own pages: those that come later show here, too. */
  pages: Observable<PagedList<EventData>>;
}

/** The events that the member hosts, and those that they have joined. */
export const ManageEventScreen = placeholder<ManageEventScreenProps>('Your Events', 'app_str_your_events');
