import { Apis } from '@/api/Apis';
import { ask } from '@/api/ask';
import {
  getSubscriptionPlanList,
  type PaymentReport,
  type SendPayGPayment,
  type SubscriptionData,
  sendPaygPaymentReq,
  sendPaygPaymentResponse,
} from '@/api/payments';
import { RequestCubit } from '@/core/Cubit';
import { failureText } from '@/core/failures';
import { GivenUp } from '@/core/GivenUp';
import { forThisMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';

export class GenSupportListSuccessState {
  readonly name = 'GenSupportListSuccessState';
  constructor(readonly plans: SubscriptionData[]) {}
}
/** A plan has been ordered, and can be paid. */
export class PremiumPlanSuccessState {
  readonly name = 'PremiumPlanSuccessState';
  constructor(
    readonly model: SendPayGPayment,
    readonly plan_id: string,
  ) {}
}
export class PremiumPlanFailedState {
  readonly name = 'PremiumPlanFailedState';
  constructor(readonly errorMsg: string) {}
}
/** The back end knows what has become of the payment for a plan. It may also have failed. */
export class PremiumPlanResponseSuccessState {
  readonly name = 'PremiumPlanResponseSuccessState';
  constructor(readonly model: PaymentReport) {}
}
export type SupportState =
  GenSupportListSuccessState | PremiumPlanSuccessState | PremiumPlanFailedState | PremiumPlanResponseSuccessState;

/** Loads the plans, orders one, and asks what has become of its payment. */
export class SupportCubit extends RequestCubit<SupportState> {
  getSupports() {
    return this.emitOutcome(async () => new GenSupportListSuccessState((await ask(getSubscriptionPlanList)).data));
  }

  sendPaygPaymentReq(plan_id: string, payment_type: 'upi' | '') {
    return this.emitOutcome(async () => {
      try {
        const { id, membership_type } = await Pref.getUserData();
        const model = await ask(sendPaygPaymentReq, { plan_id, user_id: id, membership_type, payment_type });
        return new PremiumPlanSuccessState(model, plan_id);
      } catch (error) {
        // If the session has ended, the member is told so elsewhere.
        return new PremiumPlanFailedState(error instanceof GivenUp ? '' : failureText(error));
      }
    });
  }

  sendPaygPaymentResponse(plan_id: string) {
    return this.emitOutcome(async () => {
      const { id: user_id } = await Pref.getUserData();
      // Not `ask`, which throws for pending and failed payments.
      const report = Apis.getApiClient().send(sendPaygPaymentResponse, { user_id, plan_id });
      return new PremiumPlanResponseSuccessState(await forThisMember(report));
    });
  }
}
