import { useEffect, useEffectEvent, useRef } from 'react';
import { ask } from '@/api/ask';
import { type EventDetailsData, joinEvent } from '@/api/events';
import type { Loaded } from '@/components/useLoad';
import { globals } from '@/core/globals';
import { act } from '@/core/MyApp';
import { PaymentSelection } from '@/features/payments';
import { finishPayment } from '@/features/payments/shared';
import { useOnTop, useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { isFree } from '../kind';
import { refreshPosition } from '../position';
import { changeEvent } from '../store';

export interface Registration {
  /** The answer, here too, is whether it went well; the member is told of a failure. */
  join: () => Promise<boolean>;
  leave: () => Promise<boolean>;
  /** Opens the checkout, which registers who has paid. */
  pay: () => void;
}

/** Joining and leaving the event. Who has paid and still isn't registered is joined here, once. */
export function useRegistration(event: EventDetailsData, page: Loaded<EventDetailsData>): Registration {
  const { id, title, description, event_price } = event;
  const stack = useStack();
  const onTop = useOnTop();
  const isFresh = !page.isLoading && page.failure === null;
  const isOwed = isFresh && !isFree(event) && event.userPaymentStatus && !event.isUserAttendees;

  const payment = { id, amount: event_price };
  const join = () => act(async () => (!isFree(event) && (await finishPayment(payment))) || register(id, 'joined'));
  const hasTried = useRef(false);
  const makeUp = useEffectEvent(join);
  useEffect(() => {
    if (!isOwed || !onTop || hasTried.current) return;
    hasTried.current = true;
    void makeUp();
  }, [isOwed, onTop]);

  const isUnpaid = isFresh && !isFree(event) && !event.userPaymentStatus && !event.isUserAttendees;
  const finish = useEffectEvent(() => finishPayment(payment));
  useEffect(() => {
    // Nothing is lost by a failure: the checkout asks, too, before it offers to pay.
    if (isUnpaid && onTop) finish().catch(() => {});
  }, [isUnpaid, onTop]);

  function pay(): void {
    const details = { type: 'event' as const, id, amount: event_price, title, description };
    RouteGenerator.newPageWithouName(stack, <PaymentSelection {...details} />, { callback: () => void page.reload() });
  }
  return { join, leave: () => act(() => register(id, 'not joined')), pay };
}

async function register(event_id: string, status: 'joined' | 'not joined'): Promise<void> {
  await refreshPosition();
  const { currentLatitude: latitude, currentLongitude: longitude } = globals;
  const payment = { payment_transaction_id: '0', amount: '0', payment_status: '' };
  await ask(joinEvent, { status, event_id, latitude, longitude, ...payment });
  changeEvent(event_id, { isUserAttendees: status === 'joined' });
}
