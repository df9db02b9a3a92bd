import type { Notifications } from '@/api/notifications';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { ErrorState } from '@/core/states';
import { showDialog } from '@/navigation/RouteGenerator';
import type { NotificationCubit } from './NotificationCubit';

/** Asks for a message to whoever caused the notification. What was typed stays until it has been sent. */
export function writeMessage(cubit: NotificationCubit, { title, activity_user_id }: Notifications): void {
  async function submit(message: string): Promise<void> {
    const outcome = await withLoading(cubit.sendEnquiryToCustomer(message, textOf(activity_user_id)));
    if (outcome instanceof ErrorState) return MyApp.showSnackBar(outcome.errorMsg);
    MyApp.showSnackBar(textOf(outcome.model.message));
    close();
  }
  const close = showDialog(
    <DialogWithTextfield
      title={label('app_str_write_your_message', 'Write your message')}
      quotedText={textOf(title)}
      fieldLabel={label('app_str_message', 'Message')}
      buttonLabel={label('app_str_submit', 'Submit')}
      onSubmit={submit}
    />,
  );
}
