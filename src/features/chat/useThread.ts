import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ask } from '@/api/ask';
import { getThreadMessages, sendEnquiryMessage, type ThreadId, type ThreadMessages } from '@/api/chat';
import { type Loaded, useLoad } from '@/components/useLoad';
import { MyApp } from '@/core/MyApp';
import { forThisMember } from '@/core/memberValue';
import { useOnTop } from '@/navigation/hooks';
import { onResume } from '@/platform/lifecycle';

const EVERY = 5000;

interface OpenThread {
  page: Loaded<ThreadMessages>;
  /** Own texts that the back end hasn't listed yet. */
  sending: string[];
  /** Whether the text has reached the back end. If not, the member has been told why. */
  send: (text: string) => Promise<boolean>;
}

/** A thread as it is now: while the member looks at it, it is asked for anew every five seconds. */
export function useThread(threadId: ThreadId): OpenThread {
  const load = async () => (await ask(getThreadMessages, { thread_id: threadId })).data;
  const page = useLoad(threadId, load);
  const [sending, setSending] = useState<string[]>([]);
  const isBusy = useRef(false);
  const latest = useRef(0);

  async function refresh(): Promise<void> {
    const asked = ++latest.current;
    isBusy.current = true;
    try {
      const thread = await load();
      // What was asked for before a text was sent lacks it.
      if (asked !== latest.current) return;
      setSending([]);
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

  async function send(text: string): Promise<boolean> {
    latest.current += 1;
    isBusy.current = true;
    setSending((before) => [...before, text]);
    try {
      await forThisMember(sendEnquiryMessage({ thread_id: threadId, message: text }));
      void refresh();
      return true;
    } catch (error) {
      setSending((before) => before.slice(0, -1));
      isBusy.current = false;
      MyApp.showFailure(error);
      return false;
    }
  }

  return { page, sending, send };
}
