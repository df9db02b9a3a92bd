import { Bar, CustomShimmer, Gap } from '@/components/placeholders/CustomShimmer';
import styles from './AdPage.module.css';

/** Placeholder for an ad: its pictures and their dots, and the texts below. */
export const LoadAd = () => (
  <CustomShimmer>
    <div className={styles.awaited}>
      <Bar ratio={1} />
    </div>
    <Gap size={28} />
    <div className={styles.top}>
      <Bar width={60} height={18} />
      <Bar width={220} height={28} />
      <Bar width={160} height={20} />
      <Bar width={180} height={44} radius={24} />
    </div>
    <div className={styles.figures}>
      <p>
        <Bar height={52} />
      </p>
      <p>
        <Bar height={52} />
      </p>
    </div>
  </CustomShimmer>
);
