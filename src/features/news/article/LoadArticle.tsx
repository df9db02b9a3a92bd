import { Bar, Circle, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import styles from './Article.module.css';

/** Placeholder for an article. */
export const LoadArticle = () => (
  <CustomShimmer>
    <div className={styles.article}>
      <Bar height={57} />
      <div className={styles.author}>
        <Circle size={40} />
        <Bar width={160} height={32} />
      </div>
      <Bar height={200} radius={14} />
      <Bar width={100} height={20} />
      {repeat(6, (line) => (
        <Bar key={line} height={16} />
      ))}
    </div>
  </CustomShimmer>
);
