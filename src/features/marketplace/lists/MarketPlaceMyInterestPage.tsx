import { Plus } from 'lucide-react';
import { ask } from '@/api/ask';
import { getMyAdvertisement, type OwnAdvertisement } from '@/api/marketplace';
import { FloatingTabButton } from '@/components/FloatingButton';
import { NoDataFound } from '@/components/Notice';
import { label } from '@/core/LanguageLabels';
import { showPage } from '@/navigation/RouteGenerator';
import { CreateNewAdd } from '..';
import { AdRows, useAds } from './AdRows';
import { OwnMarketPlaceItem } from './CustomMarketPlaceItem';

const drawOwnAd = (ad: OwnAdvertisement) => <OwnMarketPlaceItem ad={ad} />;

/** The member's own ads, as a tab. */
export function MarketPlaceMyInterestPage() {
  const list = useAds(() => ask(getMyAdvertisement));
  return (
    <>
      <AdRows
        list={list}
        empty={<NoDataFound text={label('app_str_ads_appear_here', "When you share ads, they'll appear here")} />}
      >
        {drawOwnAd}
      </AdRows>
      <FloatingTabButton
        Icon={Plus}
        text={label('app_str_marketplace_add_ads', 'New ad')}
        onClick={() => showPage(<CreateNewAdd />, { callback: list.refresh })}
      />
    </>
  );
}
