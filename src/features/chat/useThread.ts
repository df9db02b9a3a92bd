import { useEffect, useEffectEvent, useRef } from 'react';
import { ask } from '@/api/ask';
import { getThreadMessages, type ThreadId } from '@/api/chat';
import { type Loaded, useLoad } from '@/components/useLoad';
import { useRefreshed } from '@/core/Refresh';
import { useOnTop } from '@/navigation/hooks';
import { onResume } from '@/platform/lifecycle';
import { dropListed, isSending, type ListedThread, outboxOf, restoreUnsent, sentRefresh, useOutbox } from './outbox';

const EVERY = 5000;

/**
 * Compares two values in depth. A thread may have thousands of messages: comparing them as JSON takes several times as
 * long.
 */
function isSame(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (!isObjectLike(one) || !isObjectLike(other)) return false;
  const keys = Object.keys(one);
  return keys.length === Object.keys(other).length && keys.every((key) => isSame(one[key], other[key]));
}

const isObjectLike = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** Loads a thread, and again every five seconds while the member looks at it. */
export function useThread(threadId: ThreadId): Loaded<ListedThread> {
  const load = async (): Promise<ListedThread> => {
    const arrived = outboxOf(threadId).sending.filter(({ hasArrived }) => hasArrived);
    const { data } = await ask(getThreadMessages, { thread_id: threadId });
    return { ...data, arrived };
  };
  const page = useLoad(threadId, load);
  const latest = useRef(0);
  const isBusy = useRef(false);

  async function refresh(): Promise<void> {
    const asked = ++latest.current;
    isBusy.current = true;
    try {
      const thread = await load();
      // The reply to a later request is newer.
      if (asked === latest.current && !isSame(thread, page.data)) page.setData(thread);
    } catch {
      // The thread is asked for again in five seconds.
    } finally {
      if (asked === latest.current) isBusy.current = false;
    }
  }

  const look = useEffectEvent(() => {
    const isWanted = !isBusy.current && !page.isLoading && !isSending(outboxOf(threadId));
    if (isWanted && document.visibilityState === 'visible') void refresh();
  });
  const onTop = useOnTop();
  useEffect(() => {
    if (!onTop) return;
    const timer = setInterval(() => look(), EVERY);
    const endResume = onResume(() => look());
    return () => {
      clearInterval(timer);
      endResume();
    };
  }, [onTop]);
  useRefreshed(() => {
    const outbox = outboxOf(threadId);
    // `sentRefresh` is raised for other threads, too.
    if (outbox.sending.length > 0 && !isSending(outbox)) void refresh();
  }, sentRefresh);

  useEffect(() => void restoreUnsent(threadId), [threadId]);
  const { data } = page;
  const returned = useOutbox(threadId, 'returned');
  // biome-ignore lint/correctness/useExhaustiveDependencies: what comes back to the field may be listed already
  useEffect(() => {
    if (data) dropListed(threadId, data);
  }, [threadId, data, returned]);
  return page;
}
