import { Bookmark, BookmarkPlus, Flag, Pencil, Share2 } from 'lucide-react';
import { useRef } from 'react';
import { ask } from '@/api/ask';
import { type NewsDetails, newsDetails, newsList, saveUnSaveNews } from '@/api/news';
import { askFirst } from '@/components/dialogs/askFirst';
import { IconButton } from '@/components/IconButton';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { act, fetchOrTell, MyApp } from '@/core/MyApp';
import { openReport } from '@/features/business-profile/shared';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import { WriteNewsScreen } from '..';
import { savedRefresh } from '../refreshes';
import { shareArticle } from './shareArticle';

async function isInNews({ id, name }: NewsDetails): Promise<boolean> {
  const search = { category_id: '', page: 1, limit: '10', searchText: name, isMyVillage: '' } as const;
  const { forYou, breakingNewsList, featuredNewsList } = (await ask(newsList, search)).data;
  return [...forYou, ...breakingNewsList, ...featuredNewsList].some((article) => article.id === id);
}

interface ArticleActionsProps {
  article: NewsDetails;
  /** Whether the club still has to approve the article. */
  isWaiting: boolean;
  onSaved: (isSaved: boolean) => void;
  /** Called after an edit, with whether the article now waits for the club. */
  onEdited: (isWaiting: boolean) => void;
}

/** What the bar offers: authors edit their articles, readers save and report those of others. */
export function ArticleActions({ article, isWaiting, onSaved, onEdited }: ArticleActionsProps) {
  const stack = useStack();
  const isOwn = article.user.id !== '' && article.user.id === globals.userID;
  const isSaved = article.is_user_news_saved;

  const saving = useRef<Promise<void>>(null);

  async function send(): Promise<void> {
    // The request only changes the state to its opposite, which another device may have done already.
    const now = (await ask(newsDetails, { news_id: article.id })).data.newsDetails;
    const isDone = now.is_user_news_saved === !isSaved;
    const message = isDone ? '' : (await ask(saveUnSaveNews, { news_id: article.id, isSaved: !isSaved })).message;
    onSaved(!isSaved);
    savedRefresh.raise();
    MyApp.showSuccess(message, 'toast');
  }
  async function save(): Promise<void> {
    void lightHaptic();
    // A member who goes on reading may tap again before the reply. A second request would undo the first.
    saving.current ??= send().finally(() => {
      saving.current = null;
    });
    await act(() => saving.current!, { backCancels: true });
  }
  async function edit(): Promise<void> {
    // The editor sends the whole article back, and the one on view may be old.
    const latest = await fetchOrTell(() => ask(newsDetails, { news_id: article.id }));
    if (!latest) return;
    const { newsDetails: current } = latest.data;
    RouteGenerator.newPageWithouName(stack, <WriteNewsScreen article={current} onSaved={onEdited} />);
  }
  async function share(): Promise<void> {
    // Only its author can open an article that waits for the club, and only the lists tell whether it does.
    const isOut = !isOwn || (await fetchOrTell(() => isInNews(article)));
    if (isOut) return shareArticle(article);
    if (isOut === null) return;
    const question =
      'This article isn’t among the club’s news yet. Until the club has approved it, only you can open it.';
    askFirst(label('app_str_share_unapproved', question), label('app_str_share_anyway', 'Share anyway'), () =>
      shareArticle(article),
    );
  }
  async function report(): Promise<void> {
    void lightHaptic();
    await openReport(stack, { type: 'news', entityId: article.id });
  }

  return (
    <>
      {isOwn ? (
        <IconButton name={label('app_str_edit', 'Edit')} onClick={edit}>
          <Pencil size={20} />
        </IconButton>
      ) : (
        <>
          <IconButton
            name={
              isSaved
                ? label('app_str_unsave_article', 'Remove from saved articles')
                : label('app_str_save_article', 'Save article')
            }
            onClick={save}
          >
            {isSaved ? <Bookmark size={22} fill="currentColor" /> : <BookmarkPlus size={22} />}
          </IconButton>
          <IconButton name={label('app_str_report', 'Report')} onClick={report}>
            <Flag size={20} />
          </IconButton>
        </>
      )}
      {!article.news.save_status && !isWaiting && (
        <IconButton name={label('app_str_share_app', 'Share')} onClick={share}>
          <Share2 size={20} />
        </IconButton>
      )}
    </>
  );
}
