import type { HomeBusiness } from '@/api/home';
import { Picture } from '@/components/Picture';
import { SidewaysRow } from '@/components/SidewaysRow';
import { label } from '@/core/LanguageLabels';
import { numberOf } from '@/core/record';
import { Strings } from '@/core/Strings';
import { openBusiness } from '@/features/directory/shared';
import { rootStack } from '@/navigation/PageStack';
import styles from './DashboardBottomDrawer.module.css';
import { Strip } from './Strip';

export function CustomBusinessListWidget({ businesses }: { businesses: HomeBusiness[] }) {
  return (
    <Strip title={label('app_str_home_tab_recently_added_businesses', 'Recently added businesses')}>
      <SidewaysRow>
        {businesses.map((business) => (
          <CustomBusinessWidget key={business.id} business={business} />
        ))}
      </SidewaysRow>
    </Strip>
  );
}

/** Writes a rating with at least one decimal: 4 as "4.0", 4.25 as "4.25". */
function decimal(rating: number): string {
  return Number.isInteger(rating) ? rating.toFixed(1) : String(rating);
}

function CustomBusinessWidget({ business }: { business: HomeBusiness }) {
  const description = Strings.removeAllHtmlTags(business.description);
  return (
    <button type="button" className={styles.business} onClick={() => openBusiness(rootStack, business)}>
      <Picture src={business.business_logo_url} />
      {business.name && <strong className={styles.name}>{business.name}</strong>}
      {description && <span className={`${styles.line} ${styles.soft}`}>{description}</span>}
      <span className={styles.soft}>
        {decimal(numberOf(business.avg_rating))} {label('app_str_ratings_from_5', 'ratings from 5.0')}
      </span>
    </button>
  );
}
