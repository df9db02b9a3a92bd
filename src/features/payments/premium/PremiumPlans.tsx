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
import { orFail } from '@/core/Cubit';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { Pref, storedText } from '@/core/Pref';
import { textOf } from '@/core/record';
import { noteSettled, noteUnsettled, unsettledPlan } from '@/core/unsettledPayments';
import { useOnTop, useStack } from '@/navigation/hooks';
import { RouteGenerator, showDialog, showSheet } from '@/navigation/RouteGenerator';
import { openPayWindow } from '@/platform/payPage';
import { Unanswered } from '../Unanswered';
import { upiRequestOf } from '../upi/request';
import { UpiPayment } from '../upi/UpiPayment';
import { useSettling } from '../useSettling';
import { AlreadySubscribed } from './AlreadySubscribed';
import { AskForRegisterBusiness } from './AskForRegisterBusiness';
import { PaymentDialog } from './PaymentDialog';
import styles from './PremiumPlans.module.css';
import { SupportContacts } from './SupportContacts';
import { PremiumPlanSuccessState, SupportCubit } from './SupportCubit';

/** The member's plan, or those on offer. */
async function loadPlans(cubit: SupportCubit) {
  const { isCurrentPlan, data: current } = await ask(getCurrentSubscriptionPlan);
  return isCurrentPlan ? { current, plans: [] } : { current: null, plans: orFail(await cubit.getSupports()).plans };
}

/** Asks what has become of a payment for a plan, where the member has begun one; the answer is the back end's message. */
async function settlePlan(cubit: SupportCubit): Promise<string> {
  const id = await unsettledPlan();
  if (!id) return '';
  const { model } = orFail(await cubit.sendPaygPaymentResponse(id));
  await noteSettled({ type: 'plan', id });
  return textOf(model.message);
}

/** Where a premium membership is bought. */
export function PremiumPlans() {
  const stack = useStack();
  const [cubit] = useState(() => new SupportCubit());
  const onTop = useOnTop();
  const page = useLoad(null, async () => {
    // The app may have been ended, or left, before the answer came. What is being paid above this page has none yet.
    if (onTop) await settlePlan(cubit);
    return loadPlans(cubit);
  });
  const { stage, setStage, openGateway, settle } = useSettling(
    // An old list would offer a plan that has just been paid.
    async () => ({ message: await settlePlan(cubit), plans: await loadPlans(cubit) }),
    ({ message, plans }) => {
      page.setData(plans);
      MyApp.showSnackBar(message);
      setStage('open');
    },
  );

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
    const payment = { type: 'plan', id: outcome.plan_id } as const;
    if (way === '' && url) {
      await noteUnsettled(payment);
      openGateway(url, gateway);
    } else if (link) {
      await noteUnsettled(payment);
      RouteGenerator.newPageWithouName(stack, <UpiPayment request={upiRequestOf(link, price)} />, {
        callback: (end?: 'ended') => void (end ? settle() : noteSettled(payment)),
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
      {stage === 'unanswered' ? (
        <Unanswered onRetry={settle} />
      ) : (
        <>
          <PullToRefresh onRefresh={page.reload} />
          <LoadedPage page={page} placeholder={<PremiumPlanShimmer />}>
            {({ current, plans }) =>
              current ? <AlreadySubscribed plan={current} /> : <Offer plans={plans} onChoose={choose} />
            }
          </LoadedPage>
        </>
      )}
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
