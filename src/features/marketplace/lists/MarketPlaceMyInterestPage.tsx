import { Plus } from 'lucide-react';
import { useRef } from 'react';
import { ask } from '@/api/ask';
import { getMyAdvertisement, type OwnAdvertisement } from '@/api/marketplace';
import { FloatingButton } from '@/components/FloatingButton';
import { NoDataFound } from '@/components/Notice';
import { scrollerOf } from '@/components/scrollerOf';
import { label } from '@/core/LanguageLabels';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { CreateNewAdd } from '..';
import { AdRows, useAds } from './AdRows';
import { OwnMarketPlaceItem } from './CustomMarketPlaceItem';
import styles from './MarketPlaceMyInterestPage.module.css';

const drawOwnAd = (ad: OwnAdvertisement) => <OwnMarketPlaceItem ad={ad} />;

/** The member's own ads, as a tab. */
export function MarketPlaceMyInterestPage() {
  const list = useAds(() => ask(getMyAdvertisement));
  const scroller = useRef<HTMLElement>(null);
  const findScroller = (element: HTMLElement | null) => {
    scroller.current = element && scrollerOf(element);
  };
  return (
    <>
      <AdRows
        list={list}
        empty={<NoDataFound text={label('app_str_ads_appear_here', "When you share ads, they'll appear here")} />}
      >
        {drawOwnAd}
      </AdRows>
      <div ref={findScroller} className={styles.add}>
        <FloatingButton
          scroller={scroller}
          Icon={Plus}
          text={label('app_str_marketplace_add_ads', 'New ad')}
          onClick={() => RouteGenerator.newPageWithouName(rootStack, <CreateNewAdd />, { callback: list.refresh })}
        />
      </div>
    </>
  );
}
