import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { isIOS } from '@/platform/device';
import { AlertDialog } from './AlertDialog';

interface CommonDialogProps {
  /** Shown on an iPhone only. */
  title?: string;
  message: string;
  positiveText: string;
  /** Doesn't close the dialog by itself. */
  onPositive: () => unknown;
  /** Whether `onPositive` deletes something for good. */
  deletes?: boolean;
  /** Called after the dialog has closed. */
  onNegative?: () => unknown;
}

/** A question with two answers. */
export function CommonDialog(props: CommonDialogProps) {
  const { title = '', ...question } = props;
  const negativeText = label('app_str_dialog_logout_negative_button_label', 'Cancel');
  return <Question {...question} title={isIOS ? title : ''} negativeText={negativeText} />;
}

interface UpdateUserProfileDialogProps extends Omit<CommonDialogProps, 'title'> {
  negativeText: string;
}

/** Asks for something that the member's profile lacks. */
export function UpdateUserProfileDialog(props: UpdateUserProfileDialogProps) {
  return <Question {...props} />;
}

function Question(props: CommonDialogProps & { negativeText: string }) {
  const { title, message, positiveText, onPositive, deletes, negativeText, onNegative } = props;
  const close = useClose();
  function decline(): void {
    close();
    onNegative?.();
  }
  return (
    <AlertDialog
      title={title}
      actions={[
        { text: positiveText, run: onPositive, deletes },
        { text: negativeText, run: decline, destructive: true },
      ]}
    >
      {message}
    </AlertDialog>
  );
}

/** A message with one button, which closes it. */
export function InfoDialog({ message, buttonText }: { message: string; buttonText: string }) {
  const close = useClose();
  return <AlertDialog actions={[{ text: buttonText, run: () => close() }]}>{message}</AlertDialog>;
}
