import { ListCard } from '@/components/ListCard';
import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import styles from './EventDetailsUI.module.css';

/** Placeholder for event cards. */
export const LoadEvents = () => (
  <CustomShimmer>
    {repeat(3, (card) => (
      <ListCard key={card} className={styles.loading!}>
        <Bar height={220} />
        <div className={styles.about}>
          <Bar width={220} height={14} radius={7} />
          <Bar width={160} height={18} radius={8} />
          <Bar width={110} height={14} radius={7} />
          <Bar width={150} height={14} radius={7} />
          <Bar height={44} radius={8} />
        </div>
      </ListCard>
    ))}
  </CustomShimmer>
);
