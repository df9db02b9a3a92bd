import type { NewsComment } from '@/api/news';
import { useOpenPage } from '@/navigation/hooks';
import { CommentScreen } from './CommentScreen';

/** An article or a post, which people comment on. */
export interface Commented {
  id: string;
  type: 'news' | 'post';
}

/** Returns a function that opens the composer, for an answer to the given comment or for a new one. */
export function useWriteComment(item: Commented, onPosted?: () => unknown): (answered?: NewsComment) => void {
  const openPage = useOpenPage();
  return (answered) =>
    openPage<'posted'>(<CommentScreen item={item} answered={answered} />, {
      callback: (result) => result && onPosted?.(),
    });
}
