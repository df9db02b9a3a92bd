import { useState } from 'react';
import type { PlanData, SubscriptionData } from '@/api/payments';
import { ActionButton } from '@/components/ActionButton';
import { askFirst } from '@/components/dialogs/askFirst';
import { InfoDialog } from '@/components/dialogs/commonDialogs';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { PullToRefresh } from '@/components/PullToRefresh';
import { PremiumPlanShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell, MyApp, withLoading } from '@/core/MyApp';
import { Pref, storedText } from '@/core/Pref';
import { useOnTop, useStack } from '@/navigation/hooks';
import { RouteGenerator, showDialog, showSheet } from '@/navigation/RouteGenerator';
import { openPayWindow } from '@/platform/payPage';
import { type GatewayEnd, PaymentWebview } from '../gateway/PaymentWebview';
import { FRESH } from '../orders';
import { Unanswered, underWayText } from '../Unanswered';
import { upiRequestOf } from '../upi/request';
import { UpiPayment } from '../upi/UpiPayment';
import { AlreadySubscribed } from './AlreadySubscribed';
import { AskForRegisterBusiness } from './AskForRegisterBusiness';
import { PaidTwice } from './PaidTwice';
import { PaymentDialog } from './PaymentDialog';
import styles from './PremiumPlans.module.css';
import {
  hasBegunPayments,
  hasNoPlan,
  isAppliedFor,
  loadPlans,
  notePlanPayment,
  setPaymentsAside,
} from './planPayments';
import { SupportContacts } from './SupportContacts';
import { PremiumPlanSuccessState, SupportCubit } from './SupportCubit';

/** The page on which a premium membership is bought. */
export function PremiumPlans() {
  const stack = useStack();
  const [cubit] = useState(() => new SupportCubit());
  const onTop = useOnTop();
  /**
   * How many payments have ended here. After each, the page loads anew, and offers no plan until it is known what has
   * become of the payment.
   */
  const [payments, setPayments] = useState(0);
  // While a payment is open above this page, there is no point in asking what has become of it.
  const page = useLoad(payments, () => loadPlans(cubit, { isPaying: !onTop }));
  const showOutcome = () => setPayments((count) => count + 1);
  const payAnew = () => setPaymentsAside().then(showOutcome);

  /**
   * Whether the plan can be ordered now. Not if an earlier payment is, or may be, under way: the member then sees that,
   * or is asked first.
   */
  async function isStillToPay(plan: SubscriptionData, way: 'upi' | ''): Promise<boolean> {
    const isFresh = Date.now() - (page.data?.asked ?? 0) < FRESH;
    if (isFresh && !(await hasBegunPayments()) && !page.data?.plans.some(isAppliedFor)) return true;
    const latest = await fetchOrTell(() => loadPlans(cubit, { isOrdering: true }));
    if (!latest) return false;
    page.setData(latest);
    if (latest.current || latest.open !== null) return false;
    if (!latest.underWay) return true;
    askFirst(underWayText(latest.underWay.price), label('app_str_pay_now', 'Pay now'), () => pay(plan, way));
    return false;
  }
  const openWindow = (way: 'upi' | '') => (way === '' ? openPayWindow(label('app_str_loading', 'Loading')) : null);
  async function order(plan: SubscriptionData, way: 'upi' | ''): Promise<void> {
    // Browsers open it only right after the tap.
    const gateway = openWindow(way);
    if (await isStillToPay(plan, way)) await pay(plan, way, gateway);
    else gateway?.close();
  }
  async function pay({ id, price }: SubscriptionData, way: 'upi' | '', gateway = openWindow(way)): Promise<void> {
    MyApp.hideMessage();
    const outcome = await withLoading(cubit.sendPaygPaymentReq(id, way));
    const isOrdered = outcome instanceof PremiumPlanSuccessState;
    if (!isOrdered || !outcome.model.payment_status_up_link) gateway?.close();
    if (!isOrdered) {
      MyApp.showSnackBar(outcome.errorMsg);
      // The member may have paid for a plan on another device.
      void page.renew();
      return;
    }
    const { payment_upi_link: link, payment_status_up_link: url } = outcome.model;
    if (way === '' && url) {
      await notePlanPayment(id, 'begun');
      RouteGenerator.newPageWithouName(stack, <PaymentWebview url={url} ahead={gateway} askForNews={askForPlan} />, {
        callback: (end?: GatewayEnd) => {
          void (end === undefined ? showOutcome() : payAnew());
          if (typeof end === 'object') MyApp.showSnackBar(end.news);
        },
      });
    } else if (link) {
      const upi = (
        <UpiPayment
          request={upiRequestOf(link, price)}
          isStillToPay={hasNoPlan}
          onTry={(mayHavePaid) => notePlanPayment(id, mayHavePaid ? 'begun' : 'setAside')}
        />
      );
      RouteGenerator.newPageWithouName(stack, upi, { callback: showOutcome });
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
        {({ current, plans, open, hasPaidTwice }) => {
          if (current) return <Current plan={current} hasPaidTwice={hasPaidTwice} />;
          if (open !== null) return <Unanswered reason={open} onRetry={showOutcome} onUnpaid={payAnew} />;
          return <Offer plans={plans} onChoose={choose} />;
        }}
      </LoadedPage>
    </Screen>
  );
}

const Current = ({ plan, hasPaidTwice }: { plan: PlanData; hasPaidTwice: boolean }) => (
  <>
    <AlreadySubscribed plan={plan} />
    {hasPaidTwice && <PaidTwice />}
  </>
);

/** Says so if the member has got a plan meanwhile, from another device. */
const askForPlan = async (): Promise<string | null> =>
  (await hasNoPlan()) ? null : label('app_str_has_plan_already', 'You have a plan already.');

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
