import { Spinner } from '../../../components/Spinner';
import { useObservable } from '../../../core/observable';
import { parse } from '../../../core/record';
import { homeScreenPageData } from '../shared';
import { CustomAdvertisementView } from './CustomAdvertisementView';
import { CustomBusinessListWidget } from './CustomBusinessListWidget';
import { CustomCategoriesView } from './CustomCategoriesView';
import styles from './DashboardBottomDrawer.module.css';
import { LookingBlood, Lookingjobs, MyVillage, WinCompeteButton } from './entries';
import { homeData } from './homeData';

/** The ways into the club, and what the home page brought of its directory and marketplace. */
export function DashboardBottomDrawer() {
  const page = useObservable(homeScreenPageData);
  const data = parse(JSON.stringify(page.data ?? null), homeData);
  if (!data) {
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
      <CustomCategoriesView categories={data.category} />
      <CustomAdvertisementView advertisements={data.marketPlaceAds} />
      <CustomBusinessListWidget businesses={data.getRecommandedBusiness} />
    </div>
  );
}
