/*
 * Builds the dialogs for a failed connection and for an update, all on `AlertDialog`. The caller
 * hands in what a press does. `RetryDialog` alone closes itself, and only by its Exit button;
 * `NoInternetDialog` is the same dialog with fixed texts. The update dialogs take their texts from
 * the caller instead of looking up labels.
 */
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';

interface RetryDialogProps {
  title: string;
  /**
   * Without it the dialog shows its title and buttons only.
   */
  message?: string;
  onRetry: () => void;
}

/** A dialog with two buttons: Retry calls `onRetry`, Exit only closes the dialog. */
export function RetryDialog({ title, message, onRetry }: RetryDialogProps) {
  // Retry doesn't use this: whether the dialog goes away on a new try is up to `onRetry`.
  const close = useClose();
  return (
    <AlertDialog
      title={title}
      actions={[
        { text: label('app_str_dialog_no_internet_positive_button_label', 'Retry'), run: onRetry },
        {
          text: label('app_str_dialog_no_internet_negative_button_label', 'Exit'),
          run: () => close(),
          destructive: true,
        },
      ]}
    >
      {message}
    </AlertDialog>
  );
}

export function NoInternetDialog({ onRetry }: { onRetry: () => void }) {
  return (
    <RetryDialog
      title={label('app_str_check_internet', 'Check your internet connection')}
      message={label('app_str_dialog_no_internet_message', 'Internet connection is not available')}
      onRetry={onRetry}
    />
  );
}

interface UpdateDialogProps {
  title: string;
  message: string;
  updateText: string;
  onUpdate: () => void;
}

/**
 * Neither button closes the dialog here, so that is left to `onUpdate` and `onLater`.
 */
export function AppUpdateDialog({
  title,
  message,
  updateText,
  onUpdate,
  laterText,
  onLater,
}: UpdateDialogProps & { laterText: string; onLater: () => void }) {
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

/** A dialog without a button to decline. It has the iPhone's look on every device. */
export function ForceUpdateDialog({ title, message, updateText, onUpdate }: UpdateDialogProps) {
  return (
    <AlertDialog look="ios" title={title} actions={[{ text: updateText, run: onUpdate }]}>
      {message}
    </AlertDialog>
  );
}
