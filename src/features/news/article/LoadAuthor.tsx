import { Bar, Circle, CustomShimmer } from '@/components/placeholders/CustomShimmer';
import { label } from '@/core/LanguageLabels';
import { LoadNews } from '../lists/LoadNews';
import { NewsSection } from '../lists/NewsSection';
import styles from './NewsAuthorScreen.module.css';

/** Placeholder for an author and their articles. */
export const LoadAuthor = () => (
  <>
    <CustomShimmer>
      <div className={styles.author}>
        <Circle size={120} />
        <Bar width={180} height={41} />
        <Bar width={220} height={44} />
        <Bar width={200} height={22} />
        <Bar width={160} height={39} />
      </div>
    </CustomShimmer>
    <NewsSection title={label('app_str_news_written_by', 'News written by')}>
      <LoadNews />
    </NewsSection>
  </>
);
