import { useCallback, useLayoutEffect, useState } from 'react';
import type { EventData, ForYou } from '@/api/events';
import { MorePages, PAGES_IN_VAIN } from '@/components/ListEnd';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import type { PagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { useOnTop } from '@/navigation/hooks';
import { EventDetailsUI } from './EventDetailsUI';
import { LoadEvents } from './LoadEvents';

interface EventCardsProps {
  /** The pages that all tabs share. */
  pages: PagedList<EventData>;
  /** What this tab shows of them. */
  events: ForYou[];
  siteId: string;
  /** What will stand here, where there are none. */
  hint?: string;
}

const idOf = ({ id }: ForYou): string => id;

/** The events of one tab. A tab without any asks for a few further pages, as long as it has none. */
export function EventCards({ pages, events, siteId, hint }: EventCardsProps) {
  const onTop = useOnTop();
  const { items, isFirstLoad, isLoading, failure, more, next } = pages;
  const [most, setMost] = useState(PAGES_IN_VAIN);
  const isSearching = events.length === 0 && more && failure === null && items.length < most;
  const asks = isSearching && !isFirstLoad && !isLoading && onTop;
  useLayoutEffect(() => {
    if (asks) next();
  }, [asks, next]);

  const draw = useCallback((event: ForYou) => <EventDetailsUI event={event} siteId={siteId} />, [siteId]);
  return (
    <PaginationListing
      list={{ ...pages, items: events, idOf, isLoading: isLoading || isSearching }}
      placeholder={<LoadEvents />}
      empty={
        <NoDataFound hint={hint ?? label('app_str_no_events_yet', 'Events that are planned appear here')}>
          {more && <MorePages onClick={() => setMost(items.length + PAGES_IN_VAIN)} />}
        </NoDataFound>
      }
    >
      {draw}
    </PaginationListing>
  );
}
