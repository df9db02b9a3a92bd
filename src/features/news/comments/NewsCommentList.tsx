/*
 * Lists the comments on an article or a post page by page, with a bar below for writing a new one.
 * The loader also reports the total to the caller. Whatever is posted, comment or answer, loads
 * the list again rather than being inserted by hand. If the back end refuses the list, a notice
 * takes the place of both the list and the bar.
 */
import { useCallback, useMemo, useRef } from 'react';
import { ask, Refused } from '@/api/ask';
import { type NewsComment, newsCommentLists } from '@/api/news';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Screen } from '@/components/Screen';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { numberOf } from '@/core/record';
import { AddComment } from './AddComment';
import { CommentUI } from './CommentUI';
import { LoadComments } from './LoadComments';
import { useWriteComment } from './useWriteComment';

interface NewsCommentListProps {
  itemId: string;
  type: 'news' | 'post';
  /** Called with the number of comments after every page. */
  onTotal?: (total: number) => void;
}

/** All comments on an article or a post, the newest first. */
export function NewsCommentList({ itemId, type, onTotal }: NewsCommentListProps) {
  const scroller = useRef<HTMLElement>(null);
  // Keeps the same object while id and type stay the same. The draw function below depends on it
  // and would otherwise be a new one on every render.
  const item = useMemo(() => ({ id: itemId, type }), [itemId, type]);
  const list = usePagedList({ itemId, type }, async (page) => {
    const { data, loadMore, total } = await ask(newsCommentLists, { news_id: itemId, page, type });
    onTotal?.(numberOf(total));
    return { items: data, more: hasMore(loadMore) };
  });
  const { reload } = list;
  // A refusal is taken to mean that the article or post can't be commented on any more. Other
  // failures, such as a lost connection, are left to the listing.
  const isGone = list.failure instanceof Refused;
  // An answer reloads the list but doesn't scroll, so the member isn't thrown to the top, away
  // from the comment they have answered.
  const draw = useCallback(
    (comment: NewsComment) => <CommentUI item={item} comment={comment} onPosted={reload} />,
    [item, reload],
  );
  // Used for new comments only. The scroll waits for the reload, so that it happens with the new
  // comment in the list.
  const write = useWriteComment(item, async () => {
    await reload();
    // A new comment comes first.
    scroller.current?.scrollTo(0, 0);
  });

  return (
    <Screen
      title={label('app_str_comments', 'Comments')}
      contentRef={scroller}
      footer={!isGone && <AddComment onClick={() => write()} />}
    >
      {isGone ? (
        <NoDataFound text={failureText(list.failure)} />
      ) : (
        <PaginationListing
          list={list}
          placeholder={<LoadComments />}
          empty={<NoDataFound hint={label('app_str_no_comments', 'Be the first to say something')} />}
        >
          {draw}
        </PaginationListing>
      )}
    </Screen>
  );
}
