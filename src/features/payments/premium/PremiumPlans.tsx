import { useState } from 'react';
import { ask } from '@/api/ask';
import { getCurrentSubscriptionPlan, type SubscriptionData } from '@/api/payments';
import { ActionButton } from '@/components/ActionButton';
import { InfoDialog } from '@/components/dialogs/commonDialogs';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { PullToRefresh } from '@/components/PullToRefresh';
import { PremiumPlanShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { begunPayments, noteBegun, noteEnded } from '@/core/begunPayments';
import { orFail } from '@/core/Cubit';
import { GivenUp } from '@/core/GivenUp';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { Pref, storedText } from '@/core/Pref';
import { textOf } from '@/core/record';
import { ErrorState } from '@/core/states';
import { useOnTop, useStack } from '@/navigation/hooks';
import { RouteGenerator, showDialog, showSheet } from '@/navigation/RouteGenerator';
import { openPayWindow } from '@/platform/payPage';
import { type GatewayEnd, PaymentWebview } from '../gateway/PaymentWebview';
import { paymentStateOf } from '../shared';
import { reasonIn, Unanswered } from '../Unanswered';
import { upiRequestOf } from '../upi/request';
import { UpiPayment } from '../upi/UpiPayment';
import { AlreadySubscribed } from './AlreadySubscribed';
import { AskForRegisterBusiness } from './AskForRegisterBusiness';
import { PaymentDialog } from './PaymentDialog';
import styles from './PremiumPlans.module.css';
import { SupportContacts } from './SupportContacts';
import { PremiumPlanSuccessState, SupportCubit } from './SupportCubit';

/** A payment for a plan that the member has cancelled, or says they haven't made. Its money may still arrive. */
const SET_ASIDE = 'setAside';
const planPayment = (id: string) => ({ type: 'plan', id }) as const;

async function setPaymentsAside(): Promise<void> {
  for (const [id] of await begunPayments(planPayment(''))) await noteBegun(planPayment(id), SET_ASIDE);
}

/**
 * The member's plan, or those on offer. First it is reported what they have begun to pay: `open` has the back end's words
 * while it isn't known whether they have paid.
 */
async function loadPlans(cubit: SupportCubit, isPaying: boolean) {
  const begun = isPaying ? [] : await begunPayments(planPayment(''));
  let open: string | null = null;
  let message = '';
  for (const [id, stage] of begun) {
    const outcome = await cubit.sendPaygPaymentResponse(id);
    const failure = outcome instanceof ErrorState ? outcome.cause : null;
    if (failure instanceof GivenUp) throw failure;
    message = outcome instanceof ErrorState ? reasonIn(failure) : textOf(outcome.model.message);
    const hasFailed = !(outcome instanceof ErrorState) && paymentStateOf(outcome.model.status) === 'failed';
    if (hasFailed) await noteEnded(planPayment(id));
    else if (stage !== SET_ASIDE) open = message;
  }
  try {
    const { isCurrentPlan, data: current } = await ask(getCurrentSubscriptionPlan);
    if (isCurrentPlan) {
      for (const [id] of begun) await noteEnded(planPayment(id));
      MyApp.showSnackBar(message);
      return { current, plans: [], open: null };
    }
  } catch (failure) {
    if (open === null || failure instanceof GivenUp) throw failure;
  }
  return { current: null, plans: open === null ? orFail(await cubit.getSupports()).plans : [], open };
}

/** Where a premium membership is bought. */
export function PremiumPlans() {
  const stack = useStack();
  const [cubit] = useState(() => new SupportCubit());
  const onTop = useOnTop();
  /** How many payments have ended here. After each, nothing is on offer until it's known what became of it. */
  const [payments, setPayments] = useState(0);
  const page = useLoad(payments, () => loadPlans(cubit, !onTop));
  const showOutcome = () => setPayments((count) => count + 1);
  const payAnew = () => setPaymentsAside().then(showOutcome);

  async function order({ id, price }: SubscriptionData, way: 'upi' | ''): Promise<void> {
    MyApp.hideMessage();
    const gateway = way === '' ? openPayWindow(label('app_str_loading', 'Loading')) : null;
    const outcome = await withLoading(cubit.sendPaygPaymentReq(id, way));
    const isOrdered = outcome instanceof PremiumPlanSuccessState;
    if (!isOrdered || !outcome.model.payment_status_up_link) gateway?.close();
    if (!isOrdered) {
      MyApp.showSnackBar(outcome.errorMsg);
      // The member may have paid for a plan on another device.
      void page.reload();
      return;
    }
    const { payment_upi_link: link, payment_status_up_link: url } = outcome.model;
    const payment = planPayment(outcome.plan_id);
    if (way === '' && url) {
      await noteBegun(payment);
      RouteGenerator.newPageWithouName(stack, <PaymentWebview url={url} ahead={gateway} />, {
        callback: (end?: GatewayEnd) => void (end === 'cancelled' ? payAnew() : showOutcome()),
      });
    } else if (link) {
      await noteBegun(payment);
      RouteGenerator.newPageWithouName(stack, <UpiPayment request={upiRequestOf(link, price)} />, {
        callback: (end?: 'ended') => void (end ? showOutcome() : noteBegun(payment, SET_ASIDE)),
      });
    } else {
      MyApp.showSnackBar(label('app_str_upi_error', 'Something went wrong. Please choose another payment method.'));
    }
  }

  function chooseWay(plan: SubscriptionData): void {
    const by = (way: 'upi' | '') => () => {
      close();
      void order(plan, way);
    };
    const close = showDialog(<PaymentDialog onUpi={by('upi')} onOther={by('')} />);
  }

  async function choose(plan: SubscriptionData): Promise<void> {
    if ((await storedText(Pref.businessName)) === '') {
      showSheet(<AskForRegisterBusiness stack={stack} />);
    } else if ((await storedText(Pref.businessApproved)) !== '1') {
      const message = label('app_str_business_under_review_msg', 'Your business is under review.');
      showDialog(<InfoDialog message={message} buttonText={label('app_str_ok', 'OK')} />, { dismissible: false });
    } else if (!isAppliedFor(plan)) {
      if (globals.isEnableUpi) chooseWay(plan);
      else await order(plan, '');
    }
  }

  return (
    <Screen title={label('app_str_premium_plan', 'Premium plans')}>
      <PullToRefresh onRefresh={page.reload} />
      <LoadedPage page={page} placeholder={<PremiumPlanShimmer />}>
        {({ current, plans, open }) => {
          if (current) return <AlreadySubscribed plan={current} />;
          if (open !== null) return <Unanswered reason={open} onRetry={showOutcome} onUnpaid={payAnew} />;
          return <Offer plans={plans} onChoose={choose} />;
        }}
      </LoadedPage>
    </Screen>
  );
}

const isAppliedFor = ({ pendingStatus }: SubscriptionData) => pendingStatus === '2';

interface OfferProps {
  plans: SubscriptionData[];
  onChoose: (plan: SubscriptionData) => Promise<void>;
}

const Offer = ({ plans, onChoose }: OfferProps) => (
  <div className={styles.offer}>
    <p className={styles.thanks}>
      {label('app_str_membership_contribution_text', 'Your contribution keeps the club running')}
    </p>
    <SupportContacts />
    {plans.length === 0 && <NoDataFound />}
    {plans.map((plan) => (
      <section key={plan.id} className={styles.plan}>
        <h2>{plan.type}</h2>
        <p>₹ {plan.price}</p>
        <ActionButton className={isAppliedFor(plan) ? styles.applied : styles.choose} onClick={() => onChoose(plan)}>
          {isAppliedFor(plan)
            ? label('app_str_already_applied', 'Already applied')
            : label('app_str_membership_plan_select', 'Choose this plan')}
        </ActionButton>
      </section>
    ))}
  </div>
);
