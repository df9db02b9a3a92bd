import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';
import { CommonDialog } from './commonDialogs';

/** Does it after a yes. */
export function askFirst(message: string, yes: string, run: () => unknown, title = ''): void {
  const agree = () => {
    close();
    void run();
  };
  const close = showDialog(<CommonDialog title={title} message={message} positiveText={yes} onPositive={agree} />);
}

export const askToDelete = (message: string, run: () => unknown): void =>
  askFirst(message, label('app_str_delete', 'Delete'), run);
