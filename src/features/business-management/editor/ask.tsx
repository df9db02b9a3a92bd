/*
 * Puts a question in a dialog and runs an action after a yes.
 */
import { CommonDialog } from '@/components/dialogs/commonDialogs';
import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';

/** Does it after a yes. */
export function ask(message: string, yes: string, run: () => unknown): void {
  const agree = () => {
    // The dialog closes first, and `run` isn't awaited, so a slow action can't hold it open.
    close();
    void run();
  };
  const close = showDialog(<CommonDialog message={message} positiveText={yes} onPositive={agree} />);
}

export const askToDelete = (message: string, run: () => unknown): void =>
  ask(message, label('app_str_delete', 'Delete'), run);
