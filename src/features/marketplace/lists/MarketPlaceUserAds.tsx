import { ask } from '@/api/ask';
import { getAllAdvertisement } from '@/api/marketplace';
import { NoDataFound } from '@/components/Notice';
import { label } from '@/core/LanguageLabels';
import { AdRows, drawAdOfMember, useAds } from './AdRows';
import { MarketPlaceAllPage } from './MarketPlaceAllPage';

/** The ads of one member, as a tab; everybody's without an id. */
export function MarketPlaceUserAds({ userId }: { userId?: string }) {
  if (userId === undefined) return <MarketPlaceAllPage isOfMember />;
  // The back end would take an empty id for everybody's ads.
  return userId === '' ? <NoAds /> : <AdsOfMember userId={userId} />;
}

const NoAds = () => (
  <NoDataFound
    text={label('app_str_no_ads_available', 'No Ads Available')}
    hint={label('app_str_ads_of_member_hint', 'What this member buys, sells or offers appears here')}
  />
);

function AdsOfMember({ userId }: { userId: string }) {
  const list = useAds(() => ask(getAllAdvertisement, { user_id: userId }));
  return (
    <AdRows list={list} empty={<NoAds />}>
      {drawAdOfMember}
    </AdRows>
  );
}
