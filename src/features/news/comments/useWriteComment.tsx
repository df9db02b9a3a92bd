import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { CommentScreen } from './CommentScreen';

/** An article or a post, which people comment on. */
export interface Commented {
  id: string;
  type: 'news' | 'post';
}

/** Gives the function that opens the composer: for an answer to the comment with that id, or for a new comment. */
export function useWriteComment(item: Commented, onPosted?: () => unknown): (answered?: string) => void {
  const stack = useStack();
  return (answered = '') =>
    RouteGenerator.newPageWithouName<'posted'>(stack, <CommentScreen item={item} answered={answered} />, {
      callback: (result) => result && onPosted?.(),
    });
}
