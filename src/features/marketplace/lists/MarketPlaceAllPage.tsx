import { ask } from '@/api/ask';
import { getAllAdvertisementSort } from '@/api/marketplace';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';
import { useObservable } from '@/core/observable';
import { findPosition } from '@/features/directory/shared';
import { AdRows, drawAdOfMember, useAds } from './AdRows';
import { type AdOrder, adOrders, TopButtons } from './TopButtons';

/** Holds for every list of all ads, until the member chooses another. */
const chosenOrder = memberValue<AdOrder>('promoted');

async function loadAds() {
  const sortBy = chosenOrder.value;
  // The back end sorts by the position that every request carries from now on.
  if (sortBy === 'nearMe' && !(await findPosition())) {
    throw new Failure(label('app_str_location_for_ads', 'Please turn on your location to see the ads near you'));
  }
  return ask(getAllAdvertisementSort, { sortBy, user_id: '' });
}

/** Everybody's ads, in the order that the member chooses. */
export function MarketPlaceAllPage({ isOfMember = false }: { isOfMember?: boolean }) {
  const chosen = useObservable(chosenOrder);
  // With the reply, what was said about a new order is over.
  const list = useAds(() => loadAds().finally(MyApp.hideMessage));

  /** The ads at hand stay until those in the new order have come. */
  function sort(order: AdOrder): void {
    chosenOrder.set(order);
    const name = adOrders().find(([one]) => one === order)![1];
    MyApp.showSnackBar(`${label('app_str_sort_by', 'Sort by')} : ${name}`, { loading: true });
    void list.refresh();
  }

  return (
    <AdRows list={list} header={<TopButtons chosen={chosen} onChoose={sort} />}>
      {isOfMember ? drawAdOfMember : undefined}
    </AdRows>
  );
}
