import { useContext, useEffect } from 'react';
import type { ThreadId } from '@/api/chat';
import { PlaceContext, useIsInUse } from '@/navigation/hooks';

interface OpenPage {
  close(): void;
  isInUse(): boolean;
}
/** The page of each open discussion, by its thread: some callers have that as a number, others as a text. */
const open = new Map<string, OpenPage>();

/**
 * A discussion is open once, wherever it was opened from: its page closes an older one, which would only lie in the
 * way back.
 */
export function useOnlyPageOf(threadId: ThreadId): void {
  const { stack, id } = useContext(PlaceContext);
  const isInUse = useIsInUse();
  const thread = String(threadId);
  useEffect(() => {
    const page = { close: () => stack.close(id), isInUse };
    open.get(thread)?.close();
    open.set(thread, page);
    return () => {
      if (open.get(thread) === page) open.delete(thread);
    };
  }, [thread, stack, id, isInUse]);
}

/** The one in use gets its new messages by itself. */
export const isDiscussionInUse = (threadId: ThreadId): boolean => open.get(String(threadId))?.isInUse() ?? false;
