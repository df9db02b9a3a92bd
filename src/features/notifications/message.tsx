import type { Notifications } from '@/api/notifications';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { showDialog } from '@/navigation/RouteGenerator';
import type { NotificationCubit } from './NotificationCubit';

/** Asks for a message to whoever caused the notification, and sends it. What was typed stays until then. */
export function writeMessage(cubit: NotificationCubit, { title, activity_user_id }: Notifications): void {
  const submit = (message: string) =>
    act(async () => {
      const { model } = orFail(await cubit.sendEnquiryToCustomer(message, activity_user_id));
      MyApp.showSuccess(model.message);
      close();
    });
  const close = showDialog(
    <DialogWithTextfield
      title={label('app_str_write_your_message', 'Write your message')}
      quotedText={title}
      fieldLabel={label('app_str_message', 'Message')}
      buttonLabel={label('app_str_submit', 'Submit')}
      onSubmit={submit}
    />,
  );
}
