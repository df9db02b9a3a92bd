import { Apis } from '@/api/Apis';
import { type GetNotificationList, notificationList, sendEnquiryToCustomer } from '@/api/notifications';
import { type CommonResponse, succeeded } from '@/api/operation';
import { Cubit } from '@/core/Cubit';
import { Failure, failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { ErrorState, InitState, LoadingState } from '@/core/states';

export class GenNotificationListSuccessState {
  readonly name = 'GenNotificationListSuccessState';
  constructor(readonly data: NonNullable<GetNotificationList['data']>) {}
}
export class SendEnquirySuccessState {
  readonly name = 'SendEnquirySuccessState';
  constructor(readonly model: CommonResponse) {}
}
export type NotificationState =
  InitState | LoadingState | ErrorState | GenNotificationListSuccessState | SendEnquirySuccessState;

/** The member's notifications and the answers to them. Each operation emits its outcome and also settles with it. */
export class NotificationCubit extends Cubit<NotificationState> {
  constructor() {
    super(new InitState());
  }

  getNotifications(page: string) {
    return this.#settle(async () => {
      const reply = await Apis.getApiClient().send(notificationList, { page });
      if (!succeeded(reply) || !reply.data) throw new Failure(textOf(reply.message));
      return new GenNotificationListSuccessState(reply.data);
    });
  }

  sendEnquiryToCustomer(message: string, customer_id: string) {
    return this.#settle(async () => {
      if (message.trim() === '') {
        throw new Failure(label('app_str_empty_description_error', 'Please write something first'));
      }
      const reply = await Apis.getApiClient().send(sendEnquiryToCustomer, { message, customer_id });
      if (!succeeded(reply)) throw new Failure(textOf(reply.message));
      return new SendEnquirySuccessState(reply);
    });
  }

  async #settle<S extends NotificationState>(work: () => Promise<S>): Promise<S | ErrorState> {
    const outcome = await work().catch((error: unknown) => new ErrorState(failureText(error)));
    this.emit(new LoadingState(false));
    this.emit(outcome);
    return outcome;
  }
}
