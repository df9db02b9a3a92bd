import { Bar, CustomShimmer, Gap, repeat } from '@/components/placeholders/CustomShimmer';
import { SidewaysRow } from '@/components/SidewaysRow';
import { label } from '@/core/LanguageLabels';
import featured from './FeaturedNews.module.css';
import styles from './NewsListUi.module.css';
import { NewsSection } from './NewsSection';

/** Placeholder for a list of news. */
export const LoadNews = () => (
  <CustomShimmer>
    {repeat(8, (row) => (
      <div key={row} className={`${styles.row} ${styles.awaited}`}>
        <div className={styles.texts}>
          <Bar height={16} />
          <Bar height={16} width={140} />
        </div>
        <Bar width={90} height={90} radius={8} />
      </div>
    ))}
  </CustomShimmer>
);

/** Placeholder for a list of news with the featured ones above it. */
export const LoadHomeNews = () => (
  <div>
    <NewsSection title={label('app_str_featur_news', 'Featured News')}>
      <CustomShimmer>
        <SidewaysRow>
          <div className={featured.card}>
            <div className={featured.picture}>
              <Bar height={400} />
            </div>
            <div className={featured.category}>
              <Bar height={16} width={90} />
            </div>
            <Gap size={4} />
            <Bar height={45} />
          </div>
        </SidewaysRow>
      </CustomShimmer>
    </NewsSection>
    <NewsSection title={label('app_str_for_you', 'For You')}>
      <LoadNews />
    </NewsSection>
  </div>
);
