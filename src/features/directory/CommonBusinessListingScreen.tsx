/*
 * Shows one of two lists of businesses, chosen by `screenType`, with the register button after
 * either. The nearby list takes the group props and looks after its own position and filter. The
 * premium list takes no props and fetches its pages through a `HomeCubit` of its own.
 */
import { useState } from 'react';
import { NoDataFound } from '@/components/Notice';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import { BusinessList } from './BusinessList';
import { businessPage } from './businessPage';
import { HomeCubit } from './HomeCubit';
import { KinloopBar } from './KinloopBar';
import { NearbyBusinesses } from './NearbyBusinesses';
import { noPremium } from './noPremium';
import { RegisterBusinessButton } from './RegisterBusinessButton';

export type ScreenType = 'nearBy' | 'verifiedBusinesses';

interface CommonBusinessListingProps {
  screenType: ScreenType;
  /** Whether only the businesses of that group are listed. */
  isFromGroup: boolean;
  groupId: string;
}

/** The businesses near the member, with a map, or the premium ones. */
export function CommonBusinessListingScreen({ screenType, ...group }: CommonBusinessListingProps) {
  return (
    <>
      {screenType === 'nearBy' ? <NearbyBusinesses {...group} /> : <PremiumBusinesses />}
      <RegisterBusinessButton />
    </>
  );
}

function PremiumBusinesses() {
  const stack = useStack();
  // The initializer runs on the first render, so one cubit serves the list for as long as the
  // component is mounted.
  const [cubit] = useState(() => new HomeCubit());
  // Passing '' instead of leaving the state out makes the cubit ask the back end even if page 1 is
  // stored.
  const list = usePagedList('', (page) => businessPage(page, cubit.getVerifiedBusinesses(page, '')));
  return (
    <Screen>
      <KinloopBar title={label('app_str_home_tab_premium_businesses', 'Premium businesses')} />
      <BusinessList list={list} stack={stack} empty={<NoDataFound hint={noPremium()} />} />
    </Screen>
  );
}
