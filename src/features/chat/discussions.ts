import { useContext, useEffect } from 'react';
import type { ThreadId } from '@/api/chat';
import { PlaceContext, useIsInUse } from '@/navigation/hooks';

interface OpenPage {
  close(): void;
  isInUse(): boolean;
}
/** The open page of each discussion, by the thread's id as a text: some callers have a number. */
const open = new Map<string, OpenPage>();

/** Closes an older page of the same discussion, wherever that was opened: it would only lie in the way back. */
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

/** Whether the member is looking at the discussion, which then gets its new messages by itself. */
export const isDiscussionInUse = (threadId: ThreadId): boolean => open.get(String(threadId))?.isInUse() ?? false;
