/*
 * Shows a single article, or loads a draft and hands it to the editor. For an article, one request
 * brings the text, the comments and the related news, and the loaded page is shared by the actions
 * in the bar and the body below. Saving changes that data in place, while editing loads it again,
 * as do the refresh signals for comments and saved articles.
 */
import { FilePenLine, Hourglass } from 'lucide-react';
import { useState } from 'react';
import { ask } from '@/api/ask';
import { newsDetails } from '@/api/news';
import { LoadedPage } from '@/components/LoadedPage';
import { Note } from '@/components/Note';
import { Screen } from '@/components/Screen';
import { isRefused, useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { useRefreshed } from '@/core/Refresh';
import { useReplace } from '@/navigation/hooks';
import { WriteNewsScreen } from '..';
import { commentsRefresh, savedRefresh } from '../refreshes';
import { Article } from './Article';
import { ArticleActions } from './ArticleActions';
import { ArticleComments } from './ArticleComments';
import { LoadArticle } from './LoadArticle';
import { Neighbours, type NeighboursProps } from './Neighbours';
import styles from './NewsDetailsScreen.module.css';
import { RelatedNews } from './RelatedNews';

/**
 * Extends the props of Neighbours, which this screen passes through without reading them.
 */
interface NewsDetailsScreenProps extends NeighboursProps {
  newsId: string;
  /** Whether the editor opens as soon as the article has come. */
  isFromDraft?: boolean;
  /**
   * Whether the member has just published the article, which the club has to approve first. The back end doesn't tell.
   */
  isWaiting?: boolean;
}

export function NewsDetailsScreen({ newsId, isFromDraft, ...neighbours }: NewsDetailsScreenProps) {
  // Two components rather than one with conditions, as each calls its own hooks. A draft needs
  // only the id, so the remaining props go to the article page alone.
  return isFromDraft ? <DraftPage newsId={newsId} /> : <ArticlePage newsId={newsId} {...neighbours} />;
}

/**
 * Shared by both pages. A failed request throws, and useLoad receives the failure.
 */
const load = async (news_id: string) => (await ask(newsDetails, { news_id })).data;

/** The page of an article, with its comments and links to other articles. */
function ArticlePage({ newsId, isWaiting = false, ...neighbours }: Omit<NewsDetailsScreenProps, 'isFromDraft'>) {
  // The prop only gives the starting value. From then on the state counts, because an edit on this
  // page can also send the article back to waiting.
  const [waits, setWaits] = useState(isWaiting);
  const page = useLoad(newsId, () => load(newsId));
  const { data, renew, setData } = page;
  // CommentScreen raises commentsRefresh after a comment on an article, so the comments shown here
  // are loaded anew without the member doing anything.
  useRefreshed(page.renew, commentsRefresh, savedRefresh);
  // There are no actions before the data has come. They also go away when the page is refused,
  // even if data from an earlier load is still held.
  const actions = data && !isRefused(page) && (
    <ArticleActions
      article={data.newsDetails}
      isWaiting={waits}
      onSaved={(is_user_news_saved) => setData({ ...data, newsDetails: { ...data.newsDetails, is_user_news_saved } })}
      onEdited={(isWaiting) => {
        // Only ever turns waiting on. If the first edit reports true and the next one false, the
        // note stays, since nothing on this page learns of an approval.
        setWaits(waits || isWaiting);
        void renew();
      }}
    />
  );
  // The fallback uses || rather than ??, so it covers an empty headline as well as data that
  // hasn't come yet.
  return (
    <Screen title="" name={data?.newsDetails.name || label('app_str_news', 'News')} actions={actions}>
      <LoadedPage mayBeGone page={page} placeholder={<LoadArticle />}>
        {({ newsDetails: article, comments, relatedNews }) => (
          <>
            {(article.news.save_status || waits) && <Unpublished isDraft={article.news.save_status} />}
            <Article article={article} />
            <Neighbours {...neighbours} />
            {article.comment_allowed && <ArticleComments article={article} comments={comments} />}
            <RelatedNews articles={relatedNews} />
          </>
        )}
      </LoadedPage>
    </Screen>
  );
}

/** Tells its author why nobody else finds the article. */
const Unpublished = ({ isDraft }: { isDraft: boolean }) => (
  <div className={styles.note}>
    <Note Icon={isDraft ? FilePenLine : Hourglass}>
      {isDraft
        ? label('app_str_news_is_draft', 'This is a draft. Only you can see it until you publish it.')
        : label('app_str_news_waits', 'This article waits for the club’s approval. Until then only you can see it.')}
    </Note>
  </div>
);

/** Loads a draft. The editor then takes the place of this page. */
function DraftPage({ newsId }: { newsId: string }) {
  const replace = useReplace();
  // The loader returns nothing: its result is the change of page. Because replace runs inside it,
  // a failed load never reaches the editor, and LoadedPage deals with the failure.
  const page = useLoad(newsId, async () => {
    const { newsDetails: article } = await load(newsId);
    replace(<WriteNewsScreen article={article} />);
  });
  // The content is the same placeholder as during loading, so nothing flickers between the end of
  // the load and the arrival of the editor.
  return (
    <Screen title="" name={label('app_str_news', 'News')}>
      <LoadedPage mayBeGone page={page} placeholder={<LoadArticle />}>
        {() => <LoadArticle />}
      </LoadedPage>
    </Screen>
  );
}
