/*
 * Shows the featured articles as a row of cards that scrolls sideways, or nothing when there are
 * none. Opening a card also passes on the whole row, so the article is opened as one among its
 * neighbours.
 */
import type { NewsArticle } from '@/api/news';
import { OverBlurred } from '@/components/pictures/OverBlurred';
import { SidewaysRow } from '@/components/SidewaysRow';
import { label } from '@/core/LanguageLabels';
import styles from './FeaturedNews.module.css';
import { NewsSection } from './NewsSection';
import { useOpenArticle } from './useOpenArticle';

/** Returns the colour of a category: always the same one, and dark enough to be read. */
function colorOf(category: string): string {
  // Hashes the name so that no table of colours is needed. For 'ab' the sum goes from 7 to 7 * 31
  // + 97 = 314, then to 314 * 31 + 98 = 9832, and 9832 % 360 gives hue 112.
  const sum = [...category].reduce((before, letter) => before * 31 + letter.codePointAt(0)!, 7);
  // Lightness and chroma are fixed, and only the hue depends on the name. Two categories may share
  // a hue.
  return `oklch(0.42 0.13 ${sum % 360})`;
}

export function FeaturedNews({ articles }: { articles: readonly NewsArticle[] }) {
  const open = useOpenArticle();
  if (articles.length === 0) return null;
  return (
    <NewsSection title={label('app_str_featur_news', 'Featured News')}>
      <SidewaysRow>
        {articles.map((article) => (
          <button
            type="button"
            key={article.id}
            className={styles.card}
            onClick={() => open(article, { among: articles })}
          >
            <OverBlurred className={styles.picture} src={article.business_logo_url} />
            <span className={styles.category} style={{ color: colorOf(article.categories) }}>
              {article.categories}
            </span>
            <span className={styles.headline}>{article.name}</span>
          </button>
        ))}
      </SidewaysRow>
    </NewsSection>
  );
}
