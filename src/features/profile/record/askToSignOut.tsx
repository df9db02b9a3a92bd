import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { label } from '@/core/LanguageLabels';
import { signOut } from '@/features/authentication/shared';
import { showDialog } from '@/navigation/RouteGenerator';

/** Asks whether to sign out, and does so after a yes. */
export function askToSignOut(): void {
  const title = label('app_str_dialog_logout_title', 'Log out');
  const close = showDialog(
    <AlertDialog
      title={title}
      actions={[
        { text: label('app_str_dialog_logout_negative_button_label', 'Cancel'), run: () => close() },
        { text: title, run: () => signOut(), destructive: true },
      ]}
    >
      {label('app_str_dialog_logout_message', 'Do you want to log out?')}
    </AlertDialog>,
  );
}
