import { Bar, CustomShimmer, Gap, repeat } from '@/components/placeholders/CustomShimmer';
import styles from './LoadNews.module.css';

const Rows = () =>
  repeat(8, (row) => (
    <div key={row} className={styles.row}>
      <div>
        <Bar height={16} />
        <Bar height={16} width={140} />
      </div>
      <Bar width={90} height={90} radius={8} />
    </div>
  ));

const Heading = () => (
  <div className={styles.heading}>
    <Bar height={23} width={70} />
  </div>
);

/** News that are on their way, in the shape of `NewsListUi`. */
export const LoadNews = ({ hasHeading }: { hasHeading?: boolean }) => (
  <CustomShimmer>
    {hasHeading && <Heading />}
    <Rows />
  </CustomShimmer>
);

/** The same with the featured ones above them. */
export const LoadHomeNews = () => (
  <CustomShimmer>
    <div className={styles.featured}>
      <Bar height={23} width={130} />
      <div className={styles.card}>
        <Bar />
      </div>
      <Gap size={8} />
      <Bar height={16} width={90} />
      <Bar height={16} width={200} />
    </div>
    <Heading />
    <Rows />
  </CustomShimmer>
);
