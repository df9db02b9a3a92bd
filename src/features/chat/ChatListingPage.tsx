import { Search } from 'lucide-react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
import { useResultsTold } from '@/components/useResultsTold';
import { usePausedText } from '@/components/useSearch';
import { label } from '@/core/LanguageLabels';
import { memberValue } from '@/core/memberValue';
import { useRefreshed } from '@/core/Refresh';
import { useBackGuard, useOnTop } from '@/navigation/hooks';
import { onResume } from '@/platform/lifecycle';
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
  const { data, failure, reload, setData } = useLoad('threads', load, {
    stored: async () => (latest.value.length > 0 ? latest.value : null),
  });
  useReloadOnReturn(reload);
  // A failure isn't told: nobody has asked for this.
  useNewMessages(() => void load().then(setData, () => {}));
  const [query, setQuery] = useState<string | null>(null);
  useBackGuard(() => {
    setQuery(null);
    return query !== null;
  });
  const found = data?.filter((thread) => isAbout(thread, query ?? '')) ?? [];
  useResultsTold(usePausedText(query?.trim() ?? ''), { items: found });

  const title = label('app_str_messages', 'Messages');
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

/** Loads the list anew when the member comes back from a thread, and when a text of theirs has been sent. */
function useReloadOnReturn(reload: () => Promise<void>): void {
  const onTop = useOnTop();
  const wasCovered = useRef(false);
  useEffect(() => {
    if (onTop && wasCovered.current) void reload();
    wasCovered.current = !onTop;
  }, [onTop, reload]);
  useRefreshed(() => onTop && reload(), sentRefresh);
}

/** Calls `renew` when a notification has told of a message, and when the member takes up the phone again. */
function useNewMessages(renew: () => void): void {
  const onTop = useOnTop();
  const renewInUse = useEffectEvent(() => onTop && renew());
  useEffect(() => onResume(renewInUse), []);
  useRefreshed(renewInUse, messageRefresh);
}

function isAbout(thread: Thread, query: string): boolean {
  const { title, last_message, customer_business_name } = thread;
  const words = query.trim().toLowerCase();
  return [partnerOf(thread), title, last_message.message, customer_business_name].some((text) =>
    text.toLowerCase().includes(words),
  );
}

function Threads({ threads }: { threads: Thread[] }) {
  if (threads.length === 0)
    return (
      <NoDataFound hint={label('app_str_search_chat_hint', 'Try a name, a title or a word of the last message')} />
    );
  return <LongList items={threads}>{drawThread}</LongList>;
}

const drawThread = (thread: Thread) => <CustomChatButton thread={thread} />;
