import type { HomeAdvertisement } from '@/api/home';
import { Parts } from '@/components/Parts';
import { Picture } from '@/components/Picture';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { MarketPlaceAddDetailsPage, MarketPlacePage } from '@/features/marketplace';
import { showPage } from '@/navigation/RouteGenerator';
import styles from './DashboardBottomDrawer.module.css';
import { Strip } from './Strip';

export function CustomAdvertisementView({ advertisements }: { advertisements: HomeAdvertisement[] }) {
  return (
    <Strip title={label('app_str_advertisements', 'Advertisements')} onMore={() => showPage(<MarketPlacePage />)}>
      <Parts items={advertisements}>
        {(shown) => (
          <div className={styles.grid}>
            {shown.map((advertisement) => (
              <Tile key={advertisement.id} advertisement={advertisement} />
            ))}
          </div>
        )}
      </Parts>
    </Strip>
  );
}

function Tile({ advertisement }: { advertisement: HomeAdvertisement }) {
  const { id, name, descriptions, address, advertisement_images, ads_type_text } = advertisement;
  const details = <MarketPlaceAddDetailsPage advertisementId={id} />;
  const soft = `${styles.line} ${styles.soft}`;
  return (
    <button type="button" className={styles.ad} onClick={() => showPage(details)}>
      <Picture src={advertisement_images} />
      <div>
        {ads_type_text && <span className={styles.tag}>{choiceText(ads_type_text)}</span>}
        {name && <strong className={styles.name}>{name}</strong>}
        {descriptions && <span className={soft}>{descriptions}</span>}
        {address && <span className={soft}>{address}</span>}
      </div>
    </button>
  );
}
