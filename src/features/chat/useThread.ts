import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ask } from '@/api/ask';
import { getThreadMessages, sendEnquiryMessage, type ThreadId, type ThreadMessages } from '@/api/chat';
import { confirmed } from '@/api/confirmed';
import { type Loaded, useLoad } from '@/components/useLoad';
import { globals } from '@/core/globals';
import { MyApp } from '@/core/MyApp';
import { Refresh } from '@/core/Refresh';
import { useOnTop } from '@/navigation/hooks';
import { onResume } from '@/platform/lifecycle';

const EVERY = 5000;
/** Always the same list, so that an unchanged thread isn't drawn anew at every look. */
const NOTHING: string[] = [];

/** Raised when a text has reached the back end, which may be after the member has left its thread. */
export const sentRefresh = new Refresh();

/** How often the member has written this, blanks around it aside. Messages have no ids. */
const timesWritten = (text: string, { messages }: ThreadMessages): number =>
  messages.filter(({ posted_by, message }) => posted_by === globals.userID && message.trim() === text).length;

interface OpenThread {
  page: Loaded<ThreadMessages>;
  /** Own texts that the back end hasn't listed yet. */
  sending: string[];
  /** Gives the texts that can't be sent, if any: this one and those after it. The member has been told why. */
  send: (text: string) => Promise<string[]>;
}

/** A thread as it is now: while the member looks at it, it is asked for anew every five seconds. */
export function useThread(threadId: ThreadId): OpenThread {
  const load = async () => (await ask(getThreadMessages, { thread_id: threadId })).data;
  const page = useLoad(threadId, load);
  const [sending, setSending] = useState(NOTHING);
  const isBusy = useRef(false);
  const latest = useRef(0);
  const waiting = useRef<string[]>([]);
  /** Texts that have arrived since the thread was last listed. */
  const arrived = useRef<string[]>([]);

  async function refresh(): Promise<void> {
    const asked = ++latest.current;
    isBusy.current = true;
    try {
      const thread = await load();
      // What was asked for before a text was sent lacks it.
      if (asked !== latest.current) return;
      setSending(NOTHING);
      arrived.current = [];
      if (JSON.stringify(thread) !== JSON.stringify(page.data)) page.setData(thread);
    } catch {
      // The next try comes by itself.
    } finally {
      if (asked === latest.current) isBusy.current = false;
    }
  }

  const look = useEffectEvent(() => {
    if (!isBusy.current && !page.isLoading && document.visibilityState === 'visible') void refresh();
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

  async function hasArrived(text: string): Promise<boolean> {
    const before = timesWritten(text, page.data!) + arrived.current.filter((one) => one === text).length;
    return timesWritten(text, await load()) > before;
  }

  /** One after the other, so that they arrive in their order. */
  async function send(text: string): Promise<string[]> {
    setSending((before) => [...before, text]);
    // Whoever sends those before goes on with it.
    if (waiting.current.push(text) > 1) return [];
    latest.current += 1;
    isBusy.current = true;
    try {
      while (waiting.current.length > 0) {
        const message = waiting.current[0]!;
        await confirmed(sendEnquiryMessage({ thread_id: threadId, message }), () => hasArrived(message.trim()));
        waiting.current.shift();
        arrived.current.push(message.trim());
        sentRefresh.raise();
      }
      void refresh();
      return [];
    } catch (error) {
      const unsent = waiting.current.splice(0);
      setSending((before) => before.slice(0, -unsent.length));
      isBusy.current = false;
      MyApp.showFailure(error);
      return unsent;
    }
  }

  return { page, sending, send };
}
