import { Apis } from '@/api/Apis';
import { ask } from '@/api/ask';
import type { CommonResponse } from '@/api/operation';
import {
  getSubscriptionPlanList,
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
/** The back end knows what became of a plan's payment; that may be any end. */
export class PremiumPlanResponseSuccessState {
  readonly name = 'PremiumPlanResponseSuccessState';
  constructor(readonly model: CommonResponse) {}
}
export type SupportState =
  GenSupportListSuccessState | PremiumPlanSuccessState | PremiumPlanFailedState | PremiumPlanResponseSuccessState;

/** The purchase of a premium membership. */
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
        // A session that has ended tells so itself.
        return new PremiumPlanFailedState(error instanceof GivenUp ? '' : failureText(error));
      }
    });
  }

  sendPaygPaymentResponse(plan_id: string) {
    return this.emitOutcome(async () => {
      const { id: user_id } = await Pref.getUserData();
      // Pending and failed payments are answers, too.
      const report = Apis.getApiClient().send(sendPaygPaymentResponse, { user_id, plan_id });
      return new PremiumPlanResponseSuccessState(await forThisMember(report));
    });
  }
}
