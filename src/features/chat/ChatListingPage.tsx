/*
 * Shows the member's threads and lets them search these by name, title or last message. Loading
 * goes through useLoad, with the threads of the last load as a first picture, and the list is
 * renewed when a page covers it, when a message was sent or when a new one is told of. Searching
 * only filters what is loaded, so typing asks the back end for nothing.
 */
import { Search } from 'lucide-react';
import { useEffect, useState } from 'react';
import { ask } from '@/api/ask';
import { getThreadListing, type Thread } from '@/api/chat';
import { IconButton } from '@/components/IconButton';
import { LongList } from '@/components/LongList';
import { LoadFailed, NoDataFound } from '@/components/Notice';
import { PullToRefresh } from '@/components/PullToRefresh';
import { ChatPageLoadingShimmer } from '@/components/placeholders/placeholders';
import { SearchHeader } from '@/components/places/SearchHeader';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { useRenewed } from '@/components/useRenewed';
import { useResultsTold } from '@/components/useResultsTold';
import { usePausedText } from '@/components/useSearch';
import { label } from '@/core/LanguageLabels';
import { memberValue } from '@/core/memberValue';
import { Refresh } from '@/core/Refresh';
import { useBackGuard, useOnTop } from '@/navigation/hooks';
import { CustomChatButton } from './CustomChatButton';
import { partnerOf } from './Messages';
import { sentRefresh } from './outbox';
import { messageRefresh } from './shared';

/** The threads as last loaded. They show at once when the list is opened again. */
const latest = memberValue<Thread[]>([]);

async function load(): Promise<Thread[]> {
  const { data } = await ask(getThreadListing);
  latest.set(data);
  return data;
}

/** The discussions of the member, the latest first. */
export function ChatListingPage() {
  const { data, failure, reload, renew } = useLoad('threads', load, {
    // An empty list counts as no copy, so the placeholder shows until the reply, not the words for
    // a member without messages.
    stored: async () => (latest.value.length > 0 ? latest.value : null),
  });
  useRenewed(renew, useCovered(), sentRefresh, messageRefresh);
  // Null means no search, and an empty text means an open search field with nothing typed.
  const [query, setQuery] = useState<string | null>(null);
  // Returning true uses up the back step: the first one ends the search, the next leaves the list.
  useBackGuard(() => {
    setQuery(null);
    return query !== null;
  });
  // Without a query, the empty text is part of any name or title, so all threads pass.
  const found = data?.filter((thread) => isAbout(thread, query ?? '')) ?? [];
  useResultsTold(usePausedText(query?.trim() ?? ''), { items: found });

  const title = label('app_str_messages', 'Messages');
  // A failure takes the page only while there are no threads to show.
  if (!data) {
    if (failure === null) return <ChatPageLoadingShimmer />;
    return (
      <Screen title={title}>
        <LoadFailed failure={failure} onRetry={reload} />
      </Screen>
    );
  }
  const search = (
    <IconButton name={label('app_str_home_tab_search', 'Search')} onClick={() => setQuery('')}>
      <Search size={24} />
    </IconButton>
  );
  return (
    <>
      {query !== null && (
        <SearchHeader
          title={title}
          hint={label('app_str_search_chat', 'Search Chat')}
          value={query}
          onChange={setQuery}
        />
      )}
      <Screen title={query === null ? title : undefined} actions={search}>
        <PullToRefresh onRefresh={reload} />
        {data.length === 0 ? (
          <NoDataFound
            text={label('app_str_no_messages_found', 'No Messages Found')}
            hint={label('app_str_messages_hint', 'Talks about ads and with businesses appear here')}
          />
        ) : (
          <Threads threads={found} />
        )}
      </Screen>
    </>
  );
}

/** Returns a refresh that is raised when a thread opens above the list: what is read there no longer counts as new. */
function useCovered(): Refresh {
  // Made once and kept, so the effect below runs again for changes of onTop alone.
  const [covered] = useState(() => new Refresh());
  const onTop = useOnTop();
  useEffect(() => {
    if (!onTop) covered.raise();
  }, [covered, onTop]);
  return covered;
}

function isAbout(thread: Thread, query: string): boolean {
  const { title, last_message, customer_business_name } = thread;
  // FRESH PRODUCE finds Shaikh Fresh Produce, since both sides are compared in lower case.
  const words = query.trim().toLowerCase();
  return [partnerOf(thread), title, last_message.message, customer_business_name].some((text) =>
    text.toLowerCase().includes(words),
  );
}

function Threads({ threads }: { threads: Thread[] }) {
  // Threads exist but none fits the search, hence another notice than for an empty list.
  if (threads.length === 0)
    return (
      <NoDataFound hint={label('app_str_search_chat_hint', 'Try a name, a title or a word of the last message')} />
    );
  return <LongList items={threads}>{drawThread}</LongList>;
}

const drawThread = (thread: Thread) => <CustomChatButton thread={thread} />;
