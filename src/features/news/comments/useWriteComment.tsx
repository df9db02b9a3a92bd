import { useOpenPage } from '@/navigation/hooks';
import { CommentScreen } from './CommentScreen';

/** An article or a post, which people comment on. */
export interface Commented {
  id: string;
  type: 'news' | 'post';
}

/** Gives the function that opens the composer: for an answer to the comment with that id, or for a new comment. */
export function useWriteComment(item: Commented, onPosted?: () => unknown): (answered?: string) => void {
  const openPage = useOpenPage();
  return (answered = '') =>
    openPage<'posted'>(<CommentScreen item={item} answered={answered} />, {
      callback: (result) => result && onPosted?.(),
    });
}
