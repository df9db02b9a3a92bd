import { useEffect, useEffectEvent, useRef } from 'react';
import { useOpenPage } from '@/navigation/hooks';
import { PendingReqListingScreen } from '../joining/PendingReqListingScreen';
import { waitingRequests } from './standing';
import { latest, type OpenedGroup } from './useGroup';

/** Opens the join requests above the page, once, as soon as it is known that some wait for the member. */
export function useRequestsFirst(opened: OpenedGroup, isWanted: boolean): void {
  const open = useOpenPage({ isFelt: true });
  const waits = useRef(isWanted);
  const openRequests = useEffectEvent(() => {
    if (!waits.current || waitingRequests(opened) === 0) return;
    waits.current = false;
    const { id, dynamic_field_label } = opened.group;
    open(<PendingReqListingScreen siteId={id} question={dynamic_field_label} onChange={opened.reload} />);
  });
  const members = latest(opened.members);
  useEffect(() => {
    if (members) openRequests();
  }, [members]);
}
