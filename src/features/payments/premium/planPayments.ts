import { ask } from '@/api/ask';
import { getCurrentSubscriptionPlan, type PlanData, type SubscriptionData } from '@/api/payments';
import { begunPayments, noteBegun, noteEnded } from '@/core/begunPayments';
import { orFail } from '@/core/Cubit';
import { GivenUp } from '@/core/GivenUp';
import { MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { ErrorState } from '@/core/states';
import { isRecent } from '../orders';
import { type PaymentState, paymentStateOf } from '../shared';
import { reasonIn } from '../Unanswered';
import { SupportCubit } from './SupportCubit';

/**
 * `begun`: the member may have paid. `setAside`: they have cancelled, or say that they haven't paid, but the money may
 * still arrive.
 */
type Stage = 'begun' | 'setAside';

const nameOf = (planId: string) => ({ type: 'plan', id: planId }) as const;

export const notePlanPayment = (planId: string, stage: Stage): Promise<void> => noteBegun(nameOf(planId), stage);
export const hasBegunPayments = async (): Promise<boolean> => (await begunPayments(nameOf(''))).length > 0;

export async function setPaymentsAside(): Promise<void> {
  for (const [planId] of await begunPayments(nameOf(''))) await notePlanPayment(planId, 'setAside');
}

/**
 * Whether the member still has no plan: they may have paid for one on another device. True, too, if the back end doesn't
 * tell.
 */
export const hasNoPlan = (): Promise<boolean> =>
  ask(getCurrentSubscriptionPlan).then(
    ({ isCurrentPlan }) => !isCurrentPlan,
    () => true,
  );

interface Report {
  planId: string;
  isSetAside: boolean;
  /** Whether there is an order at all. */
  isOrdered: boolean;
  /** Null if the back end doesn't tell. */
  state: PaymentState | null;
  /** When the order was made. */
  created_at: string;
  /** What the back end says about the payment. */
  message: string;
}

/** Asks what has become of payments, which are given by their plans' ids and how far the member has got with each. */
async function reports(cubit: SupportCubit, payments: [planId: string, stage: unknown][]): Promise<Report[]> {
  const all: Report[] = [];
  for (const [planId, stage] of payments) {
    const outcome = await cubit.sendPaygPaymentResponse(planId);
    const isSetAside = stage === 'setAside';
    if (outcome instanceof ErrorState) {
      if (outcome.cause instanceof GivenUp) throw outcome.cause;
      all.push({ planId, isSetAside, isOrdered: false, state: null, created_at: '', message: reasonIn(outcome.cause) });
    } else {
      const { status, message, data } = outcome.model;
      all.push({
        planId,
        isSetAside,
        isOrdered: data.order_id !== '',
        state: paymentStateOf(status),
        created_at: data.created_at,
        message: textOf(message),
      });
    }
  }
  return all;
}

interface Plans {
  /** The member's plan; null if they have none. */
  current: PlanData | null;
  /** The plans on offer. */
  plans: SubscriptionData[];
  /** What the back end says about a payment that may have been made; null if there is none. */
  open: string | null;
  /** A plan whose payment was set aside, but is under way all the same; null if there is none. */
  underWay: SubscriptionData | null;
  /** Whether money may have arrived for another plan than the member's. */
  hasPaidTwice: boolean;
  /** When the back end was asked for all this. */
  asked: number;
}

/**
 * Asks what has become of earlier payments, then loads the member's plan, or those on offer. With `isPaying`, it
 * doesn't ask. With `isOrdering`, it also asks about payments on other devices.
 */
export async function loadPlans(cubit: SupportCubit, { isPaying = false, isOrdering = false } = {}): Promise<Plans> {
  const told = isPaying ? [] : await reports(cubit, await begunPayments(nameOf('')));
  for (const { planId, state, message } of told) {
    if (state !== 'failed') continue;
    await noteEnded(nameOf(planId));
    MyApp.showSnackBar(message);
  }
  const none: Plans = { current: null, plans: [], open: null, underWay: null, hasPaidTwice: false, asked: Date.now() };
  let failure: unknown = null;
  try {
    const { isCurrentPlan, data: current } = await ask(getCurrentSubscriptionPlan);
    if (isCurrentPlan) {
      // Two devices may have paid for a plan each, side by side.
      if (told.some(({ state }) => state === 'paid')) told.push(...(await paidElsewhere(cubit, told)));
      return { ...none, current, hasPaidTwice: await welcome(current, told) };
    }
  } catch (error) {
    if (error instanceof GivenUp) throw error;
    failure = error;
  }
  const open = told.find(({ isSetAside, state }) => !isSetAside && state !== 'failed');
  if (open) return { ...none, open: open.message };
  // Even if nobody knows whether the member has a plan, they may choose one: the back end refuses a second one.
  const outcome = await cubit.getSupports();
  if (outcome instanceof ErrorState && failure !== null) throw failure;
  const { plans } = orFail(outcome);
  if (isOrdering) {
    const elsewhere = plans.filter((plan) => isAppliedFor(plan) && !told.some(({ planId }) => planId === plan.id));
    const answers = await reports(
      cubit,
      elsewhere.map(({ id }) => [id, 'begun']),
    );
    // Members may also have asked the club for a plan, without an order.
    told.push(...answers.filter(({ isOrdered }) => isOrdered));
  }
  const isUnderWay = ({ id }: SubscriptionData) =>
    told.some(({ planId, state }) => planId === id && state !== 'failed');
  return { ...none, plans, underWay: plans.find((plan) => isAppliedFor(plan) && isUnderWay(plan)) ?? null };
}

/** Returns the payments for other plans that have just arrived from other devices, and remembers them on this one. */
async function paidElsewhere(cubit: SupportCubit, known: readonly Report[]): Promise<Report[]> {
  const outcome = await cubit.getSupports();
  if (outcome instanceof ErrorState) return [];
  const others = outcome.plans.filter(({ id }) => !known.some(({ planId }) => planId === id));
  const all = await reports(
    cubit,
    others.map(({ id }) => [id, 'setAside']),
  );
  const paid = all.filter((report) => report.state === 'paid' && isRecent(report));
  for (const { planId } of paid) await notePlanPayment(planId, 'setAside');
  return paid;
}

/** Whether money for another plan than the member's has arrived, too, from a payment that was begun on this device. */
export async function hasPaidForOther({ subscription_plan_id }: PlanData): Promise<boolean> {
  const others = (await begunPayments(nameOf(''))).filter(([planId]) => planId !== subscription_plan_id);
  return (await reports(new SupportCubit(), others)).some(({ state }) => state === 'paid');
}

/**
 * Removes the payment for the member's plan from the device. Returns whether money for another one may have arrived,
 * too.
 */
async function welcome(current: PlanData, told: readonly Report[]): Promise<boolean> {
  const paid = told.filter(({ state }) => state === 'paid');
  const own = paid.find(({ planId }) => planId === current.subscription_plan_id);
  if (own) {
    await noteEnded(nameOf(own.planId));
    MyApp.showSnackBar(own.message);
  }
  return paid.some((report) => report !== own);
}

export const isAppliedFor = ({ pendingStatus }: SubscriptionData): boolean => pendingStatus === '2';
