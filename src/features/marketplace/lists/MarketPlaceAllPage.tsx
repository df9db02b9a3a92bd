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

/** The order of every list of all ads, until the member chooses another. */
const chosenOrder = memberValue<AdOrder>('promoted');

/** Finds the position, which every request carries from then on: the back end sorts by it. Throws if there is none. */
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

  /**
   * Loads the ads in another order. Those on view stay until the new ones have come. Without a position, "Near me"
   * changes nothing.
   */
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
