/*
 * Three dialogs built on the same alert: no connection, an update that can wait, and one that
 * can't. The first brings its own labels and closes itself on Exit; the other two get their texts
 * and actions from the caller and close nothing themselves.
 */
import { LanguageLabels } from '../core/LanguageLabels';
import { useClose } from '../navigation/hooks';
import { AlertDialog } from './AlertDialog';

/** Says that there is no connection. Retry runs the caller's action, Exit closes the dialog and no more. */
export function NoInternetDialog({ onRetry }: { onRetry: () => void }) {
  const close = useClose();
  return (
    <AlertDialog
      title={LanguageLabels.getStringLabels('app_str_check_internet', 'Check your internet connection')}
      actions={[
        {
          text: LanguageLabels.getStringLabels('app_str_dialog_no_internet_positive_button_label', 'Retry'),
          run: onRetry,
        },
        {
          text: LanguageLabels.getStringLabels('app_str_dialog_no_internet_negative_button_label', 'Exit'),
          run: () => close(),
          destructive: true,
        },
      ]}
    >
      {LanguageLabels.getStringLabels('app_str_dialog_no_internet_message', 'Internet connection is not available')}
    </AlertDialog>
  );
}

/**
 * What both update dialogs share. The texts arrive ready to show; no labels are looked up for them
 * here.
 */
interface UpdateDialogProps {
  title: string;
  message: string;
  updateText: string;
  onUpdate: () => void;
}

/**
 * Offers the update first and the delay second. What a delay means is up to `onLater`.
 */
export function AppUpdateDialog({
  title,
  message,
  updateText,
  onUpdate,
  laterText,
  onLater,
}: UpdateDialogProps & { laterText: string; onLater: () => void }) {
  // The mark `destructive` is on the choice to wait, not on the update.
  return (
    <AlertDialog
      title={title}
      actions={[
        { text: updateText, run: onUpdate },
        { text: laterText, run: onLater, destructive: true },
      ]}
    >
      {message}
    </AlertDialog>
  );
}

/** Has no button to decline, and the iPhone's look on every device. */
export function ForceUpdateDialog({ title, message, updateText, onUpdate }: UpdateDialogProps) {
  return (
    <AlertDialog alwaysIOS title={title} actions={[{ text: updateText, run: onUpdate }]}>
      {message}
    </AlertDialog>
  );
}
