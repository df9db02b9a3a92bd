import { useContext, useEffect, useRef } from 'react';
import type { ThreadId } from '@/api/chat';
import { PlaceContext } from './hooks';

interface OpenPage {
  close(): void;
  onTop: { current: boolean };
}
/** The page of each open discussion, by its thread: some callers have that as a number, others as a text. */
const open = new Map<string, OpenPage>();

/**
 * A discussion is open once, wherever it was opened from: its page closes an older one, which would only lie in the
 * way back.
 */
export function useOnlyPageOf(threadId: ThreadId): void {
  const place = useContext(PlaceContext);
  const { stack, id } = place;
  const onTop = useRef(false);
  onTop.current = place.onTop;
  const thread = String(threadId);
  useEffect(() => {
    const page = { close: () => stack.close(id), onTop };
    open.get(thread)?.close();
    open.set(thread, page);
    return () => {
      if (open.get(thread) === page) open.delete(thread);
    };
  }, [thread, stack, id]);
}

/** The one in use gets its new messages by itself. */
export const isDiscussionInUse = (threadId: ThreadId): boolean => open.get(String(threadId))?.onTop.current ?? false;
