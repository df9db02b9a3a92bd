/*
 * Lists and adds comments on posts and news articles. Both handlers get the comments through
 * commentsOn, which applies the rules for what can be seen and commented on, and both refuse if it
 * returns null. An empty list isn't null, so a post without comments can be read and commented on.
 * The list belongs to the post or article, and new comments are added to it directly.
 */
import { type Handlers, ok, page, type Received, refuse, said } from '../call';
import { addComment, type Comment, commentRecord } from '../data/comments';
import { text } from '../values';
import { findArticle } from './news';
import { findPost } from './posts';

/** Returns the comments on a post or an article. Null if it is gone, can't be seen, or takes no comments. */
function commentsOn(received: Received, id: unknown): Comment[] | null {
  // Any type other than 'post' is treated as an article.
  if (received.values.type === 'post') return findPost(received, id)?.comments ?? null;
  const article = findArticle(received, id);
  return article?.takesComments ? article.comments : null;
}

const CLOSED = 'Nobody can comment on this any more.';

export const handlers: Handlers = {
  newsCommentLists(received) {
    // The page number is renamed because the imported function page is needed below.
    const { news_id, type, page: number } = received.values;
    const comments = commentsOn(received, news_id);
    if (!comments) return refuse(CLOSED);
    const { items, ...counts } = page(comments, number);
    return ok(
      items.map((comment) => commentRecord(received, text(type), Number(news_id), comment)),
      counts,
    );
  },

  commentPostWithoutFile(received) {
    // Despite its name, post_id holds an article's id if the type isn't 'post'.
    const { post_id, comment, public_post_comment_id: answeredId } = received.values;
    const comments = commentsOn(received, post_id);
    if (!comments) return refuse(CLOSED);
    // The word is found anywhere in the text and in any case, so 'LOTTERY' and 'lotteries' are
    // both refused.
    if (/lotter(y|ies)/i.test(text(comment))) return refuse("Comments about lotteries aren't allowed.");
    const answered = comments.find(({ id }) => id === Number(answeredId));
    // Without an answered id the comment stands on its own. With one that isn't found it is
    // refused, so that an answer doesn't turn into a separate comment.
    if (answeredId && !answered) return refuse('This comment is no longer there.');
    addComment(Number(post_id), comments, received.member!.id, text(comment), answered);
    return said('Your comment has been added.');
  },
};
