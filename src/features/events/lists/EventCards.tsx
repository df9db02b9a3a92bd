import { useCallback } from 'react';
import type { EventData, ForYou } from '@/api/events';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import type { PagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { EventDetailsUI } from './EventDetailsUI';
import { LoadEvents } from './LoadEvents';

interface EventCardsProps {
  /** The loaded pages, which all tabs share. */
  pages: PagedList<EventData>;
  /** The events of this tab. */
  events: ForYou[];
  siteId: string;
  /** Shown if there are no events: says which ones will stand here. */
  hint?: string;
}

const idOf = ({ id }: ForYou): string => id;

/** The events of one tab. */
export function EventCards({ pages, events, siteId, hint }: EventCardsProps) {
  const draw = useCallback((event: ForYou) => <EventDetailsUI event={event} siteId={siteId} />, [siteId]);
  return (
    <PaginationListing
      list={{ ...pages, items: events, idOf }}
      placeholder={<LoadEvents />}
      empty={<NoDataFound hint={hint ?? label('app_str_no_events_yet', 'Events that are planned appear here')} />}
    >
      {draw}
    </PaginationListing>
  );
}
