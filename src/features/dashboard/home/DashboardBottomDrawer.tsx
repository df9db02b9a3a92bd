import { LoadFailed } from '@/components/Notice';
import { Spinner } from '@/components/Spinner';
import { useObservable } from '@/core/observable';
import { homePageFailure, homeScreenPageData, loadHomePage } from '../shared';
import { CustomAdvertisementView } from './CustomAdvertisementView';
import { CustomBusinessListWidget } from './CustomBusinessListWidget';
import { CustomCategoriesView } from './CustomCategoriesView';
import styles from './DashboardBottomDrawer.module.css';
import { LookingBlood, Lookingjobs, MyVillage, WinCompeteButton } from './entries';

/**
 * What the home panel holds: buttons for some features, and categories, ads and businesses from the home page's reply.
 */
export function DashboardBottomDrawer() {
  const data = useObservable(homeScreenPageData);
  const failure = useObservable(homePageFailure);
  if (!data && failure === null) {
    return (
      <div className={styles.waiting}>
        <Spinner />
      </div>
    );
  }
  return (
    <div className={styles.all}>
      <div className={styles.entries}>
        <LookingBlood />
        <MyVillage />
        <WinCompeteButton />
        <Lookingjobs />
      </div>
      {data ? (
        <>
          <CustomCategoriesView categories={data.category} />
          <CustomAdvertisementView advertisements={data.marketPlaceAds} />
          <CustomBusinessListWidget businesses={data.getRecommandedBusiness} />
        </>
      ) : (
        <LoadFailed failure={failure} onRetry={loadHomePage} />
      )}
    </div>
  );
}
