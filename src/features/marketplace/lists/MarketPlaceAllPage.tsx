import { ask } from '@/api/ask';
import { getAllAdvertisementSort } from '@/api/marketplace';
import { NoDataFound } from '@/components/Notice';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell, MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';
import { useObservable } from '@/core/observable';
import { findPosition } from '@/features/directory/shared';
import type { Position } from '@/platform/location';
import { AdRows, drawAdOfMember, useAds } from './AdRows';
import { type AdOrder, adOrders, TopButtons } from './TopButtons';

/** Holds for every list of all ads, until the member chooses another. */
const chosenOrder = memberValue<AdOrder>('promoted');

/** The back end sorts by the position that every request carries from now on. */
async function sendPosition(): Promise<Position> {
  const position = await findPosition();
  if (position) return position;
  throw new Failure(label('app_str_location_for_ads', 'Please turn on your location to see the ads near you'));
}

async function loadAds() {
  const sortBy = chosenOrder.value;
  try {
    if (sortBy === 'nearMe') await sendPosition();
    return await ask(getAllAdvertisementSort, { sortBy, user_id: '' });
  } finally {
    if (sortBy === chosenOrder.value) MyApp.removeBusyMessages();
  }
}

/** Everybody's ads, in the order that the member chooses. */
export function MarketPlaceAllPage({ isOfMember = false }: { isOfMember?: boolean }) {
  const chosen = useObservable(chosenOrder);
  const list = useAds(loadAds);

  /** The ads at hand stay until those in the new order have come; without a position, their order does, too. */
  async function sort(order: AdOrder): Promise<void> {
    if (order === 'nearMe' && !(await fetchOrTell(sendPosition))) return;
    chosenOrder.set(order);
    const name = adOrders().find(([one]) => one === order)![1];
    MyApp.showSnackBar(`${label('app_str_sort_by', 'Sort by')} : ${name}`, { loading: true });
    void list.refresh();
  }

  return (
    <AdRows
      list={list}
      header={<TopButtons chosen={chosen} onChoose={sort} />}
      empty={<NoDataFound hint={label('app_str_ads_hint', 'What members buy, sell or offer appears here')} />}
    >
      {isOfMember ? drawAdOfMember : undefined}
    </AdRows>
  );
}
