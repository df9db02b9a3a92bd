import { ask } from '@/api/ask';
import { type GetNotificationList, notificationList, sendEnquiryToCustomer } from '@/api/notifications';
import type { CommonResponse } from '@/api/operation';
import { RequestCubit } from '@/core/Cubit';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';

export class GenNotificationListSuccessState {
  readonly name = 'GenNotificationListSuccessState';
  constructor(readonly model: GetNotificationList) {}
}
export class SendEnquirySuccessState {
  readonly name = 'SendEnquirySuccessState';
  constructor(readonly model: CommonResponse) {}
}

/** Loads the member's notifications, and sends their answers. */
export class NotificationCubit extends RequestCubit<GenNotificationListSuccessState | SendEnquirySuccessState> {
  getNotifications(page: string) {
    return this.emitOutcome(async () => new GenNotificationListSuccessState(await ask(notificationList, { page })));
  }

  sendEnquiryToCustomer(message: string, customer_id: string) {
    return this.emitOutcome(async () => {
      if (message.trim() === '') {
        throw new Failure(label('app_str_empty_description_error', 'Please write something first'));
      }
      return new SendEnquirySuccessState(await ask(sendEnquiryToCustomer, { message, customer_id }));
    });
  }
}
