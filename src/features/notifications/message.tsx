import { Apis } from '../../api/Apis';
import { type Notifications, sendEnquiryToCustomer } from '../../api/notifications';
import { succeeded } from '../../api/operation';
import { failureText } from '../../api/transport';
import { DialogWithTextfield } from '../../components/dialogs/DialogWithTextfield';
import { label } from '../../core/LanguageLabels';
import { MyApp, withLoading } from '../../core/MyApp';
import { textOf } from '../../core/record';
import { showDialog } from '../../navigation/RouteGenerator';

/** Whether the message has arrived; the answer is shown either way. */
async function send(message: string, customerId: string): Promise<boolean> {
  try {
    const reply = await Apis.getApiClient().send(sendEnquiryToCustomer, { message, customer_id: customerId });
    MyApp.showSnackBar(textOf(reply.message));
    return succeeded(reply);
  } catch (error) {
    MyApp.showSnackBar(failureText(error));
    return false;
  }
}

/** Asks for a message to whoever caused the notification. What was typed stays until it has been sent. */
export function writeMessage({ title, activity_user_id }: Notifications): void {
  async function submit(message: string): Promise<void> {
    if (message.trim() === '') {
      MyApp.showSnackBar(label('app_str_empty_description_error', 'Please write something first'));
      return;
    }
    if (await withLoading(send(message, textOf(activity_user_id)))) close();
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
