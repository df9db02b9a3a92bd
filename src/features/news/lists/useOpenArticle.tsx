import type { NewsArticle } from '@/api/news';
import { useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { NewsDetailsScreen } from '..';

interface Opening {
  /** The list with the article, whose page leads on to its neighbours there. */
  among?: readonly NewsArticle[];
  isFromDraft?: boolean;
}

/** Returns a function that opens an article's page or, for a draft, the editor. */
export function useOpenArticle() {
  const openPage = useOpenPage();
  return ({ id }: NewsArticle, { among = [], isFromDraft }: Opening = {}): void => {
    void lightHaptic();
    const place = among.findIndex((article) => article.id === id);
    const previous = among[place - 1];
    const next = place < 0 ? undefined : among[place + 1];
    openPage(
      <NewsDetailsScreen
        newsId={id}
        previousId={previous?.id}
        previousHeadline={previous?.name}
        nextId={next?.id}
        nextHeadline={next?.name}
        isFromDraft={isFromDraft}
      />,
    );
  };
}
