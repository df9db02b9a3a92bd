/*
 * Lists the activities that earn points, grouped under headings by category, and opens the details
 * of an activity on a tap. The groups are worked out from the activities at each render, and an
 * empty list gives a hint instead. A matching placeholder for the time of loading stands beside
 * it.
 */
import { ChevronRight } from 'lucide-react';
import type { Activity } from '@/api/rewards';
import { NoDataFound } from '@/components/Notice';
import { Parts } from '@/components/Parts';
import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { useOpenPage } from '@/navigation/hooks';
import { RedeemPointsEarningDetailsPage } from '../activity/RedeemPointsEarningDetailsPage';
import styles from './EarnPoints.module.css';

/** The activities that earn points, by categories from A to Z. */
export function EarnPoints({ activities }: { activities: Activity[] }) {
  // The hook comes before the early return, because React needs the same hooks at each render.
  const openPage = useOpenPage();
  if (activities.length === 0) {
    return <NoDataFound hint={label('app_str_no_activities_yet', 'What earns you points appears here')} />;
  }
  // The set drops repeated categories, and the empty one sorts first. Categories "Shop", "",
  // "Farm", "Shop" become "", "Farm", "Shop", so activities without a category lead the page, with
  // no heading. The sort goes by character codes, which puts capitals before small letters.
  const categories = [...new Set(activities.map(({ category }) => category))].sort();
  // Filtering keeps the activities of a category in the order in which they came.
  return categories.map((category) => (
    <section key={category}>
      {category !== '' && <h2 className={styles.category}>{category}</h2>}
      <Parts items={activities.filter((activity) => activity.category === category)}>
        {(shown) => (
          <ul>
            {shown.map(({ id, title, description }) => (
              <li key={textOf(id)} className={styles.activity}>
                <button type="button" onClick={() => openPage(<RedeemPointsEarningDetailsPage activityId={id} />)}>
                  <span>
                    <strong>{title}</strong>
                    {description}
                  </span>
                  <ChevronRight size={20} aria-hidden="true" />
                </button>
              </li>
            ))}
          </ul>
        )}
      </Parts>
    </section>
  ));
}

/** Placeholder for the first category. */
export const LoadActivities = () => (
  <CustomShimmer>
    <div className={styles.loadingCategory}>
      <Bar width={120} height={16} radius={8} />
    </div>
    {repeat(4, (row) => (
      <div key={row} className={styles.activity}>
        <Bar height={76} radius={14} />
      </div>
    ))}
  </CustomShimmer>
);
