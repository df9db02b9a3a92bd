import { ListEnd } from '@/components/ListEnd';
import { Spinner } from '@/components/Spinner';
import { Failure } from '@/core/failures';
import { useObservable } from '@/core/observable';
import { homePageFailed, homeScreenPageData } from '../shared';
import { loadHomePage } from '../startChecks';
import { CustomAdvertisementView } from './CustomAdvertisementView';
import { CustomBusinessListWidget } from './CustomBusinessListWidget';
import { CustomCategoriesView } from './CustomCategoriesView';
import styles from './DashboardBottomDrawer.module.css';
import { LookingBlood, Lookingjobs, MyVillage, WinCompeteButton } from './entries';
import { homeData } from './homeData';

/** The ways into the club, and what the home page brought of its directory and marketplace. */
export function DashboardBottomDrawer() {
  const page = useObservable(homeScreenPageData);
  const failed = useObservable(homePageFailed);
  const data = page.data ? homeData(page.data) : null;
  if (!data && !failed) {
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
        <ListEnd
          list={{
            more: false,
            isLoading: false,
            failure: new Failure(),
            next: () => void loadHomePage().catch(() => {}),
          }}
        />
      )}
    </div>
  );
}
