/*
 * Waits until the back end's reply about the members is there, as `latest` gives null for a load
 * that runs or failed, and then opens the join requests at most once per mount.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useOpenPage } from '@/navigation/hooks';
import { PendingReqListingScreen } from '../joining/PendingReqListingScreen';
import { waitingRequests } from './standing';
import { latest, type OpenedGroup } from './useGroup';

/** Opens the join requests above the page if some wait for the member when it has loaded. */
export function useRequestsFirst(opened: OpenedGroup, isWanted: boolean): void {
  const open = useOpenPage({ isFelt: true });
  const waits = useRef(isWanted);
  const openRequests = useEffectEvent(() => {
    const isFirst = waits.current;
    // Cleared even if nobody asks to join, so that a request found by a later reload doesn't open
    // the page unasked.
    waits.current = false;
    if (!isFirst || waitingRequests(opened) === 0) return;
    const { id, dynamic_field_label } = opened.group;
    open(<PendingReqListingScreen siteId={id} question={dynamic_field_label} onChange={opened.renew} />);
  });
  const members = latest(opened.members);
  useEffect(() => {
    if (members) openRequests();
  }, [members]);
}
