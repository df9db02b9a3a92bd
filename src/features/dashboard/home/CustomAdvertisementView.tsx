import { Picture } from '@/components/Picture';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { numberOf, textOf } from '@/core/record';
import { MarketPlaceAddDetailsPage, MarketPlacePage } from '@/features/marketplace';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import styles from './DashboardBottomDrawer.module.css';
import type { HomeAdvertisement } from './homeData';
import { StripHeader } from './StripHeader';

export function CustomAdvertisementView({ advertisements }: { advertisements: HomeAdvertisement[] }) {
  return (
    <section>
      <StripHeader
        title={label('app_str_advertisements', 'Advertisements')}
        onMore={() => RouteGenerator.newPageWithouName(rootStack, <MarketPlacePage />)}
      />
      <div className={styles.grid}>
        {advertisements.map((advertisement) => (
          <Tile key={textOf(advertisement.id)} advertisement={advertisement} />
        ))}
      </div>
    </section>
  );
}

function Tile({ advertisement }: { advertisement: HomeAdvertisement }) {
  const { id, name, descriptions, address, advertisement_images, ads_type_text } = advertisement;
  const details = <MarketPlaceAddDetailsPage advertisementId={numberOf(id)} isOwnAd={false} isClosed={false} />;
  const kind = textOf(ads_type_text);
  const soft = `${styles.line} ${styles.soft}`;
  return (
    <button type="button" className={styles.ad} onClick={() => RouteGenerator.newPageWithouName(rootStack, details)}>
      <Picture src={textOf(advertisement_images)} fallback={AssetPath.app_logo} />
      <div>
        {textOf(name) && <strong className={styles.line}>{textOf(name)}</strong>}
        {textOf(descriptions) && <span className={soft}>{textOf(descriptions)}</span>}
        {textOf(address) && <span className={soft}>{textOf(address)}</span>}
      </div>
      {kind && <span className={styles.tag}>{kind}</span>}
    </button>
  );
}
