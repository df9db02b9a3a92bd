import { LoadedPage } from '@/components/LoadedPage';
import { Screen } from '@/components/Screen';
import { isRefused, useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { loadAd } from '../store';
import { AdPage } from './AdPage';
import { LoadAd } from './LoadAd';

/** One ad, for whoever may be interested and for its owner. */
export function MarketPlaceAddDetailsPage({ advertisementId }: { advertisementId: string }) {
  const page = useLoad(advertisementId, () => loadAd(advertisementId));
  if (page.data && !isRefused(page)) return <AdPage page={page} ad={page.data} />;
  return (
    <Screen title="" name={label('app_str_marketplace', 'Marketplace')}>
      <LoadedPage mayBeGone page={page} placeholder={<LoadAd />} />
    </Screen>
  );
}
