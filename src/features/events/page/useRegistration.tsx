import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ask, orRenew, Refused } from '@/api/ask';
import { type EventDetailsData, joinEvent } from '@/api/events';
import type { Loaded } from '@/components/useLoad';
import { failureText } from '@/core/failures';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { act, fetchOrTell, MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { announce } from '@/core/spoken';
import { PaymentSelection } from '@/features/payments';
import { extraPayments, failedPaymentText, registerIfPaid } from '@/features/payments/shared';
import { useOnTop, useOpenPage } from '@/navigation/hooks';
import { isFree, isOnline, isOpen } from '../kind';
import { momentIn } from '../moments';
import { refreshPosition } from '../position';
import { hasBegun, hasEnded } from '../schedule';
import { changeEvent, loadEvent } from '../store';

export interface Registration {
  /** Joins the event. If it has changed since the page was loaded, the member sees that instead. */
  join: () => Promise<void>;
  /** Returns whether it worked, and tells the member if not. */
  leave: () => Promise<boolean>;
  /** Opens the checkout, which also registers the member once they have paid. */
  pay: () => Promise<void>;
  /** Whether the member has begun to pay, and the money hasn't arrived yet. */
  isPaymentPending: boolean;
  /** Whether the member has paid, but can't join, as when the event is full or over. */
  isTurnedAway: boolean;
  /** Payments that have arrived besides the one with which the member has joined. */
  extra: Awaited<ReturnType<typeof extraPayments>>;
}

/** Joins or leaves the event. If the member has paid and still isn't registered, this joins them by itself, once. */
export function useRegistration(event: EventDetailsData, page: Loaded<EventDetailsData>): Registration {
  const { id, title, description, event_price } = event;
  const openPage = useOpenPage();
  const onTop = useOnTop();
  const isFresh = !page.isLoading && page.failure === null;
  const hasPaidOnly = !isFree(event) && event.userPaymentStatus && !event.isUserAttendees;
  const isOwed = isFresh && hasPaidOnly && !hasEnded(event);

  const payment = { id, amount: event_price };
  const [isRefused, setRefused] = useState(false);
  const enter = () =>
    act(async () => {
      try {
        if (isFree(event) || (await registerIfPaid(payment)) !== 'paid') await register(id, 'joined');
      } catch (failure) {
        setRefused(failure instanceof Refused);
        throw failure;
      }
    });
  const hasTried = useRef(false);
  const makeUp = useEffectEvent(enter);
  useEffect(() => {
    if (!isOwed || !onTop || hasTried.current) return;
    hasTried.current = true;
    void makeUp();
  }, [isOwed, onTop]);

  const isUnpaid = isFresh && !isFree(event) && !event.userPaymentStatus && !event.isUserAttendees;
  const [isPending, setPending] = useState(false);
  const finish = useEffectEvent(async () => {
    const state = await registerIfPaid(payment);
    setPending(state === 'pending');
    if (state === 'failed') MyApp.showSnackBar(failedPaymentText(title));
  });
  useEffect(() => {
    // A failure does no harm: the checkout asks, too, before it offers to pay.
    if (isUnpaid && onTop) finish().catch(() => {});
  }, [isUnpaid, onTop]);

  const hasJoined = isFresh && event.isUserAttendees;
  const [extra, setExtra] = useState<Registration['extra'] | null>(null);
  const lookForExtra = useEffectEvent(async () => setExtra(await extraPayments(payment, isFree(event))));
  // Once for each page: each look costs several requests.
  const isExtraUnknown = hasJoined && extra === null;
  useEffect(() => {
    if (isExtraUnknown && onTop) lookForExtra().catch(() => {});
  }, [isExtraUnknown, onTop]);

  /**
   * Loads the event before the member joins or pays: they may have done so on another phone since this page was loaded,
   * and the host may have changed the event. Null if the member has to look at the page again first.
   */
  async function loadToJoin(): Promise<EventDetailsData | null> {
    const now = await fetchOrTell(() => orRenew(loadEvent(id)));
    if (!now) return null;
    // If the event has closed to the member, the page then leads to its group, which they have to join first.
    page.setData(now);
    if (now.isUserAttendees || !isOpen(now)) return null;
    const costsNow = isFree(event) && !isFree(now) && !now.userPaymentStatus;
    const news = newsOf(event, now) ?? (costsNow ? changedText() : null);
    if (news === null) return now;
    MyApp.showSnackBar(news);
    return null;
  }
  async function join(): Promise<void> {
    hasTried.current = true;
    if (await loadToJoin()) await enter();
  }
  async function pay(): Promise<void> {
    const now = await loadToJoin();
    if (!now || now.userPaymentStatus) return;
    if (isFree(now)) return void (await enter());
    const details = { type: 'event' as const, id, amount: now.event_price, title, description };
    /** What has become of the event by the time the member pays. If nobody tells, they can pay all the same. */
    const askForNews = () =>
      loadEvent(id).then(
        (later) => newsOf(now, later) ?? (priceOf(now) === priceOf(later) ? null : changedText()),
        (failure) => (failure instanceof Refused ? failureText(failure) : null),
      );
    openPage(<PaymentSelection {...details} askForNews={askForNews} />, { callback: () => void page.renew() });
  }
  const leave = () => act(() => register(id, 'not joined'));
  const isPaymentPending = isPending && !event.userPaymentStatus && !event.isUserAttendees;
  const isTurnedAway = hasPaidOnly && (isRefused || hasEnded(event));
  return { join, leave, pay, isPaymentPending, isTurnedAway, extra: extra ?? [] };
}

const priceOf = (event: EventDetailsData) => (isFree(event) ? '' : event.event_price);
/** Returns when and where an event takes place, to compare it. */
const whenAndWhere = ({ timezone, start_date, start_time, ...event }: EventDetailsData) =>
  JSON.stringify([
    momentIn(timezone, start_date, start_time),
    isOnline(event) || [event.event_location, event.street_address, event.location_id],
  ]);

const changedText = () =>
  label(
    'app_str_event_has_changed',
    'This event has changed. Please see again when and where it takes place, and what it costs.',
  );

/**
 * Returns what to tell a member who wants to join, but has seen the event as it was `before`. Null if it hasn't begun or
 * moved since.
 */
function newsOf(before: EventDetailsData, now: EventDetailsData): string | null {
  if (hasBegun(now)) return label('app_str_event_has_begun', 'This event has begun already.');
  return whenAndWhere(before) === whenAndWhere(now) ? null : changedText();
}

async function register(event_id: string, status: 'joined' | 'not joined'): Promise<void> {
  await refreshPosition();
  const { currentLatitude: latitude, currentLongitude: longitude } = globals;
  const payment = { payment_transaction_id: '0', amount: '0', payment_status: '' };
  const { message } = await ask(joinEvent, { status, event_id, latitude, longitude, ...payment });
  // Only for screen readers: others see that the buttons have changed.
  announce(textOf(message));
  changeEvent(event_id, { isUserAttendees: status === 'joined' });
}
