import { useState } from 'react';
import type { NewsComment, NewsDetails } from '@/api/news';
import { Parts } from '@/components/Parts';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { NewsCommentList } from '..';
import { AddComment } from '../comments/AddComment';
import { CommentUI } from '../comments/CommentUI';
import { type Commented, useWriteComment } from '../comments/useWriteComment';
import { NewsSection } from '../lists/NewsSection';
import styles from './ArticleComments.module.css';

interface ArticleCommentsProps {
  article: NewsDetails;
  /** The first comments on the article. */
  comments: readonly NewsComment[];
}

export function ArticleComments({ article, comments }: ArticleCommentsProps) {
  const openPage = useOpenPage();
  const item: Commented = { id: article.id, type: 'news' };
  const write = useWriteComment(item);
  // The list of comments has loaded their number later than the article.
  const [counted, setCounted] = useState({ article, total: article.totalComment });
  const total = counted.article === article ? counted.total : article.totalComment;

  function viewAll(): void {
    void lightHaptic();
    const keep = (count: number) => setCounted({ article, total: count });
    openPage(<NewsCommentList itemId={article.id} type="news" onTotal={keep} />);
  }

  return (
    <NewsSection
      title={
        <>
          {label('app_str_comments', 'Comments')} <span className={styles.total}>{total}</span>
        </>
      }
    >
      <AddComment onClick={() => write()} />
      <div className={styles.comments}>
        <Parts items={comments}>
          {(shown) => shown.map((comment) => <CommentUI key={comment.id} item={item} comment={comment} />)}
        </Parts>
      </div>
      {total > 0 && (
        <PillButton className={styles.all} onClick={viewAll}>
          {label('app_str_view_all_comments', 'View all comments')}
        </PillButton>
      )}
    </NewsSection>
  );
}
